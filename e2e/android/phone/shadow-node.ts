/** The part of React's fiber that tells which component rendered a view. */
export interface Fiber {
  type: { name?: string } | string | null;
  return: Fiber | null;
}

/** A view's props, with its style flattened into them. A prop that was removed is null. */
export type Props = Record<string, unknown>;

/** A view as React hands it to the renderer. Once committed, it never changes. */
export interface ShadowNode {
  tag: number;
  name: string;
  props: Props;
  children: ShadowNode[];
  fiber: Fiber | null;
}

export const numberOf = (prop: unknown) => (typeof prop === 'number' ? prop : undefined);
export const stringOf = (prop: unknown) => (typeof prop === 'string' ? prop : undefined);
