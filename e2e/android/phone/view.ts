import type { Paragraph } from './paragraph';
import { stringOf, type ShadowNode } from './shadow-node';

export interface Rect {
  x: number;
  y: number;
  width: number;
  height: number;
}

/** A view of the screen in front, laid out. Its place is in the window, before any scrolling. */
export interface View extends ShadowNode, Rect {
  parent: View | null;
  children: View[];
  /** The size within its padding and border. */
  inner: { width: number; height: number };
  /** What a text or a field shows. */
  paragraph?: Paragraph;
}

export const isText = ({ name }: ShadowNode) => name === 'RCTText';
export const isField = ({ name }: ShadowNode) => name === 'AndroidTextInput';
export const isModal = ({ name }: ShadowNode) => name === 'RCTModalHostView';
export const scrollsDown = ({ name }: ShadowNode) => name === 'RCTScrollView';
export const scrollsSideways = ({ name }: ShadowNode) => name === 'AndroidHorizontalScrollView';

export const roleOf = ({ props }: View) => stringOf(props.role ?? props.accessibilityRole);

/** A view and everything in it, in the order of painting. */
export const viewsIn = (view: View): View[] => [view, ...view.children.flatMap(viewsIn)];

/** Nearest first, up to the window that holds the view: the app's own, or a modal's. */
export const ancestorsOf = ({ parent }: View): View[] =>
  parent ? [parent, ...(isModal(parent) ? [] : ancestorsOf(parent))] : [];

/** What a screen reader calls a view. */
export const nameOf = (view: View): string =>
  stringOf(view.props.accessibilityLabel) ??
  (isField(view) ? stringOf(view.props.placeholder) : view.paragraph?.text) ??
  view.children.map(nameOf).filter(Boolean).join(' ');
