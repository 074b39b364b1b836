import { GreyColors, UIColors } from "@/components/ro-ru/colors";
import { Borders, Typography } from "@/components/ro-ru/constants";

/** The named colours, font sizes, weights and borders that screens share. */
export const theme = {
  colors: { ...GreyColors, ...UIColors },
  fontSizes: Typography.sizes,
  fontWeights: Typography.weights,
  borders: Borders,
} as const;
