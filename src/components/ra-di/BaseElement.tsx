import { css, cx } from "@emotion/css";
import type { ComponentPropsWithRef, ElementType } from "react";
import { type LayoutProps, splitLayoutProps } from "./layoutStyles";

export type BaseElementProps<Element extends ElementType = "div"> = LayoutProps & {
  /** What to draw; a block unless told otherwise. */
  as?: Element;
} & Omit<ComponentPropsWithRef<Element>, keyof LayoutProps | "as">;

/** A plain box laid out by its properties: `<BaseElement as="span" display="flex" gap="1rem">`. */
export const BaseElement = <Element extends ElementType = "div">({
  as,
  className,
  ...props
}: BaseElementProps<Element>) => {
  const Drawn: ElementType = as ?? "div";
  const { style, rest } = splitLayoutProps(props);
  return <Drawn {...rest} className={cx(css(style), className)} />;
};
