import { upperFirst } from "lodash-es";
import { marketingClient } from "@/collection/graphql/clients";
import { GET_FIELD_CROPS } from "@/collection/graphql/fieldCrops";
import { getAllNotes } from "@/collection/graphql/notes";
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
  /** Below the other controls. */
  row: { width: "100%" },
});

const readAgain = async () => {
  await marketingClient.refetchQueries({ include: [GET_FIELD_CROPS, getAllNotes] });
};

/** Says what the map lacks, so that nobody takes a field for bare or a year for quiet. */
export const UnreadRecords = ({ hasNoCrops }: { hasNoCrops: boolean }) => {
  const hasNoNotes = Boolean(useFarmNotes().error);
  const [{ loading }, retry] = useAsyncFn(readAgain);
  if (!hasNoCrops && !hasNoNotes) return null;
  const { css } = kitStyleSheet;
  const missing = [hasNoCrops && "crops", hasNoNotes && "notes"].filter(Boolean).join(" and ");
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
