/*
 * Wraps a thumbnail so that an empty box holds its place until it has been in view. The thumbnail
 * isn't mounted before that, so its hooks and calculations wait too. The outer span stays through
 * the change, as it carries the ref that is watched.
 */
import type { ComponentType } from "react";
import { useHasBeenInView } from "@/hooks/useHasBeenInView";
import { FieldMapButton, type ThumbnailLook } from "./FieldMapButton";

/** Draws a thumbnail only once its place has come into view. */
export const withLazyRender = <Props extends ThumbnailLook>(Component: ComponentType<Props>) => {
  const WithLazyRender = (props: Props) => {
    const [ref, hasBeenInView] = useHasBeenInView("10px");
    const { className, height, width } = props;
    return (
      <span ref={ref}>
        {hasBeenInView ? (
          <Component {...props} />
        ) : (
          <FieldMapButton className={className} height={height} width={width} />
        )}
      </span>
    );
  };
  return WithLazyRender;
};
