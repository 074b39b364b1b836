import { cx } from "@emotion/css";
import { kitStyleSheet } from "@/components/ro-ru/styles/kitStyleSheet";
import { headerStyles } from "./headerStyles";

export type BackLinkProps = {
  /** An address, or what a click does. */
  backLink: string | (() => void);
};

/** The back arrow before a page's title. */
export const BackLink = ({ backLink }: BackLinkProps) => {
  const look = {
    className: cx("heading-back-link", kitStyleSheet.css(headerStyles.backLink)),
    "aria-label": "Back",
  };
  if (typeof backLink === "string") return <a {...look} href={backLink} />;
  return <button {...look} type="button" onClick={() => backLink()} />;
};
