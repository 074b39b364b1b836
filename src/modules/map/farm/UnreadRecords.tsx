/*
 * Shows a notice on the map when the crops or the notes could not be read, with a button for
 * another try. The two readings are joined into one flag and one way to read again, so the notice
 * goes once neither has failed.
 */
import { pickBy, upperFirst } from "lodash-es";
import { useYearFieldCrops } from "@/collection/graphql/fieldCrops";
import { joinReadings } from "@/collection/graphql/useReading";
import { Button } from "@/components/ro-ru/button";
import { UIColors } from "@/components/ro-ru/colors";
import { BorderRadius, Spacing, Typography } from "@/components/ro-ru/constants";
import { kitStyleSheet } from "@/components/ro-ru/styles/kitStyleSheet";
import { useAsyncFn } from "@/hooks";
import { useFarmNotes } from "./useYearNotes";

const styles = kitStyleSheet.create({
  notice: {
    alignItems: "center",
    backgroundColor: UIColors.white,
    borderRadius: BorderRadius.small,
    display: "flex",
    fontSize: Typography.sizes.rg,
    gap: Spacing.small,
    margin: "0 auto",
    padding: Spacing.small,
    pointerEvents: "auto",
    width: "fit-content",
  },
  /** Stands below the other controls. */
  row: { width: "100%" },
});

/** Says what the map lacks, so that nobody takes a field for bare or a year for quiet. */
export const UnreadRecords = () => {
  // The keys become words of the notice: if both fail it says "Crops and notes could not be
  // loaded.", if only the second does, "Notes could not be loaded."
  const records = { crops: useYearFieldCrops(), notes: useFarmNotes() };
  const { hasFailed, readAgain } = joinReadings(records);
  const [{ loading }, retry] = useAsyncFn(readAgain, [readAgain]);
  // Must stay below the hooks, which React needs in the same number and order at each render.
  if (!hasFailed) return null;
  const { css } = kitStyleSheet;
  const missing = Object.keys(pickBy(records, ({ hasFailed }) => hasFailed)).join(" and ");
  return (
    <div className={css(styles.row)}>
      <div role="alert" className={css(styles.notice)}>
        {upperFirst(missing)} could not be loaded.
        <Button color="primary" link loading={loading} onClick={retry}>
          Try again
        </Button>
      </div>
    </div>
  );
};
