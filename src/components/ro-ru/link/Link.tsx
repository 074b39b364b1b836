import styled from "@emotion/styled";
import type { AnchorHTMLAttributes, KeyboardEvent, Ref } from "react";
import { ColorPalette } from "@/components/ro-ru/colors";
import { type LinkClickOptions, useLinkClick } from "./useLinkClick";

export interface LinkProps
  extends Omit<AnchorHTMLAttributes<HTMLAnchorElement>, keyof LinkClickOptions>,
    LinkClickOptions<HTMLAnchorElement> {
  ref?: Ref<HTMLAnchorElement>;
}

const Anchor = styled.a({ color: ColorPalette.blue, cursor: "pointer" });

const clickOnEnter = (event: KeyboardEvent<HTMLAnchorElement>) => {
  if (event.key === "Enter") event.currentTarget.click();
};

/** Without an address the browser neither focuses an anchor nor clicks it by key. */
const keyboardAccess = { role: "link", tabIndex: 0, onKeyDown: clickOnEnter };

/** The kit's anchor. */
export const Link = ({ href, onClick, replace, route, target, trigger, ...rest }: LinkProps) => {
  const click = useLinkClick({ href, onClick, replace, route, target, trigger });
  return <Anchor {...(!href && keyboardAccess)} {...rest} href={href} target={target} {...click} />;
};
