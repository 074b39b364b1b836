import type { ReactNode } from "react";
import { useLinkClick } from "@/components/ro-ru/link";

/** A link of a message. One whose address was refused is only its text. */
export const BannerLink = ({ href, children }: { href?: string; children?: ReactNode }) => {
  const click = useLinkClick<HTMLAnchorElement>({ href });
  if (!href) return children;
  return (
    <a href={href} {...click}>
      {children}
    </a>
  );
};
