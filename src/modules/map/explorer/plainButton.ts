import { Mixins } from "@/components/ro-ru/constants";

/** Makes a button look like the text around it. */
export const plainButton = {
  ...Mixins.uiControl,
  background: "none",
  border: 0,
  color: "inherit",
  font: "inherit",
  padding: 0,
  textAlign: "left",
} as const;
