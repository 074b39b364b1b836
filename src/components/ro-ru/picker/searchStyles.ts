import { UIColors } from "@/components/ro-ru/colors";
import { Spacing } from "@/components/ro-ru/constants";
import { kitStyleSheet } from "@/components/ro-ru/styles/kitStyleSheet";

export const searchStyles = kitStyleSheet.create({
  box: {
    alignItems: "center",
    backgroundColor: UIColors.white,
    border: "1px solid rgb(230, 232, 235)",
    display: "flex",
    // The same with and without the cross that clears it.
    maxWidth: "100%",
    minHeight: "2.5rem",
    width: "17.5rem",
    ":focus-within": { borderColor: UIColors.primary },
  },
  // In a row it would else be as wide as its box wishes.
  form: { maxWidth: "100%" },
  glyphButton: {
    alignItems: "center",
    alignSelf: "stretch",
    background: "none",
    border: "none",
    cursor: "pointer",
    display: "flex",
    flexShrink: 0,
    padding: `0 ${Spacing.small}`,
  },
  glyph: { height: 16, maxWidth: 19 },
  input: {
    background: "none",
    border: "none",
    flex: 1,
    height: "2.25rem",
    minWidth: 0,
    outline: "none",
    padding: 0,
    "::placeholder": { color: UIColors.quiet },
  },
  help: { flexShrink: 0, marginRight: Spacing.small, position: "relative", top: 2 },
});
