import styled from "@emotion/styled";
import { GreyColors, UIColors } from "@/components/ro-ru/colors";
import { BorderRadius, Borders, Spacing, Typography } from "@/components/ro-ru/constants";
import { IconContainer } from "@/components/ro-ru/icon";
import { largeText, narrow } from "@/components/ro-ru/styles/mediaQueries";

const frame = { border: Borders.regular, borderRadius: BorderRadius.medium };
const isNoOption = (...options: string[]) => ({
  shouldForwardProp: (name: string) => !options.includes(name),
});

/** A settings row: what it is about at the left, what can be done at the right. */
export const Container = styled("div", isNoOption("bordered"))<{ bordered?: boolean }>(
  {
    alignItems: "center",
    display: "flex",
    justifyContent: "space-between",
    [narrow]: { alignItems: "flex-start", flexDirection: "column" },
  },
  ({ bordered }) =>
    bordered
      ? { ...frame, padding: Spacing.regular }
      : { borderBottom: Borders.regular, padding: `${Spacing.regular} 0` },
);

/** The left-hand group of a row. */
export const Content = styled.div({
  alignItems: "center",
  display: "flex",
  marginRight: Spacing.regular,
  [narrow]: { marginBottom: Spacing.xxsmall, marginRight: Spacing.xxxxsmall },
  [largeText]: { flexWrap: "wrap" },
});

/** The right-hand group of a row. */
export const DataRowContentContainer = styled.div({
  alignItems: "center",
  display: "flex",
  flexShrink: 0,
  gap: Spacing.xsmall,
  justifyContent: "flex-end",
  [narrow]: { marginTop: Spacing.xsmall, width: "100%" },
  [largeText]: { flexWrap: "wrap" },
});

/** One frame around several rows, which lose their own. */
export const BorderedContainer = styled.div({
  ...frame,
  marginBottom: Spacing.regular,
  padding: Spacing.small,
  "& > div": { border: "none", marginBottom: 0, padding: 0 },
});

/** A red strip across the top of a card, with an icon and a message. */
export const TopErrorText = styled.div({
  alignItems: "center",
  backgroundColor: UIColors.red,
  color: UIColors.white,
  display: "flex",
  fontSize: Typography.sizes.sm,
  gap: Spacing.xsmall,
  justifyContent: "space-between",
  "&&": { marginBottom: Spacing.small, padding: Spacing.xsmall },
  "& > :first-child": { flexShrink: 0, width: "6%", maxWidth: Spacing.large },
  "& > :nth-child(2)": { width: "88%" },
  [largeText]: { "& > button": { padding: 0 } },
  "& a, & button": { color: "inherit", fontSize: "inherit", textDecoration: "underline" },
});

/** Holds the list of tabs on a phone. */
export const DropdownContainer = styled.div({
  borderBottom: Borders.regular,
  marginBottom: Spacing.small,
  paddingBottom: Spacing.large,
});

export const ImportDescription = styled.p({ margin: "0 0 1rem 1.5rem" });

/** The logo of a provider, grey while nothing is connected. */
export const IntegrationImage = styled("img", isNoOption("disabled"))<{ disabled?: boolean }>(
  { maxHeight: 40, maxWidth: 100 },
  ({ disabled }) => ({ filter: disabled ? "grayscale(1)" : "none" }),
);

export const StyledLogo = styled.div({
  ...frame,
  alignItems: "center",
  display: "flex",
  height: 50,
  justifyContent: "center",
  marginRight: Spacing.regular,
  flexShrink: 0,
  minWidth: 110,
  width: 110,
  [narrow]: { marginRight: Spacing.xsmall },
});

export const StyledIcon = styled(IconContainer)({
  flexShrink: 0,
  height: Spacing.large,
  marginRight: Spacing.regular,
  width: Spacing.large,
  [narrow]: { marginRight: Spacing.xsmall },
});

export const ResponsiveHeading = styled.h2({
  fontSize: Typography.sizes.lg,
  textTransform: "capitalize",
  "@media (min-width: 62.5rem)": { fontSize: Typography.sizes.xl },
});

export const StyledText = styled.p({
  fontSize: Typography.sizes.rg,
  lineHeight: 1.5,
  [narrow]: { fontSize: Typography.sizes.sm },
});

/** Sets a text apart that the user is to notice. */
export const TextBox = styled.div({
  backgroundColor: GreyColors.smoke96,
  padding: Spacing.small,
});

export const OrderedList = styled.ol({ listStyle: "decimal" });
export const UnorderedList = styled.ul({ listStyle: "disc" });
export const List = styled.li({ marginBottom: Spacing.xsmall, marginLeft: Spacing.xxsmall });

/** Cards in as many equal columns as fit. */
export const MatchGrid = styled.div({
  display: "grid",
  gap: Spacing.medium,
  gridTemplateColumns: "repeat(auto-fit, minmax(270px, 1fr))",
});
