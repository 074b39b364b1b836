/*
 * Draws one commentary as a card whose body opens in one of two ways, both driven by the same
 * flag. With a header toggle the body is mounted only while the card is open. Without it the body
 * is there from the start, cut at a fixed height, and a button below opens the rest. The height is
 * measured on the content inside the cut area, so it is the full height and not the visible part,
 * and it decides on the fade and the button.
 */
import { useState } from "react";
import { ExpansionCell } from "@/components/marketing";
import { Button } from "@/components/ro-ru/button";
import { CropsColorPalette } from "@/components/ro-ru/colors";
import { BorderRadius, Borders, Spacing, Typography } from "@/components/ro-ru/constants";
import { Card } from "@/components/ro-ru/display";
import { kitStyleSheet } from "@/components/ro-ru/styles/kitStyleSheet";
import { CommentaryBodyArea, CommentaryExpansionHeight } from "./CommentaryBodyArea";
import { CommentaryCommodityReport, type ReportDetail } from "./CommentaryCommodityReport";
import { CommentaryMarkdown } from "./CommentaryMarkdown";
import { type CommentaryAsset, CommentaryPicture, isPicture } from "./CommentaryPicture";
import { PodcastPlayer } from "./PodcastPlayer";
import { useContentHeight } from "./useContentHeight";

interface CommentaryCardProps {
  /**
   * Only the pictures among them are drawn here; assets of another type are left out, without a
   * link.
   */
  assets?: readonly CommentaryAsset[];
  /**
   * Without it there is no player, and `audioTitle` goes unused.
   */
  audioSrc?: string;
  audioTitle?: string;
  /** Markdown. */
  body?: string;
  /** As it is shown. */
  date: string;
  /** Opens what is cut. */
  expandButtonText?: string;
  /** Only the header is shown until somebody opens the card. */
  headerToggle?: boolean;
  isNew?: boolean;
  title: string;
  weeklyReportDetails?: readonly { detail: ReportDetail }[];
}

const styles = kitStyleSheet.create({
  header: { display: "flex", flexWrap: "wrap", alignItems: "center", gap: Spacing.small },
  title: {
    flexGrow: 1,
    margin: 0,
    fontSize: Typography.sizes.lg,
    minWidth: 0,
    overflowWrap: "anywhere",
  },
  date: { marginLeft: "auto" },
  newMark: {
    marginRight: Spacing.xsmall,
    padding: `${Spacing.xxxsmall} ${Spacing.xsmall}`,
    backgroundColor: CropsColorPalette["seafoam-green"],
    borderRadius: BorderRadius.medium,
    color: CropsColorPalette["dark-green"],
    fontSize: Typography.sizes.xs,
    fontWeight: Typography.weights.bold,
    verticalAlign: "middle",
  },
  content: {
    display: "flex",
    flexDirection: "column",
    gap: Spacing.regular,
    marginTop: Spacing.regular,
    paddingTop: Spacing.regular,
    borderTop: Borders.regular,
    lineHeight: 1.5,
    overflowWrap: "anywhere",
  },
  more: { paddingTop: Spacing.regular, borderTop: Borders.regular },
});

/** One piece that the partner programme has published. */
export const CommentaryCard = ({
  assets = [],
  audioSrc,
  audioTitle,
  body,
  date,
  expandButtonText,
  headerToggle = false,
  isNew = false,
  title,
  weeklyReportDetails = [],
}: CommentaryCardProps) => {
  const [isExpanded, setExpanded] = useState(false);
  // The height is 0 until the body is first mounted. The ref is a callback, so measuring starts
  // when the body appears, even if that is long after the card's first render.
  const [content, height] = useContentHeight();
  // Must compare with the same constant that limits the area, or the button would appear with
  // nothing to open, or be missing where text is cut. With a limit of 230, content of 230 pixels
  // fits and content of 231 is long.
  const isLong = height > CommentaryExpansionHeight;
  // A card offers one control for this at most, as the button below needs `headerToggle` to be
  // false. Opening by the header also lifts the cut, so such a card goes straight from closed to
  // its expanded height.
  const toggle = () => setExpanded(!isExpanded);
  const { css } = kitStyleSheet;
  return (
    <Card>
      <div className={css(styles.header)}>
        <h3 className={css(styles.title)}>
          {isNew && <span className={css(styles.newMark)}>NEW</span>}
          {title}
        </h3>
        <span className={css(styles.date)}>{date}</span>
        {headerToggle && <ExpansionCell expanded={isExpanded} toggleRow={toggle} />}
      </div>
      {(!headerToggle || isExpanded) && (
        <div className={css(styles.content)}>
          {audioSrc && <PodcastPlayer src={audioSrc} title={audioTitle} />}
          <CommentaryBodyArea ref={content} expandable={isLong} expanded={isExpanded}>
            {assets.filter(isPicture).map((asset) => (
              <CommentaryPicture key={asset.filepickerId} asset={asset} />
            ))}
            {body && <CommentaryMarkdown>{body}</CommentaryMarkdown>}
            {weeklyReportDetails.map(({ detail }, position) => (
              <CommentaryCommodityReport key={position} detail={detail} />
            ))}
          </CommentaryBodyArea>
          {isLong && !headerToggle && (
            <div className={css(styles.more)}>
              <Button color="primary" display="block" link onClick={toggle}>
                {isExpanded ? "View Less" : expandButtonText}
              </Button>
            </div>
          )}
        </div>
      )}
    </Card>
  );
};
