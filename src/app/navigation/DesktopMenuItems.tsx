import styled from "@emotion/styled";
import { Spacing } from "@/components/ro-ru/constants";

/** The list of sections, which scrolls when the window is too low for it. */
export const DesktopMenuItems = styled.ul({
  flexGrow: 1,
  minHeight: 0,
  margin: 0,
  padding: `0 ${Spacing.small} ${Spacing.large}`,
  overflowY: "auto",
  listStyle: "none",
});
