/*
 * Draws one of the two arrows that lie over the ends of the gallery strip. It holds no state: the
 * strip measures its scroll position, passes the result in as `isAtEnd`, and does the scrolling in
 * `onClick`.
 */
import { UIColors } from "@/components/ro-ru/colors";
import { Icon } from "@/components/ro-ru/icon";
import { kitStyleSheet } from "@/components/ro-ru/styles/kitStyleSheet";
import { plainButton } from "../plainButton";

interface ArrowButtonProps {
  side: "left" | "right";
  /** There is nothing more on this side. */
  isAtEnd: boolean;
  onClick: () => void;
}

/**
 * Both the sides and `atEnd` set `background`, so `atEnd` is passed to `css` after the side's
 * style.
 */
const styles = kitStyleSheet.create({
  button: {
    ...plainButton,
    alignItems: "center",
    color: UIColors.white,
    display: "flex",
    height: "100%",
    position: "absolute",
    top: 0,
    width: "7rem",
    "@media (max-width: 40em)": { width: "3rem" },
    "@media print": { display: "none" },
  },
  left: {
    background: "linear-gradient(to right, rgb(23, 24, 28) 30%, transparent)",
    left: 0,
  },
  right: {
    background: "linear-gradient(to left, rgb(23, 24, 28) 30%, transparent)",
    justifyContent: "flex-end",
    right: 0,
  },
  atEnd: { background: "none", opacity: 0.5 },
  icon: { width: "2rem" },
});

/** Turns the gallery by its own width. */
export const ArrowButton = ({ side, isAtEnd, onClick }: ArrowButtonProps) => {
  const { css } = kitStyleSheet;
  // Layers run from the oldest to the newest, so "left" is labelled "Older". `isAtEnd` only dims
  // the button, which still takes clicks.
  const isLeft = side === "left";
  return (
    <button
      id={`layer-gallery-${side}-button`}
      type="button"
      aria-label={isLeft ? "Older" : "Newer"}
      className={css(styles.button, styles[side], isAtEnd && styles.atEnd)}
      onClick={onClick}
    >
      <Icon className={css(styles.icon)} icon={isLeft ? "chevronLeft" : "chevronRight"} />
    </button>
  );
};
