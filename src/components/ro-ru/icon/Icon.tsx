import { cx } from "@emotion/css";
import type { MouseEvent } from "react";
import { kitStyleSheet } from "@/components/ro-ru/styles/kitStyleSheet";
import type { IconName } from "./IconManifest";
import { pressable } from "./pressable";
import { useGlyph } from "./useGlyph";

export interface IconProps {
  icon: IconName;
  className?: string;
  disabled?: boolean;
  onClick?: (event: MouseEvent<SVGSVGElement>) => void;
  /** Read aloud; without one the icon only decorates the text beside it. */
  title?: string;
}

const styles = kitStyleSheet.create({
  icon: { display: "block", width: "100%", height: "auto", fill: "currentColor" },
});

const accessibility = ({ icon, onClick, title }: IconProps) => {
  if (onClick) return { ...pressable(title || icon), onClick };
  return title ? { role: "img", "aria-label": title } : { "aria-hidden": true };
};

/** A glyph by name, as wide as its container and in the colour of the text around it. */
export const Icon = (props: IconProps) => {
  const { icon, className, disabled = false, title } = props;
  const drawing = useGlyph(icon);
  if (!drawing) return null;

  const attributes = { title: title || icon, disabled, ...accessibility(props) };
  return (
    <svg
      {...attributes}
      className={cx(kitStyleSheet.css(styles.icon), className)}
      width={24}
      height={24}
      viewBox="0 0 24 24"
      preserveAspectRatio="xMidYMid meet"
      // biome-ignore lint/security/noDangerouslySetInnerHtml: the glyphs are files of this folder
      dangerouslySetInnerHTML={{ __html: drawing }}
    />
  );
};
