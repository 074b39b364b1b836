import { Mixins } from "@/components/ro-ru/constants";

/** For a button that looks like the text around it. */
export const plainButton = {
  ...Mixins.uiControl,
  background: "none",
  border: 0,
  color: "inherit",
  font: "inherit",
  padding: 0,
  textAlign: "left",
} as const;
