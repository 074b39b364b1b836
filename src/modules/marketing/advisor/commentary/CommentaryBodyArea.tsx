import type { ReactNode, Ref } from "react";
import { kitStyleSheet } from "@/components/ro-ru/styles/kitStyleSheet";

/** What is higher than this, in pixels, is cut until somebody opens it. */
export const CommentaryExpansionHeight = 230;
const EXPANDED_HEIGHT = 4000;

interface CommentaryBodyAreaProps {
  children: ReactNode;
  /** There is more than fits. */
  expandable: boolean;
  expanded: boolean;
  /** Measures the content. */
  ref?: Ref<HTMLDivElement>;
}

const fade = "linear-gradient(to bottom, black 60%, transparent)";

const styles = kitStyleSheet.create({
  area: {
    maxHeight: CommentaryExpansionHeight,
    overflow: "hidden",
    transition: "max-height 1s",
    "@media print": { maxHeight: "none", maskImage: "none" },
  },
  faded: { maskImage: fade, WebkitMaskImage: fade },
  expanded: { maxHeight: EXPANDED_HEIGHT, transition: "max-height 0.5s" },
});

/** Shows the beginning of a commentary, or all of it. */
export const CommentaryBodyArea = ({
  children,
  expandable,
  expanded,
  ref,
}: CommentaryBodyAreaProps) => (
  <div
    className={kitStyleSheet.css(
      styles.area,
      expandable && !expanded && styles.faded,
      expanded && styles.expanded,
    )}
  >
    <div ref={ref}>{children}</div>
  </div>
);
