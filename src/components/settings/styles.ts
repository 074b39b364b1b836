/*
 * Gathers the looks that settings components have in common, in two forms. The entries of styles
 * are passed to kitStyleSheet.css, alone or several at once, as SelectionList does with copyText
 * and rowBorderBottom. SectionContainer and PlaceholderText are ready-made elements that carry
 * their own spacing. Rules under the narrow key apply only where that media query matches, and
 * there they override the plain ones beside them.
 */
import styled from "@emotion/styled";
import { UIColors } from "@/components/ro-ru/colors";
import { BorderRadius, Borders, Spacing, Typography } from "@/components/ro-ru/constants";
import { kitStyleSheet } from "@/components/ro-ru/styles/kitStyleSheet";
import { narrow } from "@/components/ro-ru/styles/mediaQueries";

/**
 * Puts children side by side, centred on the cross axis. Keys written after the spread are added
 * to it or win over it: rightCol adds flex-end to push its content to the right, while cardBody
 * adds space-between to part the text from its button.
 */
const line = { alignItems: "center", display: "flex" } as const;
/**
 * Pushes children to opposite edges. In footerButtons the row is reversed as well, so the first
 * child in the markup stands at the right.
 */
const spread = { display: "flex", justifyContent: "space-between" } as const;

/** The looks that the settings share. */
export const styles = kitStyleSheet.create({
  blueText: { color: UIColors.blue },
  lightText: { color: UIColors.light },
  copyText: { fontSize: Typography.sizes.rg, lineHeight: 1.3 },
  errorText: {
    color: UIColors.red,
    display: "block",
    fontSize: Typography.sizes.mn,
    margin: `${Spacing.xxxsmall} 0`,
  },
  errorContainer: {
    backgroundColor: "#fdf3f1",
    border: `1px solid ${UIColors.red}`,
    borderRadius: BorderRadius.medium,
    margin: `0 ${Spacing.xxxxsmall} ${Spacing.regular}`,
  },
  errorColumn: { ...line, padding: Spacing.regular },
  buttonGroup: spread,
  reverseRow: { display: "flex", flexDirection: "row-reverse" },
  footerButtons: { ...spread, flexDirection: "row-reverse" },
  rightMargin: { marginRight: Spacing.regular },
  rightCol: { ...line, justifyContent: "flex-end" },
  cardBody: { ...line, gap: Spacing.small, justifyContent: "space-between" },
  cardText: { minWidth: 0, overflowWrap: "anywhere" },
  cardColumn: { marginBottom: Spacing.regular },
  cardHeader: {
    fontSize: Typography.sizes.rg,
    fontWeight: Typography.weights.medium,
    marginBottom: Spacing.xxxsmall,
  },
  rowBorderBottom: {
    borderBottom: Borders.regular,
    marginBottom: Spacing.regular,
    marginTop: Spacing.xxxsmall,
    paddingBottom: Spacing.regular,
  },
  rowBottomMargin: { [narrow]: { marginBottom: Spacing.regular } },
  mediumSpacedText: { lineHeight: Spacing.medium },
  noMarginBottom: { marginBottom: 0 },
});

/** One section of a settings tab. On narrow screens a rule parts it from the next. */
export const SectionContainer = styled.section({
  marginBottom: Spacing.xxxlarge,
  [narrow]: {
    borderBottom: Borders.regular,
    marginBottom: Spacing.xxlarge,
    paddingBottom: Spacing.xxlarge,
    "&:last-of-type": { borderBottom: "none", marginBottom: 0 },
  },
});

/** In place of an empty list. */
export const PlaceholderText = styled.div({
  color: UIColors.quiet,
  paddingBottom: Spacing.regular,
  textAlign: "center",
  [narrow]: { borderBottom: Borders.regular, marginBottom: Spacing.xxlarge, textAlign: "left" },
});
