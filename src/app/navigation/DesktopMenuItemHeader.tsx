import styled from "@emotion/styled";
import { UIColors } from "@/components/ro-ru/colors";
import { Spacing, Typography } from "@/components/ro-ru/constants";

/** The name of a group of sections. */
export const DesktopMenuItemHeader = styled.li({
  padding: `${Spacing.medium} ${Spacing.small} ${Spacing.xsmall}`,
  color: UIColors.medium,
  fontSize: Typography.sizes.sm,
  fontWeight: Typography.weights.bold,
  letterSpacing: "0.04em",
  textTransform: "uppercase",
});
