import type { ReactNode } from "react";
import { ColorPalette } from "@/components/ro-ru/colors";
import { kitStyleSheet } from "@/components/ro-ru/styles/kitStyleSheet";

interface RedGreenTextProps {
  value?: number | null;
  children?: ReactNode;
}

const styles = kitStyleSheet.create({
  gain: { color: ColorPalette.green },
  other: { color: ColorPalette.red },
});

/** A change in green when it is a gain, else in red. Without children the value itself is shown. */
export const RedGreenText = ({ children, value }: RedGreenTextProps) => (
  <span className={kitStyleSheet.css(Number(value) > 0 ? styles.gain : styles.other)}>
    {children ?? value}
  </span>
);
