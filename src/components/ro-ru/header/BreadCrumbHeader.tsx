import type { ReactNode } from "react";
import { kitStyleSheet } from "@/components/ro-ru/styles/kitStyleSheet";
import { type BreadCrumbLinkShape, BreadCrumbs } from "./BreadCrumbs";
import { HeaderFrame } from "./HeaderFrame";
import { headerStyles } from "./headerStyles";

const { heading } = kitStyleSheet.create({
  heading: {
    margin: 0,
    lineHeight: headerStyles.h1.lineHeight,
    fontWeight: headerStyles.h1.fontWeight,
  },
});

type BreadCrumbHeaderProps = {
  links: BreadCrumbLinkShape[];
  children?: ReactNode;
  noBorder?: boolean;
  alignChildrenLeft?: boolean;
};

/** The head of a page that stands below others: the trail in place of a title. */
export const BreadCrumbHeader = ({ links, ...frame }: BreadCrumbHeaderProps) => (
  <HeaderFrame
    {...frame}
    heading={
      <h1 className={kitStyleSheet.css(heading)}>
        <BreadCrumbs links={links} />
      </h1>
    }
  />
);
