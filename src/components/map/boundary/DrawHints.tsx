/*
 * Turns the number of placed corners into the next instruction, above a picture on screens with
 * room for it. The count comes from the caller, so the text moves on with the drawing. The close
 * mark just calls `onClick`; hiding the card is left to whoever renders it.
 */
import { Spacing, Typography } from "@/components/ro-ru/constants";
import { kitStyleSheet } from "@/components/ro-ru/styles/kitStyleSheet";
import { Card } from "@/components/ui/card";
import { CloseButton } from "./CloseButton";

interface DrawHintsProps {
  /** Placed so far. */
  points: number;
  onClick: () => void;
}

const styles = kitStyleSheet.create({
  hints: { maxWidth: "100%", pointerEvents: "auto", textAlign: "center", width: "20rem" },
  heading: {
    fontSize: Typography.sizes.lg,
    fontWeight: Typography.weights.medium,
    margin: `0 ${Spacing.xlarge}`,
  },
  /** Too small a screen for it. */
  picture: {
    aspectRatio: "100 / 65",
    display: "block",
    marginTop: Spacing.small,
    width: "100%",
    "@media (max-width: 30em), (max-height: 30em)": { display: "none" },
  },
});

/**
 * A polygon needs three corners: 0 asks for the first, 1 and 2 ask for another, and from 3 on the
 * outline can be closed.
 */
const getHint = (points: number) => {
  if (points < 1) return "Click a corner of your field to start drawing";
  if (points < 3) return "Good work! Click to add another point";
  return "Keep it up! Click your original point to finish";
};

/** Tells how to go on with a drawing. */
export const DrawHints = ({ points, onClick }: DrawHintsProps) => {
  const { css } = kitStyleSheet;
  // As a `status` region the heading is read out when its text changes, without taking the focus.
  return (
    <div className={css(styles.hints)}>
      <Card>
        <CloseButton id="field-add-close-hints" onClick={onClick}>
          ×
        </CloseButton>
        <p role="status" className={css(styles.heading)}>
          {getHint(points)}
        </p>
        <img className={css(styles.picture)} src="/images/map/how-to-draw.gif" alt="" />
      </Card>
    </div>
  );
};
