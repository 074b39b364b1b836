import styled from "@emotion/styled";
import { UIColors } from "@/components/ro-ru/colors";
import { Spacing, Typography } from "@/components/ro-ru/constants";

/** Stands over the rain and over the forecast of a field card. */
export const WeatherHeading = styled.h5({
  color: UIColors.quiet,
  fontSize: Typography.sizes.sm,
  fontWeight: Typography.weights.regular,
  margin: `0 0 ${Spacing.xxsmall}`,
});
