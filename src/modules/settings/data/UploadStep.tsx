/*
 * Renders a step as a list item with a heading above its content. It needs a list around it, which
 * `UploadModal` supplies by placing its children inside an `OrderedList`.
 */
import type { ReactNode } from "react";
import { Spacing, Typography } from "@/components/ro-ru/constants";
import { kitStyleSheet } from "@/components/ro-ru/styles/kitStyleSheet";
import { List } from "@/components/settings";

const { heading } = kitStyleSheet.create({
  heading: {
    fontSize: Typography.sizes.rg,
    fontWeight: Typography.weights.medium,
    marginBottom: Spacing.xsmall,
  },
});

/** One step on the way to an upload, under its heading. */
export const UploadStep = ({ children, title }: { children: ReactNode; title: string }) => (
  <List>
    <h3 className={kitStyleSheet.css(heading)}>{title}</h3>
    {children}
  </List>
);
