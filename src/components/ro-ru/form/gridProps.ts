import type { CSSProperties } from "react";

/** `gridColumn`, `gridGap` and all other grid styles, as properties of a component. */
export type GridProps = Pick<CSSProperties, Extract<keyof CSSProperties, `grid${string}`>>;

/** Parts the grid styles from the properties that go to the element. */
export const splitGridProps = <Props extends GridProps>(props: Props) => {
  const entries = Object.entries(props);
  const isGridStyle = ([name]: [string, unknown]) => name.startsWith("grid");
  return {
    gridStyle: Object.fromEntries(entries.filter(isGridStyle)) as GridProps,
    rest: Object.fromEntries(entries.filter((entry) => !isGridStyle(entry))) as Omit<
      Props,
      keyof GridProps
    >,
  };
};
