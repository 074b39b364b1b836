/*
 * Supplies the styled blocks that ModalWindow carries as properties, so that a dialog can write
 * its title, body and footer as ModalWindow.title and so on.
 */
import type { AnchorHTMLAttributes, CSSProperties, ReactNode } from "react";

interface PartProps {
  children?: ReactNode;
  className?: string;
  style?: CSSProperties;
}

/**
 * The caller's className is added to the fixed name: "wide" on the ribbon gives "modal-ribbon
 * wide".
 */
const createPart =
  (name: string) =>
  ({ children, className = "", style }: PartProps) => (
    <div className={`${name} ${className}`} style={style}>
      {children}
    </div>
  );

const FooterButton = (link: AnchorHTMLAttributes<HTMLAnchorElement>) => (
  <div className="gz-modal-footer-button">
    <a {...link} />
  </div>
);

/**
 * Here className lands on the inner row and style on the outer block, whereas createPart puts both
 * on one element.
 */
const Body = ({ children, className = "", style }: PartProps) => (
  <div className="gz-modal-body" style={style}>
    <div className="container-fluid">
      <div className={`row-fluid ${className}`}>{children}</div>
    </div>
  </div>
);

/** The blocks of a window's content, under the names that the style sheet knows. */
export const windowParts = {
  body: Body,
  title: createPart("gz-modal-header"),
  footer: createPart("gz-modal-footer"),
  footerButton: FooterButton,
  ribbon: createPart("modal-ribbon"),
  section: createPart("gz-modal-section"),
  scroll: createPart("gz-modal-scroll"),
};
