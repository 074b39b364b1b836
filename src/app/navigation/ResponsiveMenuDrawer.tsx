import styled from "@emotion/styled";
import { Mixins, Spacing } from "@/components/ro-ru/constants";
import type { TransitionPhase } from "@/components/ro-ru/screen";
import { floatingPanel } from "./floatingPanel";

/** The frame of the phone's drawer, above the bar. It appears when it has been laid out. */
export const ResponsiveMenuDrawer = styled.nav<{ phase: TransitionPhase }>(({ phase }) => ({
  ...floatingPanel,
  bottom: Mixins.toRem(68),
  display: phase === "exited" ? "none" : "grid",
  gridTemplateColumns: "repeat(3, minmax(0, 1fr))",
  maxHeight: "calc(100% - 6rem)",
  padding: Spacing.xxsmall,
  overflowY: "auto",
  opacity: phase === "entered" ? 1 : 0,
}));
