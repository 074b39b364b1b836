/*
 * Styles for the attachment list and the parts of its rows: a grid of bordered flex rows, each
 * with a thumbnail, a name that takes the remaining width, and a remove button.
 */
import { GreyColors, UIColors } from "@/components/ro-ru/colors";
import { BorderRadius, Borders, Mixins, Spacing } from "@/components/ro-ru/constants";
import { kitStyleSheet } from "@/components/ro-ru/styles/kitStyleSheet";

/**
 * `minWidth: 0` lets row and name shrink below their content, so a long name gives way while
 * thumbnail and button keep their 2.5rem. An empty list is hidden along with its margin.
 */
export const attachmentStyles = kitStyleSheet.create({
  list: {
    display: "grid",
    gap: Spacing.xsmall,
    listStyle: "none",
    margin: `0 0 ${Spacing.small}`,
    padding: 0,
    ":empty": { display: "none" },
  },
  file: {
    alignItems: "center",
    border: Borders.regular,
    borderRadius: BorderRadius.medium,
    display: "flex",
    gap: Spacing.small,
    minWidth: 0,
    padding: Spacing.xsmall,
  },
  thumbnail: {
    alignItems: "center",
    backgroundColor: GreyColors.smoke96,
    borderRadius: BorderRadius.small,
    color: UIColors.quiet,
    display: "flex",
    flexShrink: 0,
    height: "2.5rem",
    justifyContent: "center",
    objectFit: "cover",
    width: "2.5rem",
  },
  name: {
    flex: 1,
    minWidth: 0,
    ...Mixins.cutOff,
    textAlign: "left",
  },
  remove: { flexShrink: 0, height: "2.5rem", width: "2.5rem" },
});
