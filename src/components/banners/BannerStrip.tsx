/*
 * Draws a banner as a coloured strip that sticks to the top while the page scrolls. The message
 * gets the whole banner as props, and the height hook gets a ref to the strip's element. Whether
 * the banner can be closed is up to the caller, who passes onClose or leaves it out.
 */
import { cx } from "@emotion/css";
import { useRef } from "react";
import { ColorPalette, UIColors } from "@/components/ro-ru/colors";
import { Spacing } from "@/components/ro-ru/constants";
import { CloseX } from "@/components/ro-ru/icon";
import { kitStyleSheet } from "@/components/ro-ru/styles/kitStyleSheet";
import type { Banner } from "./Banner";
import { PrimaryBannerMessage } from "./PrimaryBannerMessage";
import { useBannerHeight } from "./useBannerHeight";

/**
 * The sticky strip is also what the absolutely placed cross is measured from, 14 pixels from its
 * top and right edges.
 */
const styles = kitStyleSheet.create({
  strip: {
    position: "sticky",
    top: 0,
    zIndex: 201,
    width: "100%",
    minHeight: 52,
    padding: `${Spacing.regular} ${Spacing.xxxlarge}`,
    color: UIColors.white,
    overflowWrap: "anywhere",
    textAlign: "center",
    "& a": { color: UIColors.white, textDecoration: "underline" },
  },
  close: { position: "absolute", top: 14, right: 14 },
});

interface BannerStripProps {
  banner: Banner;
  /** Adds the close cross. */
  onClose?: () => void;
}

/** The notice across the top of the window. */
export const BannerStrip = ({ banner, onClose }: BannerStripProps) => {
  // Empty during the first render, and filled once the element is mounted.
  const strip = useRef<HTMLElement>(null);
  useBannerHeight(strip);
  const { css } = kitStyleSheet;
  // Set inline below, as the colour may differ with each banner.
  const backgroundColor = banner.backgroundColor ?? ColorPalette["dark-blue"];
  return (
    <aside
      ref={strip}
      className={cx("primaryBanner", css(styles.strip))}
      style={{ backgroundColor }}
    >
      <PrimaryBannerMessage {...banner} />
      {onClose && <CloseX color={UIColors.white} className={css(styles.close)} onClick={onClose} />}
    </aside>
  );
};
