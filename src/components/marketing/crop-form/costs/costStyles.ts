import { BorderRadius, Borders, Spacing } from "@/components/ro-ru/constants";
import { kitStyleSheet } from "@/components/ro-ru/styles/kitStyleSheet";

/** Below this width the controls of a cost stand under each other. */
const small = "@media (max-width: 34.375em)";

export const costStyles = kitStyleSheet.create({
  costs: {
    display: "flex",
    flexDirection: "column",
    alignItems: "flex-start",
    gap: Spacing.regular,
  },
  choice: { marginBottom: 0 },
  line: {
    display: "flex",
    flexWrap: "wrap",
    alignItems: "center",
    gap: Spacing.small,
    width: "100%",
    [small]: { flexDirection: "column", alignItems: "stretch", gap: Spacing.small },
  },
  item: {
    position: "relative",
    boxSizing: "border-box",
    width: "100%",
    marginBottom: 0,
    padding: `${Spacing.large} ${Spacing.regular} ${Spacing.regular}`,
    [small]: { paddingRight: Spacing.xxxlarge },
    border: Borders.regular,
    borderRadius: BorderRadius.large,
  },
  remove: { position: "absolute", top: Spacing.xxsmall, right: Spacing.xxsmall },
  // A press anywhere in the frame opens the list, as high as the amount beside it.
  choiceFrame: {
    padding: 0,
    "& > :last-child": { flexGrow: 1 },
    "& select": {
      height: "2.375rem",
      padding: `0 ${Spacing.xlarge} 0 ${Spacing.small}`,
      width: "100%",
    },
  },
  amount: { width: "6.5rem", [small]: { width: "auto" } },
});
