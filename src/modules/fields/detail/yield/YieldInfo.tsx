/*
 * Turns one crop into the text about its yield: the amount per acre, the total, the moisture and
 * the source, with ways to change it for those who may write fields. The crop, its map layer and
 * the collected loads go through getAverageYieldData, which picks a single source. Before that
 * figure is shown, early returns deal in turn with the open form, loads still being read, failed
 * readings and a missing yield. Setting, correcting and removing all go through declareYield,
 * where null takes the declaration away.
 */
import dayjs from "dayjs";
import { type ReactNode, useEffect } from "react";
import { declareYield } from "@/collection/graphql/fieldCrops";
import type { FieldLayerFragment } from "@/collection/graphql/generated";
import { useUnits } from "@/collection/graphql/units";
import { InventoryTransactionsCollection as Loads } from "@/collection/inventory_transactions";
import { FailedDetail } from "@/components/field/detail";
import { InventoryTransaction } from "@/components/load";
import { Button } from "@/components/ro-ru/button";
import { UIColors } from "@/components/ro-ru/colors";
import { Typography } from "@/components/ro-ru/constants";
import { kitStyleSheet } from "@/components/ro-ru/styles/kitStyleSheet";
import {
  useAsyncFn,
  useBoolean,
  useCollectionChanges,
  useEnterpriseFeature,
  usePermissions,
} from "@/hooks";
import { addressOf } from "@/lib/addressOf";
import { writeDecimals } from "@/lib/decimal";
import { EditYieldForm } from "./EditYieldForm";
import { declaredYield, getAverageYieldData, type YieldCrop } from "./getAverageYieldData";
import type { YieldMaps } from "./YieldMap";
import { getGrainUnit, getUnitCopy, isYieldUnit } from "./yieldUnits";

interface YieldInfoProps {
  crop: YieldCrop;
  layer?: FieldLayerFragment;
  maps: YieldMaps;
}

const styles = kitStyleSheet.create({
  amount: { fontSize: Typography.sizes.xxl, fontWeight: Typography.weights.medium },
  note: { color: UIColors.quiet },
});

/**
 * Built once at module level, so the hook gets the same array on every render.
 */
const collections = [Loads];

const formatDecimal = (amount: number) => writeDecimals(amount, 1);

const Action = ({ children, onClick }: { children: ReactNode; onClick: () => void }) => (
  <Button color="primary" link onClick={onClick}>
    {children}
  </Button>
);

/** What a crop has yielded, where that comes from, and the ways to correct it. */
export const YieldInfo = ({ crop, layer, maps }: YieldInfoProps) => {
  useCollectionChanges(collections);
  const hasLoads = useEnterpriseFeature("legacy_storage_and_loads");
  const { canRead, canWrite } = usePermissions();
  // Only a feature value of exactly true counts here. While it is anything else, such as
  // undefined, loads are neither fetched nor waited for.
  const maySeeLoads = canRead("scale_tickets") && hasLoads === true;
  useEffect(() => {
    // Without the loads, the other sources tell.
    if (maySeeLoads) Loads.prime().catch(() => {});
  }, [maySeeLoads]);
  const { findEnumValue } = useUnits();
  const [isEditing, { on: openForm, off: closeForm }] = useBoolean();
  const [isLogging, { on: openLoad, off: closeLoad }] = useBoolean();
  const [, remove] = useAsyncFn(() => declareYield(crop.id, null), [crop.id]);

  const { acreage, commodity } = crop;
  // Loads are asked for in the crop's usual unit, so that their average can stand beside that
  // unit. A commodity with no known unit gets bushels from getGrainUnit.
  const loadsData = Loads.getLoadsData(crop, getGrainUnit(commodity.defaultYieldUnit));
  const summary = getAverageYieldData(crop, layer, loadsData);
  const { avgMoisture, source, uploadDate, yieldAmount } = summary;
  // A declared yield has a unit of its own where the usual one can't be reckoned with.
  const unit = (source === declaredYield && crop.yieldUnit) || commodity.defaultYieldUnit;

  // The hooks all stand above this first early return, so they run in the same order whether or
  // not the form is open.
  if (isEditing) {
    return (
      <EditYieldForm
        crop={crop}
        onClose={closeForm}
        // To this page 0 is no yield. Stored, it would be a lost crop to the farm's books.
        onSave={(declared, change) =>
          declareYield(crop.id, declared.yield ? declared : null, change)
        }
        yieldAmount={yieldAmount}
      />
    );
  }

  const load = { commodity_id: commodity.id, source_id: crop.inventoryNodeId };
  const loadWindow = isLogging && <InventoryTransaction load={load} onClose={closeLoad} />;
  const { css } = kitStyleSheet;
  // The loads would count more than the map. Without them another yield would stand here.
  const areLoadsMissing = maySeeLoads && source !== declaredYield && !Loads.length;
  // While isUnread is undefined the answer is still open, so the map's figure is held back.
  // Otherwise it could show first and then be replaced by the loads.
  if (areLoadsMissing && Loads.isUnread === undefined) return "loading...";
  const areLoadsUnread = areLoadsMissing && Loads.isUnread;
  // Unread loads block even a known map yield, since they would outrank it. A failed map reading
  // matters only when no other source gave an amount.
  if (areLoadsUnread || (!yieldAmount && maps.hasFailed)) {
    // Only what failed is read again. The conditions that are false go into Promise.all as plain
    // values, which count as settled.
    const readAgain = () =>
      Promise.all([maps.hasFailed && maps.readAgain(), areLoadsUnread && Loads.fetch()]);
    return <FailedDetail onRetry={readAgain} subject="The yield" />;
  }
  if (!yieldAmount && !canWrite("fields")) return "No yield for this crop";
  // Zero, null and undefined all end here, so below this point yieldAmount is a number other than
  // 0.
  if (!yieldAmount) {
    return (
      <>
        No yield for this crop
        <br />
        <Button color="primary" href={addressOf.settings("data/yieldData")} link>
          upload yield file
        </Button>
        {hasLoads && (
          <>
            , <Action onClick={openLoad}>log load</Action>,
          </>
        )}{" "}
        or <Action onClick={openForm}>set yield manually</Action>
        {loadWindow}
      </>
    );
  }

  // A stored total goes first. When it is missing or 0, the acres decide: 190 per acre on 10 acres
  // gives 1900. A result of 0 or NaN fails the check below, and the bracket is left out.
  const total = crop.yieldTotal || yieldAmount * acreage;
  return (
    <>
      <div>
        <span className={css(styles.amount)}>{formatDecimal(yieldAmount)}</span>{" "}
        {unit && (findEnumValue("CropYieldUnit", unit)?.display ?? unit)}/ac
        {isYieldUnit(unit) && total > 0 && ` (${formatDecimal(total)} ${getUnitCopy(unit, total)})`}
      </div>
      {avgMoisture ? <div>{formatDecimal(avgMoisture)}% avg moisture</div> : null}
      <div className={css(styles.note)}>
        based on {source}
        {canWrite("fields") && (
          <>
            {" ("}
            {source === declaredYield ? (
              <>
                <Action onClick={openForm}>edit</Action> / <Action onClick={remove}>remove</Action>
              </>
            ) : (
              <Action onClick={openForm}>set manually</Action>
            )}
            )
          </>
        )}
      </div>
      {uploadDate && (
        <p className={css(styles.note)}>uploaded {dayjs(uploadDate).format("MMM D YYYY")}</p>
      )}
    </>
  );
};
