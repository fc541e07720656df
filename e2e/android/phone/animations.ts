import { FRAME_MS, type Runtime } from './runtime';

/** A spring has no set duration. */
const SPRING_MS = 300;

/** A node of the graph that leads from a view's props, through its style, to an animated value. */
interface GraphNode {
  value?: number;
  props?: { style?: number };
  style?: { transform?: number };
  transforms?: { property: string; nodeTag?: number }[];
}

interface AnimationConfig {
  toValue: number;
  /** The progress at each frame of a timing animation. */
  frames?: number[];
  /** -1 repeats for ever. */
  iterations?: number;
}

interface Animation extends AnimationConfig {
  nodeTag: number;
  startedAt: number;
  end: (finished: boolean) => void;
}

/** The native animation driver. As on a phone, it moves views without changing their layout. */
export function createAnimations(runtime: Runtime) {
  const { clock } = runtime;
  const graph = new Map<number | undefined, GraphNode>();
  const propsOfView = new Map<number, number>();
  const running = new Map<number, Animation>();

  function valueOf(tag: number | undefined) {
    const from = graph.get(tag)?.value ?? 0;
    const animation = [...running.values()].find(({ nodeTag }) => nodeTag === tag);
    if (!animation) return from;
    const frame = Math.floor((clock.uptime() - animation.startedAt) / FRAME_MS);
    return from + (animation.toValue - from) * (animation.frames?.[frame] ?? 1);
  }

  const setValue = (tag: number, value: number) => graph.set(tag, { value });

  return {
    /** How far the driver has moved a view sideways. */
    translationX(viewTag: number) {
      const props = graph.get(propsOfView.get(viewTag))?.props;
      const transforms = graph.get(graph.get(props?.style)?.style?.transform)?.transforms;
      return valueOf(transforms?.find(({ property }) => property === 'translateX')?.nodeTag);
    },

    module: {
      createAnimatedNode: (tag: number, node: GraphNode) => graph.set(tag, node),
      connectAnimatedNodeToView: (tag: number, viewTag: number) => propsOfView.set(viewTag, tag),
      setAnimatedNodeValue: setValue,
      getValue(tag: number, reply: (value: number) => void) {
        const value = valueOf(tag);
        runtime.later(() => reply(value));
      },
      startAnimatingNode(
        id: number,
        nodeTag: number,
        config: AnimationConfig,
        onEnd: (result: { finished: boolean; value: number }) => void,
      ) {
        if (config.iterations === -1) return;
        const duration = config.frames ? config.frames.length * FRAME_MS : SPRING_MS;
        const timer = runtime.later(() => end(true), duration);

        function end(finished: boolean) {
          const value = finished ? config.toValue : valueOf(nodeTag);
          clock.cancel(timer);
          running.delete(id);
          setValue(nodeTag, value);
          runtime.later(() => onEnd({ finished, value }));
        }
        running.set(id, { ...config, nodeTag, startedAt: clock.uptime(), end });
      },
      stopAnimation: (id: number) => running.get(id)?.end(false),
    },
  };
}
