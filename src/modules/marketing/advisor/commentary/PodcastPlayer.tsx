/*
 * Draws a heading, a cover picture and the browser's own audio controls for one episode.
 * Preloading is off, which asks the browser not to fetch the sound before somebody plays it.
 */
import { BorderRadius, Borders, Spacing } from "@/components/ro-ru/constants";
import { kitStyleSheet } from "@/components/ro-ru/styles/kitStyleSheet";
import { isSafeAddress } from "@/lib/isSafeAddress";

interface PodcastPlayerProps {
  src: string;
  /**
   * Stands as plain text above the controls; without it they stand alone.
   */
  title?: string;
}

const styles = kitStyleSheet.create({
  heading: { margin: `0 0 ${Spacing.small}` },
  box: {
    display: "flex",
    flexWrap: "wrap",
    alignItems: "center",
    gap: Spacing.regular,
    padding: Spacing.small,
    border: Borders.regular,
    borderRadius: BorderRadius.large,
  },
  player: { display: "flex", flexDirection: "column", gap: Spacing.xsmall, minWidth: 0 },
  audio: { maxWidth: "100%" },
});

/** The day's episode of the programme's podcast. */
export const PodcastPlayer = ({ src, title }: PodcastPlayerProps) => {
  const { css } = kitStyleSheet;
  // An address that is refused takes the heading and the picture away too, so no box is left
  // without something to play.
  if (!isSafeAddress(src)) return null;
  return (
    <div>
      <h4 className={css(styles.heading)}>Tune into today's market update!</h4>
      <div className={css(styles.box)}>
        <img alt="" height={80} src="/images/marketing/brantwick-zenthra-podcast.jpg" />
        <div className={css(styles.player)}>
          {title}
          {/* biome-ignore lint/a11y/useMediaCaption: the programme has none; its notes stand below */}
          <audio className={css(styles.audio)} controls preload="none">
            <source src={src} type="audio/mpeg" />
            Your browser does not support the audio element.
          </audio>
        </div>
      </div>
    </div>
  );
};
