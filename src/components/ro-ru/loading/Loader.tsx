/*
 * Shows a heading with a turning ring above an optional label.
 */
import { keyframes } from "@emotion/css";
import type { ReactNode } from "react";
import { Spacing, Typography } from "@/components/ro-ru/constants";
import { kitStyleSheet } from "@/components/ro-ru/styles/kitStyleSheet";

const border = `2px solid ${Typography.colors.secondary}`;

/**
 * The left edge is put at the middle and pulled back by half the width, which centres the ring.
 * Its transparent sides leave two arcs, which turn twice in each 2.5 second round.
 */
const ring = () =>
  kitStyleSheet.css({
    width: Spacing.medium,
    height: Spacing.medium,
    marginLeft: `calc(${Spacing.medium} / -2)`,
    position: "relative",
    left: "50%",
    borderTop: border,
    borderBottom: border,
    borderLeft: "2px solid transparent",
    borderRight: "2px solid transparent",
    borderRadius: "50%",
    animation: `${keyframes({ to: { transform: "rotate(720deg)" } })} 2.5s ease infinite`,
  });

/** A heading in place of content that is still loading. */
export const Loader = ({ label }: { label?: ReactNode }) => (
  <h3>
    <div className={ring()} />
    {label}
  </h3>
);
