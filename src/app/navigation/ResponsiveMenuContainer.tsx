import styled from "@emotion/styled";
import { Spacing } from "@/components/ro-ru/constants";
import { floatingPanel } from "./floatingPanel";

/** The frame of the phone's bar. */
export const ResponsiveMenuContainer = styled.nav({
  ...floatingPanel,
  bottom: Spacing.small,
  display: "flex",
  justifyContent: "space-evenly",
  overflow: "hidden",
});
