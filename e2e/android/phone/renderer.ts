import type { Layout } from './layout';
import type { Runtime } from './runtime';
import { SCREEN } from './screen';
import type { Fiber, Props, ShadowNode } from './shadow-node';
import { ancestorsOf, scrollsDown, viewsIn, type Rect, type View } from './view';

type EventHandler = (fiber: Fiber | null, type: string, payload: object) => void;
type Measured = (...values: number[]) => void;

const NOWHERE: Rect = { x: 0, y: 0, width: 0, height: 0 };
const DEFAULT_PRIORITY = 0;

const clone = (node: ShadowNode, children: ShadowNode[], changed?: Props): ShadowNode => ({
  ...node,
  children,
  props: changed ? { ...node.props, ...changed } : node.props,
});

/** Stands in for Fabric: keeps the tree that React commits, lays it out and sends it its events. */
export class Renderer {
  private committed: ShadowNode[] = [];
  private laidOut: Map<number, View> | undefined;
  private mountPending = false;
  private handleEvent: EventHandler = () => {};
  private readonly reportedFrames = new Map<number, string>();
  private readonly scrollOffsets = new Map<number, number>();

  constructor(
    private readonly runtime: Runtime,
    private readonly layout: Layout,
  ) {}

  /** The views of the screen in front, in the order of painting. */
  get views(): View[] {
    return [...this.viewsByTag().values()];
  }

  /** Whether the views have yet to be told of their latest layout. */
  get busy() {
    return this.mountPending;
  }

  dispatch({ fiber, tag }: ShadowNode, type: string, payload: object = {}) {
    this.runtime.enter(() => this.handleEvent(fiber, type, { target: tag, ...payload }));
  }

  scroll(view: View, y: number) {
    const { width, height } = view.children[0] ?? view;
    this.scrollOffsets.set(view.tag, y);
    this.dispatch(view, 'topScroll', {
      contentOffset: { x: 0, y },
      contentSize: { width, height },
      layoutMeasurement: { width: view.width, height: view.height },
    });
  }

  /** Where the layout has a view in the window, after scrolling. */
  frameOf({ tag }: ShadowNode): Rect {
    const view = this.viewsByTag().get(tag);
    if (!view) return NOWHERE;
    const offsets = ancestorsOf(view).map((ancestor) => this.scrollOffsets.get(ancestor.tag) ?? 0);
    return { ...view, y: offsets.reduce((y, offset) => y - offset, view.y) };
  }

  /** `nativeFabricUIManager`, through which React builds the tree. */
  readonly uiManager = {
    createNode: (tag: number, name: string, _root: number, props: Props | null, fiber: Fiber) => ({
      tag,
      name,
      props: props ?? {},
      children: [],
      fiber,
    }),
    cloneNodeWithNewChildren: (node: ShadowNode) => clone(node, []),
    cloneNodeWithNewProps: (node: ShadowNode, props: Props) => clone(node, node.children, props),
    cloneNodeWithNewChildrenAndProps: (node: ShadowNode, props: Props) => clone(node, [], props),
    appendChild: (parent: ShadowNode, child: ShadowNode) => parent.children.push(child),
    createChildSet: () => [],
    appendChildToSet: (set: ShadowNode[], child: ShadowNode) => set.push(child),
    completeRoot: (_root: number, children: ShadowNode[]) => this.commit(children),
    dispatchCommand: ({ tag }: ShadowNode, command: string, [, y = 0]: number[]) => {
      const view = this.viewsByTag().get(tag);
      if (view && scrollsDown(view) && command === 'scrollTo') {
        this.runtime.later(() => this.scroll(view, y));
      }
    },
    registerEventHandler: (handler: EventHandler) => (this.handleEvent = handler),
    unstable_DefaultEventPriority: DEFAULT_PRIORITY,
    unstable_DiscreteEventPriority: 1,
    unstable_getCurrentEventPriority: () => DEFAULT_PRIORITY,
  };

  /** `NativeDOMCxx`, through which a ref measures its view. */
  readonly dom = {
    linkRootNode: () => ({}),
    isConnected: () => true,
    getChildNodes: () => [],
    measure: (node: ShadowNode, reply: Measured) => {
      const { x, y, width, height } = this.frameOf(node);
      reply(0, 0, width, height, x, y);
    },
    measureInWindow: (node: ShadowNode, reply: Measured) => {
      const { x, y, width, height } = this.frameOf(node);
      reply(x, y, width, height);
    },
    measureLayout: (node: ShadowNode, within: ShadowNode, _fail: unknown, reply: Measured) => {
      const { x, y, width, height } = this.viewsByTag().get(node.tag) ?? NOWHERE;
      const origin = this.viewsByTag().get(within.tag) ?? NOWHERE;
      reply(x - origin.x, y - origin.y, width, height);
    },
  };

  private viewsByTag() {
    this.laidOut ??= new Map(viewsIn(this.layout(this.committed)).map((view) => [view.tag, view]));
    return this.laidOut;
  }

  private commit(children: ShadowNode[]) {
    this.committed = children;
    this.laidOut = undefined;
    if (this.mountPending) return;
    this.mountPending = true;
    this.runtime.later(() => {
      this.mountPending = false;
      this.views.forEach((view) => this.mount(view));
    });
  }

  private mount(view: View) {
    const { tag, name, props, parent, width, height } = view;
    const providesInsets = name === 'RNCSafeAreaProvider';
    if (name === 'RCTRawText') this.runtime.report(`"${props.text}" is outside a <Text>.`);
    if (!props.onLayout && !providesInsets) return;

    const frame = { x: view.x - (parent?.x ?? 0), y: view.y - (parent?.y ?? 0), width, height };
    const key = Object.values(frame).map(Math.round).join();
    if (this.reportedFrames.get(tag) === key) return;
    this.reportedFrames.set(tag, key);

    if (props.onLayout) this.dispatch(view, 'topLayout', { layout: frame });
    if (providesInsets) {
      const insets = { ...SCREEN.insets, top: Math.max(0, SCREEN.insets.top - view.y) };
      this.dispatch(view, 'topInsetsChange', { insets, frame });
    }
  }
}
