import type { ComponentProps } from "react";
import { Spacing } from "@/components/ro-ru/constants";
import { kitStyleSheet } from "@/components/ro-ru/styles/kitStyleSheet";
import { AreaMapToggle } from "./AreaMapToggle";

const styles = kitStyleSheet.create({
  /** The button ends where the input does. */
  suffix: {
    alignItems: "center",
    display: "flex",
    gap: Spacing.small,
    marginRight: `-${Spacing.small}`,
  },
});

/** The unit of a crop's area, and the way to the map that it can be drawn on. */
export const CropAcreageSuffix = (toggle: Omit<ComponentProps<typeof AreaMapToggle>, "hint">) => (
  <span className={kitStyleSheet.css(styles.suffix)}>
    ac
    <AreaMapToggle {...toggle} hint="Draw crop area on map" />
  </span>
);
