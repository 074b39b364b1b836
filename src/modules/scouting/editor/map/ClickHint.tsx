/*
 * Shows a card with a short instruction and an animated picture of how to set a note's location.
 * It takes no props and keeps no state.
 */
import { Spacing, Typography } from "@/components/ro-ru/constants";
import { kitStyleSheet } from "@/components/ro-ru/styles/kitStyleSheet";
import { Card } from "@/components/ui/card";

/**
 * Hidden by a media query on windows up to 60em wide, so the component needs no check of the
 * screen. The aspect ratio reserves the picture's height before it has loaded.
 */
const styles = kitStyleSheet.create({
  hint: { textAlign: "center", width: "14rem", "@media (max-width: 60em)": { display: "none" } },
  text: { fontWeight: Typography.weights.medium, lineHeight: 1.4, margin: 0 },
  picture: {
    aspectRatio: "100 / 65",
    display: "block",
    marginTop: Spacing.small,
    width: "100%",
  },
});

/** Tells how to set the place, where the screen has room for it. */
export const ClickHint = () => {
  const { css } = kitStyleSheet;
  return (
    <div className={css(styles.hint)}>
      <Card>
        <p className={css(styles.text)}>
          Click to set a location
          <br />
          for your note
        </p>
        <img
          alt="Click to set your note's location"
          className={css(styles.picture)}
          src="/images/map/how-to-add-note.gif"
        />
      </Card>
    </div>
  );
};
