/*
 * Lays the items out in list order, in a row that wraps, with a chevron before each but the first.
 * `enabled` alone chooses between link and text, whatever the position, so the caller has to leave
 * it out for the current page.
 */
import { cx } from "@emotion/css";
import type { MouseEvent } from "react";
import { UIColors } from "@/components/ro-ru/colors";
import { Icon } from "@/components/ro-ru/icon";
import { Link } from "@/components/ro-ru/link";
import { kitStyleSheet } from "@/components/ro-ru/styles/kitStyleSheet";

/** One item of a breadcrumb trail: a link when enabled, else plain text. */
export type BreadCrumbLinkShape = {
  label: string;
  link?: string;
  /**
   * Without it `link` and `onClick` have no effect: `{ label: "Equipment", link: "#equipment" }`
   * is drawn as plain text.
   */
  enabled?: boolean;
  onClick?: (event: MouseEvent<HTMLAnchorElement>) => void;
};

/**
 * The separator is measured in `em` and so grows with the text around it, such as a heading.
 */
const styles = kitStyleSheet.create({
  trail: { display: "flex", flexWrap: "wrap", marginBottom: 0, overflowWrap: "anywhere" },
  separator: {
    display: "inline-block",
    width: "0.8em",
    height: "0.8em",
    margin: "0 0.15em",
    color: UIColors.quiet,
  },
  link: {
    display: "inline",
    color: UIColors.regular,
    textDecoration: "underline",
    ":hover": { textDecoration: "underline" },
  },
  text: { display: "inline", color: UIColors.dark },
});

type BreadCrumbsProps = {
  links: BreadCrumbLinkShape[];
  className?: string;
  linkClassName?: string;
  /**
   * Goes to every item that is not enabled, not just to the last one.
   */
  pageNameClassName?: string;
};

/** The way from the module's first page to this one. */
export const BreadCrumbs = ({
  links,
  className,
  linkClassName,
  pageNameClassName,
}: BreadCrumbsProps) => {
  const { css } = kitStyleSheet;
  // The position in the key keeps two items with the same label apart, as in "0 Fields" and "1
  // Fields".
  return (
    <div className={cx(css(styles.trail), className)}>
      {links.map(({ label, link, enabled, onClick }, position) => (
        <div key={`${position} ${label}`}>
          {position > 0 && <Icon icon="chevronRight" className={css(styles.separator)} />}
          {enabled ? (
            <Link href={link} onClick={onClick} className={cx(css(styles.link), linkClassName)}>
              {label}
            </Link>
          ) : (
            <span className={cx(css(styles.text), pageNameClassName)}>{label}</span>
          )}
        </div>
      ))}
    </div>
  );
};
