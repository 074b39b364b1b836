import { cx } from "@emotion/css";
import type { ComponentPropsWithRef } from "react";
import { Mixins } from "@/components/ro-ru/constants";
import { kitStyleSheet, type StyleRule } from "@/components/ro-ru/styles/kitStyleSheet";

export type ModalPartProps = Omit<ComponentPropsWithRef<"div">, "style"> & {
  /** Overrides the part's own look. */
  style?: StyleRule;
};

/** A block of a modal's window in the given look. */
export const ModalPart = ({
  look,
  className,
  style,
  ...props
}: ModalPartProps & { look: StyleRule }) => (
  <div
    {...props}
    className={cx(kitStyleSheet.css(look, Mixins.getOverrideStyles(style)), className)}
  />
);
