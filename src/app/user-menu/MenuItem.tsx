/*
 * Draws a link as a list item, so it belongs inside a list element that its user provides.
 */
import styled from "@emotion/styled";
import type { ReactNode } from "react";
import { Spacing } from "@/components/ro-ru/constants";
import { styleVars } from "@/components/ro-ru/screen";

/**
 * As a block, the link fills its row, and the padding can be clicked too.
 */
const Address = styled.a({
  display: "block",
  padding: `${Spacing.xsmall} ${Spacing.medium}`,
  color: styleVars.userMenu_linkColor,
});

/** One link of the user's menu. */
export const MenuItem = ({ children, href }: { children: ReactNode; href: string }) => (
  <li>
    <Address href={href}>{children}</Address>
  </li>
);
