import { Direction, Edge, Errata, MeasureMode, type Node, type Yoga } from 'yoga-layout/load';

import { paragraphOf, wrap } from './paragraph';
import { SCREEN } from './screen';
import { numberOf, type Props, type ShadowNode } from './shadow-node';
import { isField, isModal, isText, type View } from './view';
import { applyStyle } from './yoga-style';

const WINDOW = { width: SCREEN.width, height: SCREEN.height };
const INACTIVE_SCREEN = 0;

/** The screens beneath the top of a stack, and the tabs out of focus, are left out. */
function shownChildren({ name, children }: ShadowNode) {
  if (name.startsWith('RNSVG')) return [];
  if (name === 'RNSScreenStack') return children.slice(-1);
  return children.filter(
    ({ props }) => props.activityState !== INACTIVE_SCREEN && props.display !== 'none',
  );
}

/** Android's theme pads a field on each side where its style does not. */
function themePadding(props: Props): Props {
  const padding = (side: string, axis: string, theme: number) =>
    props[`padding${side}`] ?? props[`padding${axis}`] ?? props.padding ?? theme;
  return {
    paddingTop: padding('Top', 'Vertical', 10),
    paddingBottom: padding('Bottom', 'Vertical', 11),
    paddingLeft: padding('Left', 'Horizontal', 4),
    paddingRight: padding('Right', 'Horizontal', 4),
  };
}

function safeAreaPadding(props: Props): Props {
  const padding = (edge: 'top' | 'bottom', own: unknown) =>
    (numberOf(own ?? props.paddingVertical ?? props.padding) ?? 0) +
    (Object(props.edges)[edge] === 'off' ? 0 : SCREEN.insets[edge]);
  return {
    paddingTop: padding('top', props.paddingTop),
    paddingBottom: padding('bottom', props.paddingBottom),
  };
}

/** The style that a native view adds to its props. */
function nativeStyle(node: ShadowNode): Props {
  if (isField(node)) return themePadding(node.props);
  if (isModal(node)) return WINDOW;
  return node.name === 'RNCSafeAreaView' ? safeAreaPadding(node.props) : {};
}

export const maxLinesOf = (node: ShadowNode) =>
  isField(node) && !node.props.multiline ? 1 : numberOf(node.props.numberOfLines) || Infinity;

/** Returns what lays a committed tree out in the window, with Yoga set up as React Native does. */
export function createLayout(yoga: Yoga) {
  const config = yoga.Config.create();
  config.setErrata(Errata.All);
  config.setPointScaleFactor(SCREEN.scale);

  /** Makes a node's box, and returns with it what reads the view once the layout is known. */
  function build(node: ShadowNode): [Node, (parent: View | null) => View] {
    const box = yoga.Node.create(config);
    applyStyle(box, { ...node.props, ...nativeStyle(node) });

    const paragraph = isText(node) || isField(node) ? paragraphOf(node) : undefined;
    if (paragraph) {
      box.setMeasureFunc((width, mode) =>
        wrap(paragraph, mode === MeasureMode.Undefined ? Infinity : width, maxLinesOf(node)),
      );
    }
    const children = paragraph ? [] : shownChildren(node).map(build);
    children.forEach(([child], index) => box.insertChild(child, index));

    function read(parent: View | null): View {
      const { left, top, width, height } = box.getComputedLayout();
      const edge = (side: Edge) => box.getComputedPadding(side) + box.getComputedBorder(side);
      const inner = {
        width: width - edge(Edge.Left) - edge(Edge.Right),
        height: height - edge(Edge.Top) - edge(Edge.Bottom),
      };
      const [x, y] = parent && !isModal(node) ? [parent.x + left, parent.y + top] : [0, 0];
      const view: View = { ...node, x, y, width, height, inner, paragraph, parent, children: [] };
      view.children = children.map(([, readChild]) => readChild(view));
      return view;
    }
    return [box, read];
  }

  return (children: ShadowNode[]): View => {
    const [box, read] = build({ tag: 1, name: 'Root', props: WINDOW, children, fiber: null });
    box.calculateLayout(WINDOW.width, WINDOW.height, Direction.LTR);
    const root = read(null);
    box.freeRecursive();
    return root;
  };
}

export type Layout = ReturnType<typeof createLayout>;
