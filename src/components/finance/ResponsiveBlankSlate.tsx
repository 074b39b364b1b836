import type { ReactNode } from "react";
import { BlankSlate } from "@/components/ro-ru/display";
import { kitStyleSheet } from "@/components/ro-ru/styles/kitStyleSheet";
import { useViewType } from "@/hooks/useViewType";

interface ResponsiveBlankSlateProps {
  header: string;
  copy: ReactNode;
  children?: ReactNode;
}

const { lineHeight } = kitStyleSheet.create({ lineHeight: { lineHeight: 1.3 } });

/** The message of a page that has nothing to show yet. Its heading is smaller on a phone. */
export const ResponsiveBlankSlate = ({ children, copy, header }: ResponsiveBlankSlateProps) => {
  const Heading = useViewType() === "mobile" ? "h3" : "h2";
  const className = kitStyleSheet.css(lineHeight);
  return (
    <BlankSlate>
      <Heading className={className}>{header}</Heading>
      <p className={className}>{copy}</p>
      {children}
    </BlankSlate>
  );
};
