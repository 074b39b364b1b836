import { cx } from "@emotion/css";
import type { ComponentPropsWithRef } from "react";
import { BaseElement } from "@/components/ra-di";
import { Spacing, type SpacingName } from "@/components/ro-ru/constants";
import { kitStyleSheet } from "@/components/ro-ru/styles/kitStyleSheet";
import { Icon } from "./Icon";
import type { IconName } from "./IconManifest";

export interface IconContainerProps extends ComponentPropsWithRef<"div"> {
  icon?: IconName;
  size?: SpacingName;
}

const styles = kitStyleSheet.create({ box: { display: "inline-block" } });

/** A square box of a spacing size around an icon or any other content. */
export const IconContainer = ({
  icon,
  size = "large",
  children,
  className,
  ...rest
}: IconContainerProps) => {
  const length = Spacing[size] ?? Spacing.large;
  const box = kitStyleSheet.css(styles.box, { width: length, maxWidth: length, maxHeight: length });
  return (
    <BaseElement {...rest} className={cx(box, className)}>
      {icon ? <Icon icon={icon} /> : children}
    </BaseElement>
  );
};
