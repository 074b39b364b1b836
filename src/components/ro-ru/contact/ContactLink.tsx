import type { ReactNode } from "react";
import { UIColors } from "@/components/ro-ru/colors";
import { kitStyleSheet } from "@/components/ro-ru/styles/kitStyleSheet";

export interface ContactLinkProps {
  /** "blue" unless told otherwise; any other text keeps the surrounding link style. */
  color?: string;
}

interface AddressProps extends ContactLinkProps {
  href: string;
  target?: "_blank";
  rel?: string;
  children: ReactNode;
}

const styles: Record<string, string> = { blue: UIColors.blue, white: UIColors.white };

const linkClass = (name: string) => {
  const color = Object.hasOwn(styles, name) ? styles[name] : undefined;
  return color && kitStyleSheet.css({ color, ":hover": { color } });
};

/** The anchor that all contact links share. */
export const ContactLink = ({ color = "blue", ...rest }: AddressProps) => (
  <a {...rest} className={linkClass(color)} />
);
