import styled from "@emotion/styled";
import { Borders, Spacing } from "@/components/ro-ru/constants";
import { styleVars } from "@/components/ro-ru/screen";

/** The row on top of a phone's page, which scrolls away with it. */
export const NavigationHeader = styled.header({
  display: "flex",
  alignItems: "center",
  justifyContent: "space-between",
  width: "100%",
  height: styleVars.phoneHeader_height,
  padding: `${Spacing.xsmall} ${Spacing.regular}`,
  borderBottom: Borders.regular,
  "@media print": { display: "none" },
});
