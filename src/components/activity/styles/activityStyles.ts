/*
 * Collects named styles in one sheet, from which components pick entries by name. Most measures
 * come from the kit's constants, so a change there reaches these entries too. The play icon is
 * placed absolutely and needs a positioned parent: its corner goes to the middle, and the
 * translation then pulls it back by half its own size. The negative margin of the drop-down button
 * moves it 0.875rem towards the input's edge.
 */
import { UIColors } from "@/components/ro-ru/colors";
import { BorderRadius, Borders, Spacing, Typography } from "@/components/ro-ru/constants";
import { kitStyleSheet } from "@/components/ro-ru/styles/kitStyleSheet";

/**
 * Yields both sides from one length, to be spread into an entry: "3rem" gives a height and a width
 * of 3rem. Spread last, it would override either side if set earlier in that entry.
 */
const square = (length: string) => ({ height: length, width: length });

/** Looks that the pages and forms of activities share. */
export const styles = kitStyleSheet.create({
  greenText: { color: UIColors.green },
  redText: { color: UIColors.red },
  blueColor: { color: UIColors.blue },
  aarIcon: {
    color: UIColors.green,
    display: "inline-block",
    marginLeft: Spacing.xxsmall,
    verticalAlign: "middle",
    ...square(Spacing.regular),
  },
  /** In the middle of a picture. */
  playIcon: {
    color: UIColors.white,
    left: "50%",
    position: "absolute",
    top: "50%",
    transform: "translate(-50%, -50%)",
    ...square(Spacing.large),
  },
  roundedImage: {
    border: Borders.regular,
    borderRadius: BorderRadius.medium,
    objectFit: "contain",
  },
  clickable: { cursor: "pointer" },
  attachmentBlankslate: {
    backgroundColor: "#fdfdfd",
    border: Borders.regular,
    borderRadius: BorderRadius.medium,
    display: "flex",
    fontSize: Typography.sizes.rg,
    justifyContent: "center",
  },
  verticallyCentered: { alignItems: "center", display: "flex", justifyContent: "space-between" },
  copyText: {
    lineHeight: 1.3,
    marginBottom: Spacing.xxsmall,
    ":first-of-type": { marginTop: Spacing.xsmall },
  },
  listSpacing: { marginTop: Spacing.small },
  /** Stands at the end of an input, inside its border. */
  dropDownButton: { marginRight: "-0.875rem", minWidth: "3rem", padding: Spacing.xxsmall },
  durationDropdownButton: {
    display: "flex",
    fontWeight: Typography.weights.regular,
    padding: `0 ${Spacing.xxsmall} ${Spacing.xsmall}`,
  },
  mapImage: {
    backgroundColor: UIColors.white,
    border: Borders.regular,
    borderRadius: BorderRadius.medium,
    margin: `${Spacing.small} ${Spacing.regular} ${Spacing.small} 0`,
    ...square("3rem"),
  },
  optionHeader: { fontSize: Typography.sizes.rg, marginBottom: Spacing.xxsmall },
  optionSubText: { fontSize: Typography.sizes.mn, marginBottom: Spacing.xxsmall },
});
