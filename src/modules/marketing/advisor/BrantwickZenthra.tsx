/*
 * Builds the marketing advisor's page from two queries, one for the commentaries and one for the
 * podcast entry. Commentaries that carry a commodity are thinned to one per commodity and drawn as
 * closed cards; the others follow the podcast in the second section. Waiting for the commentaries
 * holds back the whole page, whereas their failure only adds a notice with a retry above the
 * headings. A podcast that is late or fails just leaves its card out.
 */
import dayjs from "dayjs";
import { useEffect } from "react";
import {
  getAdvisorCommentaries,
  getRssEntry,
  useZuvuAdvisorConfig,
} from "@/collection/graphql/advisor";
import { toReading } from "@/collection/graphql/useReading";
import { AdvisorSponsorImage } from "@/components/marketing";
import { UIColors } from "@/components/ro-ru/colors";
import { Mixins, Spacing, Typography } from "@/components/ro-ru/constants";
import { LoadingFailure, LoadingWrapper } from "@/components/ro-ru/feedback";
import { kitStyleSheet } from "@/components/ro-ru/styles/kitStyleSheet";
import { narrow } from "@/components/ro-ru/styles/mediaQueries";
import { useAdvisorQuery } from "@/hooks";
import { AppInstance as App } from "@/layout/display";
import { AdvisorDisclaimer } from "./AdvisorDisclaimer";
import { CommentaryCard } from "./commentary/CommentaryCard";
import {
  filterAdditionalActiveRecommendations,
  getCommentaryTitle,
  isRecent,
} from "./recommendations";

const styles = kitStyleSheet.create({
  sponsor: {
    display: "flex",
    alignItems: "center",
    gap: 5,
    margin: 0,
    [narrow]: { flexDirection: "column", alignItems: "flex-start" },
  },
  heading: { margin: `${Spacing.xlarge} 0` },
  cards: { display: "flex", flexDirection: "column", gap: Spacing.regular },
  disclaimer: {
    margin: `${Spacing.xxlarge} 0`,
    color: UIColors.quiet,
    fontSize: Mixins.toRem(13),
    fontStyle: "italic",
    fontWeight: Typography.weights.light,
    lineHeight: 1.4,
  },
});

/**
 * A missing day must give an empty string here, because dayjs(undefined) stands for the present
 * moment and would print today's date. "2024-03-05" becomes "March 5, 2024".
 */
const formatDay = (day?: string | null) => (day ? dayjs(day).format("MMMM D, YYYY") : "");

/** What the partner programme advises the farm to sell, and what it says of the markets. */
export const BrantwickZenthra = () => {
  const { disallowedCommentaryTypes, nav } = useZuvuAdvisorConfig().data;
  const title = nav?.tabTitle ?? "Marketing";
  useEffect(() => App.setTitle(title), [title]);

  // Without a configured list the podcast is allowed: the optional call gives undefined, and its
  // negation is true. Only a list that names "RSSEntry" skips the query.
  const hasPodcast = !disallowedCommentaryTypes?.includes("RSSEntry");
  const podcast = useAdvisorQuery(getRssEntry, { skip: !hasPodcast }).data?.rssEntry;
  const { data, hasFailed, isLoading, readAgain } = toReading(
    useAdvisorQuery(getAdvisorCommentaries),
  );
  // Without data the list is empty, so after a first load that failed both headings still stand,
  // with no commentaries below them.
  const commentaries = data?.commentary ?? [];
  // Of several recommendations for one commodity the first in the list is kept, so the order in
  // which the query answers decides which one is shown.
  const recommendations = filterAdditionalActiveRecommendations(
    commentaries.filter((one) => "commodity" in one),
  );
  // The exact complement of the filter above: a commentary belongs to one section and never to
  // both.
  const others = commentaries.filter((one) => !("commodity" in one));
  const { css } = kitStyleSheet;

  // Stands below the hooks, since React needs them called in the same order on each render. The
  // title is therefore set while the commentaries still load.
  if (isLoading) return <LoadingWrapper />;
  return (
    <>
      <h4 className={css(styles.sponsor)}>
        Your Graindel Zuvu subscription is sponsored by <AdvisorSponsorImage />
      </h4>
      {hasFailed && (
        <LoadingFailure onRetry={readAgain} title="The commentary could not be loaded" />
      )}
      <h2 className={css(styles.heading)}>Active Cash Recommendations</h2>
      <div className={css(styles.cards)}>
        {recommendations.map((one) => (
          <CommentaryCard
            key={one.id}
            body={one.content}
            date={formatDay(one.publishDate)}
            headerToggle
            isNew={isRecent(one.publishDate)}
            title={getCommentaryTitle(one)}
          />
        ))}
      </div>
      <h2 className={css(styles.heading)}>Market Commentary</h2>
      <div className={css(styles.cards)}>
        {podcast && (
          <CommentaryCard
            audioSrc={podcast.links[0]?.href}
            audioTitle={podcast.title}
            body={podcast.summary}
            date={formatDay(podcast.published)}
            expandButtonText="View All Show Notes"
            title="Market Update"
          />
        )}
        {others.map((one) => (
          <CommentaryCard
            key={`${one.__typename} ${one.id}`}
            assets={"assets" in one ? one.assets : undefined}
            body={one.content}
            date={formatDay(one.publishDate)}
            expandButtonText="View Full Report"
            title={getCommentaryTitle(one)}
            weeklyReportDetails={"details" in one ? one.details : undefined}
          />
        ))}
      </div>
      <AdvisorDisclaimer className={css(styles.disclaimer)} />
    </>
  );
};
