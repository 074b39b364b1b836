import type { ReactNode } from "react";
import { Spacing } from "@/components/ro-ru/constants";
import { kitStyleSheet } from "@/components/ro-ru/styles/kitStyleSheet";
import { phone } from "@/components/ro-ru/styles/mediaQueries";
import { type BreadCrumbLinkShape, BreadCrumbs } from "./BreadCrumbs";
import { HeaderFrame } from "./HeaderFrame";
import { headerStyles } from "./headerStyles";

const styles = kitStyleSheet.create({
  heading: {
    margin: 0,
    lineHeight: headerStyles.h1.lineHeight,
    fontWeight: headerStyles.h1.fontWeight,
  },
  // A phone shows the controls below it.
  withControls: { [phone]: { marginBottom: Spacing.small } },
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
      <h1
        className={kitStyleSheet.css(
          styles.heading,
          Boolean(frame.children) && styles.withControls,
        )}
      >
        <BreadCrumbs links={links} />
      </h1>
    }
  />
);
