/*
 * Draws a warning that names the crops already stored and, while some are left, those the next try
 * sends. Both lists go through one helper, so a crop reads the same in either. With no crop left,
 * the second paragraph is dropped.
 */
import { Spacing } from "@/components/ro-ru/constants";
import { kitStyleSheet } from "@/components/ro-ru/styles/kitStyleSheet";
import { WarningBanner } from "@/components/warning-banner";
import { describeCrop } from "../describeCrop";
import type { ActivityBulkAttributes, ActivityCrop } from "./ActivityFormData";

interface StoredNoticeProps {
  /** What the next try sends. */
  remaining: readonly ActivityBulkAttributes[];
  /** Crops that have their activity. */
  stored: readonly ActivityCrop[];
}

const { notice } = kitStyleSheet.create({
  notice: { marginBottom: Spacing.regular, textAlign: "left" },
});

/**
 * An empty list gives empty text, which is why the callers check the length first.
 */
const list = (crops: readonly ActivityCrop[]) => crops.map(describeCrop).join(", ");

/** Says which activities are stored when some are not, or may not be. */
export const StoredNotice = ({ remaining, stored }: StoredNoticeProps) => {
  // A first try that stored no crop shows nothing here, even when remaining has entries.
  if (!stored.length) return null;
  return (
    <div className={kitStyleSheet.css(notice)} role="alert">
      <WarningBanner
        message={
          <>
            <p>Stored: {list(stored)}.</p>
            {remaining.length > 0 && (
              <p>
                Not confirmed yet: {list(remaining.map(({ crop }) => crop))}. Try again to send only
                these.
              </p>
            )}
          </>
        }
      />
    </div>
  );
};
