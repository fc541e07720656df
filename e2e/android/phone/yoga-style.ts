/*
 * Copies the layout part of a view's props onto its Yoga node. A table maps each known prop name
 * to a setter, and every setter checks its value first, so an unknown prop or a value of the wrong
 * kind is passed over without an error. The entries for margins, paddings, borders and single
 * sides are added by loops when the module loads. `applyStyle` then only has to look names up.
 */
import {
  Align,
  Display,
  Edge,
  FlexDirection,
  Gutter,
  Justify,
  Overflow,
  PositionType,
  Wrap,
  type Node,
} from 'yoga-layout/load';

import type { Props } from './shadow-node';

type Setter = (node: Node, value: unknown) => void;
type Length = number | `${number}%`;

/**
 * '50%' passes and 'auto' does not, so a width of 'auto' never reaches Yoga and the node keeps
 * what it had.
 */
const isLength = (value: unknown): value is Length =>
  typeof value === 'number' || (typeof value === 'string' && value.endsWith('%'));

const number =
  (set: (node: Node, value: number) => void): Setter =>
  (node, value) =>
    typeof value === 'number' && set(node, value);

const length =
  (set: (node: Node, value: Length) => void): Setter =>
  (node, value) =>
    isLength(value) && set(node, value);

/** Yoga's enums spell React Native's keywords in Pascal case: "flex-start" is `FlexStart`. */
function keyword<Member>(
  members: Record<string, Member | string>,
  set: (node: Node, value: Member) => void,
): Setter {
  // A numeric TypeScript enum also lists its values in reverse, so a value of 0 can match the key
  // "0". That entry holds a name, not a number, and is dropped here, as is the `undefined` of a
  // failed search.
  const isMember = (value: unknown): value is Member => typeof value === 'number';
  return (node, value) => {
    // "space-between" becomes "spacebetween", which is also `SpaceBetween` in lower case. Only the
    // first hyphen is removed.
    const member = Object.entries(members).find(
      ([name]) => name.toLowerCase() === String(value).replace('-', ''),
    )?.[1];
    if (isMember(member)) set(node, member);
  };
}

const SIDES = { Left: Edge.Left, Top: Edge.Top, Right: Edge.Right, Bottom: Edge.Bottom };
const EDGES = {
  ...SIDES,
  Start: Edge.Start,
  End: Edge.End,
  Horizontal: Edge.Horizontal,
  Vertical: Edge.Vertical,
  '': Edge.All,
};

const SETTERS: Record<string, Setter> = {
  alignContent: keyword<Align>(Align, (node, value) => node.setAlignContent(value)),
  alignItems: keyword<Align>(Align, (node, value) => node.setAlignItems(value)),
  alignSelf: keyword<Align>(Align, (node, value) => node.setAlignSelf(value)),
  display: keyword<Display>(Display, (node, value) => node.setDisplay(value)),
  flexDirection: keyword<FlexDirection>(FlexDirection, (node, value) =>
    node.setFlexDirection(value),
  ),
  flexWrap: keyword<Wrap>(Wrap, (node, value) => node.setFlexWrap(value)),
  justifyContent: keyword<Justify>(Justify, (node, value) => node.setJustifyContent(value)),
  overflow: keyword<Overflow>(Overflow, (node, value) => node.setOverflow(value)),
  position: keyword<PositionType>(PositionType, (node, value) => node.setPositionType(value)),
  aspectRatio: number((node, value) => node.setAspectRatio(value)),
  flex: number((node, value) => node.setFlex(value)),
  flexGrow: number((node, value) => node.setFlexGrow(value)),
  flexShrink: number((node, value) => node.setFlexShrink(value)),
  flexBasis: length((node, value) => node.setFlexBasis(value)),
  width: length((node, value) => node.setWidth(value)),
  height: length((node, value) => node.setHeight(value)),
  minWidth: length((node, value) => node.setMinWidth(value)),
  minHeight: length((node, value) => node.setMinHeight(value)),
  maxWidth: length((node, value) => node.setMaxWidth(value)),
  maxHeight: length((node, value) => node.setMaxHeight(value)),
  gap: length((node, value) => node.setGap(Gutter.All, value)),
  rowGap: length((node, value) => node.setGap(Gutter.Row, value)),
  columnGap: length((node, value) => node.setGap(Gutter.Column, value)),
  inset: length((node, value) => node.setPosition(Edge.All, value)),
};

// `Left` yields `marginLeft`, `paddingLeft` and `borderLeftWidth`. Yoga stores the edges apart and
// settles at layout which one wins, so the order of `margin` and `marginLeft` among the props does
// not matter.
for (const [name, edge] of Object.entries(EDGES)) {
  // `isLength` refuses 'auto', so margins let it through themselves.
  SETTERS[`margin${name}`] = (node, value) =>
    (value === 'auto' || isLength(value)) && node.setMargin(edge, value);
  SETTERS[`padding${name}`] = length((node, value) => node.setPadding(edge, value));
  SETTERS[`border${name}Width`] = number((node, value) => node.setBorder(edge, value));
}
// Positions go by the bare side, as in `left`. `SIDES` has no `Start`, so a `start` prop finds no
// setter.
for (const [name, edge] of Object.entries(SIDES)) {
  SETTERS[name.toLowerCase()] = length((node, value) => node.setPosition(edge, value));
}

/** Gives a Yoga node those of a view's props that are about layout. */
export function applyStyle(node: Node, props: Props) {
  for (const [name, value] of Object.entries(props)) SETTERS[name]?.(node, value);
}
