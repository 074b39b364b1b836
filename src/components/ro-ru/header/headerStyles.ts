import { UIColors } from "@/components/ro-ru/colors";
import { Borders, Mixins, Spacing, Typography } from "@/components/ro-ru/constants";
import { kitStyleSheet } from "@/components/ro-ru/styles/kitStyleSheet";
import { largeText, narrow, phone } from "@/components/ro-ru/styles/mediaQueries";

const inPrint = { "@media print": { paddingBottom: Spacing.regular } };

/** The looks of page headers. */
export const headerStyles = kitStyleSheet.create({
  headerContainer: {
    position: "relative",
    marginBottom: Spacing.large,
    [phone]: { marginBottom: Spacing.regular, paddingBottom: Spacing.regular },
    "@media print": { display: "block", borderBottom: "none", paddingBottom: 0 },
  },
  headerBorder: {
    display: "flex",
    alignItems: "center",
    justifyContent: "space-between",
    // In line with the rule under the logo of the side menu.
    paddingBottom: 15,
    borderBottom: Borders.regular,
    ...inPrint,
  },
  noBorder: { borderBottom: "none", paddingBottom: 0, ...inPrint },
  noPaddingBottom: { paddingBottom: 0, ...inPrint },
  headerContent: {
    position: "relative",
    display: "flex",
    flexGrow: 1,
    flexWrap: "wrap",
    alignItems: "center",
    justifyContent: "space-between",
    gap: `${Spacing.small} ${Spacing.regular}`,
    // Lets a long title be cut instead of widening the page.
    minWidth: 0,
    [phone]: {
      flexDirection: "column",
      alignItems: "flex-start",
      justifyContent: "flex-start",
      rowGap: 0,
    },
    "@media print": { minWidth: "100%" },
  },
  inlineChildren: {
    // The controls stand beside the title, not beside the space below it.
    [narrow]: { flexDirection: "row", alignItems: "flex-start", justifyContent: "space-between" },
  },
  toolbarContainer: {
    marginLeft: Spacing.regular,
    paddingLeft: Spacing.regular,
    borderLeft: Borders.regular,
    [narrow]: { display: "none" },
  },
  toolbarContainer_noChildren: { marginLeft: 0, paddingLeft: 0, borderLeft: "none" },
  h1: {
    display: "flex",
    alignItems: "baseline",
    columnGap: Spacing.xsmall,
    boxSizing: "border-box",
    maxWidth: "100%",
    marginTop: 0,
    marginBottom: 0,
    // As high as a control button, so that headers with and without one are alike.
    lineHeight: Mixins.toRem(40),
    fontWeight: Typography.weights.medium,
    whiteSpace: "nowrap",
    // A phone is too narrow for many a field's name.
    [phone]: {
      flexWrap: "wrap",
      marginBottom: Spacing.large,
      lineHeight: 1.3,
      whiteSpace: "normal",
    },
  },
  h1_alone: { [phone]: { marginBottom: 0 } },
  h1_wBackLink: {
    position: "relative",
    paddingLeft: "1.25em",
    "@media print": { paddingLeft: 0 },
  },
  h1_fieldName: {
    ...Mixins.cutOff,
    minWidth: 0,
    maxWidth: Mixins.toRem(350),
    [phone]: { overflowWrap: "anywhere", whiteSpace: "normal" },
  },
  h1_mobile: { flexWrap: "wrap", "> .heading-info-new-line": { width: "100%", lineHeight: 1.25 } },
  backLink: {
    ...Mixins.uiControl,
    position: "absolute",
    top: "-0.25em",
    left: 0,
    width: "1em",
    height: "2em",
    padding: 0,
    border: "none",
    background: "none",
    fontSize: "inherit",
    opacity: 0.8,
    "@media print": { display: "none" },
    ":hover": { opacity: 1, textDecoration: "none" },
    ":focus-visible": { opacity: 1, outline: `2px solid ${UIColors.primary}` },
    ":before": {
      ...Mixins.beforeAfter,
      boxSizing: "border-box",
      top: "50%",
      left: 9,
      width: 18,
      height: 18,
      margin: "-10px 0 0 -5px",
      borderLeft: `2px solid ${UIColors.lighter}`,
      borderBottom: `2px solid ${UIColors.lighter}`,
      transform: "rotate(45deg)",
    },
  },
  headerChildren: {
    display: "flex",
    flexGrow: 1,
    justifyContent: "flex-end",
    [largeText]: { flexWrap: "wrap", gap: Spacing.small, maxWidth: "100%" },
    // All are hidden on paper but for the year, which says what the page is about.
    "@media print": {
      flexBasis: 0,
      maxHeight: Mixins.toRem(40),
      minWidth: 0,
      visibility: "hidden",
    },
  },
  headerChildren_alignLeft: { justifyContent: "flex-start" },
  headerChildren_fullWidth: { [narrow]: { width: "100%" } },
});
