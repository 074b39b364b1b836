/*
 * Sets how large an icon appears: a glyph fills the width of its container, so the box's spacing
 * size decides its scale.
 */
import { cx } from "@emotion/css";
import { mapValues } from "lodash-es";
import type { ComponentPropsWithRef } from "react";
import { BaseElement } from "@/components/ra-di";
import { Spacing, type SpacingName } from "@/components/ro-ru/constants";
import { kitStyleSheet } from "@/components/ro-ru/styles/kitStyleSheet";
import { Icon } from "./Icon";
import type { IconName } from "./IconManifest";

export interface IconContainerProps extends ComponentPropsWithRef<"div"> {
  /**
   * Takes precedence over children, which are drawn when no icon is given.
   */
  icon?: IconName;
  size?: SpacingName;
}

/**
 * One style for each spacing name, built once on load. A size without an entry falls back to
 * "large".
 */
const boxes = mapValues(Spacing, (length) => ({
  display: "inline-block",
  width: length,
  maxWidth: length,
  maxHeight: length,
}));

/** A square box of a spacing size around an icon or any other content. */
export const IconContainer = ({
  icon,
  size = "large",
  children,
  className,
  ...rest
}: IconContainerProps) => (
  <BaseElement {...rest} className={cx(kitStyleSheet.css(boxes[size] ?? boxes.large), className)}>
    {icon ? <Icon icon={icon} /> : children}
  </BaseElement>
);
