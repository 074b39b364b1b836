/*
 * Draws the logo as a link to "/", but where `isNative` says yes the click is cancelled and the
 * page shown is reloaded instead.
 */
import type { MouseEvent } from "react";
import { useWindow } from "@/hooks/useWindow";
import { isNative } from "@/mobile";

/**
 * With `height: auto` these numbers give the ratio and the greatest width.
 */
const sizes = { md: { width: 228, height: 39 }, sm: { width: 200, height: 34 } };

/** The product's logo, a link home. */
export const Logo = ({ size = "md" }: { size?: keyof typeof sizes }) => {
  const { location } = useWindow();

  const reloadInPhoneApp = (event: MouseEvent) => {
    if (!isNative()) return;
    event.preventDefault();
    location.reload();
  };

  return (
    <a href="/" onClick={reloadInPhoneApp}>
      <img
        src="/images/layout/logo.svg"
        alt="Graindel Zuvu"
        fetchPriority="high"
        style={{ display: "block", height: "auto", maxWidth: "100%" }}
        {...sizes[size]}
      />
    </a>
  );
};
