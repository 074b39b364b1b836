/*
 * Lists the loads taken from a field's crops, for one year or for all, and opens the window that
 * logs a new one. Crops come from a query, loads from the shared InventoryTransactionsCollection,
 * and findLoads joins them by comparing a load's source_id with a crop's inventoryNodeId. Loads
 * holds the draft for the window. The lists below it only call onLog with the crop to start from,
 * and setting the draft opens the window.
 */
import { orderBy } from "lodash-es";
import { useState } from "react";
import { useCommodities } from "@/collection/graphql/commodities";
import { type NodeCrop, useFieldCrops } from "@/collection/graphql/fieldCrops";
import { InventoryTransactionsCollection } from "@/collection/inventory_transactions";
import { BlankDetail, FailedDetail, ListWrapper } from "@/components/field/detail";
import { InventoryTransaction, LoadRow, StorageRecords } from "@/components/load";
import { Button } from "@/components/ro-ru/button";
import { Spacing, Typography } from "@/components/ro-ru/constants";
import { kitStyleSheet } from "@/components/ro-ru/styles/kitStyleSheet";

interface LoadsProps {
  fieldId: number;
  /** Without a year, the crops of all years are listed with their loads. */
  year?: number;
}

interface LoadListProps {
  crops: readonly NodeCrop[];
  /** Opens the window for a load from this crop. */
  onLog: (crop?: NodeCrop) => void;
}

const styles = kitStyleSheet.create({
  blank: { textAlign: "center", "> :last-child": { marginTop: Spacing.regular } },
  crop: { marginBottom: Spacing.large },
  heading: { fontSize: Typography.sizes.lg, margin: `0 0 ${Spacing.small}` },
});

/** The newest first, as they are kept. */
const findLoads = (crops: readonly NodeCrop[]) => {
  // A set, so that each load needs one lookup however many crops there are, and crops sharing a
  // node do not list a load twice.
  const nodes = new Set(crops.map(({ inventoryNodeId }) => inventoryNodeId));
  return InventoryTransactionsCollection.models.filter((load) => {
    const source = load.get("source_id");
    // The type check goes first, so a load with no source_id, or one that is not a number, is left
    // out. It also narrows the type for the lookup.
    return typeof source === "number" && nodes.has(source);
  });
};

const LogButton = ({ onClick }: { onClick: () => void }) => (
  <Button color="primary" hollow onClick={onClick}>
    Log new load
  </Button>
);

/** The loads of one year. */
const YearLoads = ({ crops, onLog }: LoadListProps) => {
  // With several crops in the year, the first one is suggested. With none, crops[0] is undefined
  // and the window opens without a crop.
  const log = () => onLog(crops[0]);
  const loads = findLoads(crops);
  if (!loads.length) {
    return (
      <div className={kitStyleSheet.css(styles.blank)}>
        <BlankDetail onClick={log}>No loads this year</BlankDetail>
        <LogButton onClick={log} />
      </div>
    );
  }
  return (
    <ListWrapper buttonAction={log} buttonLabel="Log new load" list={loads}>
      {({ displayed }) => displayed.map((load) => <LoadRow key={load.id} model={load} />)}
    </ListWrapper>
  );
};

const CropLoads = ({ crop, onLog }: { crop: NodeCrop; onLog: LoadListProps["onLog"] }) => {
  const { css } = kitStyleSheet;
  // A list of one crop lets the same join serve a single section.
  const loads = findLoads([crop]);
  return (
    <section className={css(styles.crop)}>
      <h3 className={css(styles.heading)}>
        {crop.commodity.name} {crop.cropYear}
      </h3>
      {loads.map((load) => (
        <LoadRow key={load.id} model={load} />
      ))}
      {!loads.length && <BlankDetail onClick={() => onLog(crop)}>No loads</BlankDetail>}
    </section>
  );
};

const AllLoads = ({ crops, onLog }: LoadListProps) => {
  // Here the crops span several years, so the general button suggests the first one of the current
  // calendar year, or none when that year has no crop.
  const thisYear = new Date().getFullYear();
  return (
    <>
      {crops.map((crop) => (
        <CropLoads key={crop.id} crop={crop} onLog={onLog} />
      ))}
      <LogButton onClick={() => onLog(crops.find(({ cropYear }) => cropYear === thisYear))} />
    </>
  );
};

/** The grain that has left a field. */
export const Loads = ({ fieldId, year }: LoadsProps) => {
  const commodities = useCommodities();
  const fieldCrops = useFieldCrops({ fieldId });
  // Undefined means that the window is closed. An empty object is truthy, so it opens the window
  // with nothing filled in.
  const [draft, setDraft] = useState<{ commodity_id?: number; source_id?: number }>();
  // Latest year first, and by commodity name within a year: corn 2024, soybeans 2024, corn 2023.
  // This order also decides which crop the buttons suggest.
  const crops = orderBy(
    fieldCrops.getCropsForField(fieldId),
    ["cropYear", ({ commodity }) => commodity.name],
    ["desc", "asc"],
  );
  const log = (crop?: NodeCrop) =>
    setDraft(crop ? { commodity_id: crop.commodity.id, source_id: crop.inventoryNodeId } : {});
  // The window stands beside StorageRecords, not inside it, so it depends on the draft alone and
  // not on which list is drawn.
  return (
    <>
      <StorageRecords
        drawFailure={(readAgain) => <FailedDetail onRetry={readAgain} subject="The loads" />}
        needs={[commodities, fieldCrops]}
      >
        {year ? (
          <YearLoads crops={crops.filter(({ cropYear }) => cropYear === year)} onLog={log} />
        ) : (
          <AllLoads crops={crops} onLog={log} />
        )}
      </StorageRecords>
      {draft && <InventoryTransaction load={draft} onClose={() => setDraft(undefined)} />}
    </>
  );
};
