/*
 * Draws what a weekly report holds on one commodity: its name, then its pictures, then a button
 * for each document that opens in a new tab. An asset that is no picture counts as a document.
 */
import { Button } from "@/components/ro-ru/button";
import { Spacing } from "@/components/ro-ru/constants";
import { kitStyleSheet } from "@/components/ro-ru/styles/kitStyleSheet";
import { isSafeAddress } from "@/lib/isSafeAddress";
import { type CommentaryAsset, CommentaryPicture, isPicture } from "./CommentaryPicture";

export interface ReportDetail {
  assets: readonly CommentaryAsset[];
  /**
   * Where it is absent the heading stays empty, and the documents carry the general market label
   * instead of a recap's.
   */
  commodity?: { name: string };
}

const styles = kitStyleSheet.create({
  report: {
    display: "flex",
    flexDirection: "column",
    alignItems: "flex-start",
    gap: Spacing.small,
  },
  heading: { margin: `${Spacing.regular} 0 0` },
});

/** What a weekly report has on one crop, or on all else. */
export const CommentaryCommodityReport = ({ detail }: { detail: ReportDetail }) => {
  const { assets, commodity } = detail;
  // Pictures are drawn from their stored handle, so a missing or refused `url` leaves out
  // documents alone.
  const documents = assets.filter(
    (asset) => !isPicture(asset) && asset.url && isSafeAddress(asset.url),
  );
  return (
    <div className={kitStyleSheet.css(styles.report)}>
      <h4 className={kitStyleSheet.css(styles.heading)}>{commodity?.name}</h4>
      {assets.filter(isPicture).map((asset) => (
        <CommentaryPicture key={asset.filepickerId} asset={asset} />
      ))}
      {documents.map(({ url }) => (
        <Button key={url} href={url ?? ""} rel="noopener noreferrer" target="_blank">
          {commodity ? `${commodity.name} Recap` : "Fertilizer & Energy Market"}
        </Button>
      ))}
    </div>
  );
};
