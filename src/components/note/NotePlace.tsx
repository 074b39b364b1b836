import { cx } from "@emotion/css";
import { UIColors } from "@/components/ro-ru/colors";
import { Icon } from "@/components/ro-ru/icon";
import { kitStyleSheet } from "@/components/ro-ru/styles/kitStyleSheet";

interface NotePlaceProps {
  /** The picture of the land around the place. */
  src: string;
  className?: string;
}

const styles = kitStyleSheet.create({
  place: { display: "block", overflow: "hidden", position: "relative" },
  // It fills the box, whose size is not its own.
  land: { height: "100%", inset: 0, objectFit: "cover", position: "absolute", width: "100%" },
  mark: {
    backgroundColor: UIColors.primary,
    border: `2px solid ${UIColors.white}`,
    borderRadius: "50%",
    boxShadow: `0 1px 4px ${UIColors.overlay}`,
    boxSizing: "border-box",
    color: UIColors.white,
    height: "2rem",
    left: "50%",
    padding: "0.3rem",
    position: "absolute",
    top: "50%",
    transform: "translate(-50%, -50%)",
    width: "2rem",
  },
});

/** Where a note was taken: the land from above, and a mark in its middle. */
export const NotePlace = ({ className, src }: NotePlaceProps) => {
  const { css } = kitStyleSheet;
  return (
    <span className={cx(css(styles.place), className)}>
      <img alt="" className={css(styles.land)} loading="lazy" src={src} />
      <span className={css(styles.mark)}>
        <Icon icon="notes" />
      </span>
    </span>
  );
};
