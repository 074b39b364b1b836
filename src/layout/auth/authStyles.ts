/*
 * Holds the shared look of the sign-in, sign-up and password screens. The components pass these
 * entries to kitStyleSheet.css, which gives them class names, and may combine several in one call.
 */
import { UIColors } from "@/components/ro-ru/colors";
import { Spacing, Typography } from "@/components/ro-ru/constants";
import { kitStyleSheet } from "@/components/ro-ru/styles/kitStyleSheet";
import { wide } from "@/components/ro-ru/styles/mediaQueries";

/**
 * Minimum heights matter here: authContainer can grow with a long form, and messageLine keeps one
 * line free, so an error that appears doesn't push the fields below it down. In copyText a long
 * mail address may break at any character instead of running out of its column.
 */
export const styles = kitStyleSheet.create({
  fullscreen: {
    position: "absolute",
    inset: 0,
    height: "100%",
    margin: 0,
    overflow: "hidden auto",
  },
  authContainer: {
    minHeight: "100%",
    padding: "2.5rem",
    [wide]: {
      display: "flex",
      flexDirection: "column",
      justifyContent: "center",
    },
    "> form": { marginTop: Spacing.large },
    // Half a link on each line reads badly.
    "> form a": { whiteSpace: "nowrap" },
  },
  sideColumn: { padding: 0 },
  sideBackground: {
    height: "100%",
    background: 'url("/images/layout/country-road.svg") center / cover fixed',
  },
  message: { ":not(:empty)": { marginTop: Spacing.regular } },
  // It has the focus only to be read out.
  finishedHeading: { marginTop: Spacing.large, outline: "none" },
  formContainer: { marginTop: Spacing.large },
  copyText: {
    color: UIColors.light,
    fontSize: Typography.sizes.lg,
    lineHeight: Spacing.large,
    overflowWrap: "anywhere",
  },
  footerContainer: { marginTop: Spacing.large, textAlign: "center" },
  contactText: { marginTop: Spacing.regular },
  errorText: { display: "block", lineHeight: 1.5 },
  messageLine: { minHeight: "1lh" },
  toggleText: {
    fontSize: Typography.sizes.sm,
    textDecoration: "none",
    ":hover": { textDecoration: "none" },
  },
});
