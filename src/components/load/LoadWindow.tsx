/*
 * Keeps the draft of one load and brings together all that its form needs: people, units, bins,
 * buyers, crops and the user's rights. Edits flow from the form into the draft, and saving hands
 * the draft on together with the lists it was chosen from. While a bin, crop or buyer is being
 * added, the load's own window is hidden and the draft waits here; the new item is then put into
 * it.
 */
import { useQuery } from "@apollo/client/react";
import { uniqBy } from "lodash-es";
import { useState } from "react";
import { marketingClient } from "@/collection/graphql/clients";
import { type NodeCrop, useFieldCrops } from "@/collection/graphql/fieldCrops";
import { getAllPeople } from "@/collection/graphql/people";
import { useUnits } from "@/collection/graphql/units";
import { BinEditor } from "@/components/bin";
import { useCropDialog } from "@/components/crop";
import { useDraftGuard } from "@/components/ro-ru/record-form";
import { useAuth } from "@/context/auth";
import { usePermissions } from "@/hooks";
import { toLocalDay } from "@/lib/toLocalDay";
import type { LoadAttributes } from "@/model/inventory_transaction";
import { BuyerModal } from "./BuyerModal";
import { InventoryTransactionModal } from "./InventoryTransactionModal";
import type { LoadDraft } from "./LoadDraft";
import { type Category, listBins, listBuyers, listCrops } from "./nodeOptions";
import { useLoadChanges } from "./useLoadChanges";

interface LoadWindowProps {
  /** A stored load with its id, or what a new one starts with. */
  load?: Partial<LoadAttributes>;
  /** After the load is stored or deleted, and when the user gives up. */
  onClose: () => void;
}

/**
 * Put before the units that are read, so there is a unit to choose even while those are still
 * missing.
 */
const bushels = { abbr: "bu", display: "bushels" };

/**
 * Names the permission needed to add an item of each category. Adding a buyer goes by the right to
 * write scale tickets, not by one of its own.
 */
const adding = { storage: "storage", crops: "fields", buyers: "scale_tickets" } as const;

/** Logs a load of grain, or changes a stored one. Who may not do so reads it here. */
export const LoadWindow = ({ load = {}, onClose }: LoadWindowProps) => {
  const { currentUser } = useAuth();
  const { canDelete, canWrite } = usePermissions();
  const { data: people } = useQuery(getAllPeople, { client: marketingClient });
  const { data: units } = useUnits();
  const fieldCrops = useFieldCrops();
  const [{ createCrop }, cropDialog] = useCropDialog();
  const { cancel, clearErrors, error, errors, giveUp, isSaving, remove, save } = useLoadChanges(
    load,
    onClose,
  );
  // Only the first render's load counts: a later change of it doesn't overwrite what was typed. A
  // load without a date starts with today, and one without a person with the current user.
  const [draft, setDraft] = useState<LoadDraft>({
    ...load,
    date: load.date ?? toLocalDay(new Date()),
    person_id: load.person_id ?? currentUser?.id,
  });
  useDraftGuard(draft, giveUp);
  // Undefined while nothing is being added. Any category hides the load's window, crops included,
  // though their dialog is drawn by its own hook.
  const [subModal, setSubModal] = useState<Category>();
  /** The list of crops is read again meanwhile. */
  const [newCrops, setNewCrops] = useState<NodeCrop[]>([]);

  // Builds on the current draft, so two changes in a row both count. Messages of the last attempt
  // go, as they may no longer hold.
  const updateData = (changes: LoadDraft) => {
    setDraft((current) => ({ ...current, ...changes }));
    clearErrors();
  };
  const closeSubModal = () => setSubModal(undefined);

  // The dialog may return a crop of another commodity than the draft's, so both are set together;
  // otherwise the new source would be missing from the list.
  const takeCrop = (crop: NodeCrop) => {
    setNewCrops((current) => [...current, crop]);
    updateData({ commodity_id: crop.commodity.id, source_id: crop.inventoryNodeId });
  };
  const addNewItem = (category: Category) => {
    setSubModal(category);
    if (category !== "crops") return;
    const crop = { commodityId: draft.commodity_id };
    createCrop(null, crop, { onClose: closeSubModal, onUpdate: takeCrop });
  };

  // Crops added here are filtered too, since the commodity may have changed since.
  const { commodity_id } = draft;
  const addedCrops = newCrops.filter(({ commodity }) => commodity.id === commodity_id);
  const crops = commodity_id
    ? [...fieldCrops.getCropsForCommodity(commodity_id), ...addedCrops]
    : [];
  // A crop that was added and has since been read stands in the list twice. The first one is kept,
  // which is the one that was read.
  const categorizedOptions = {
    storage: listBins(),
    crops: listCrops(uniqBy(crops, "id")),
    buyers: listBuyers(),
  };

  // Without the right to write there is no save action, which makes the window read-only. Delete
  // needs a stored load as well as the right.
  return (
    <>
      <InventoryTransactionModal
        canAdd={(category) => canWrite(adding[category])}
        categorizedOptions={categorizedOptions}
        cropReading={fieldCrops}
        data={draft}
        error={error}
        errors={errors}
        hideModal={subModal !== undefined}
        isSaving={isSaving}
        onAddNewItem={addNewItem}
        onClose={cancel}
        onDelete={load.id && canDelete("scale_tickets") ? remove : undefined}
        onSave={canWrite("scale_tickets") ? () => save(draft, categorizedOptions) : undefined}
        personList={people?.people ?? (currentUser ? [currentUser] : [])}
        units={[bushels, ...(units?.weightUnits ?? [])]}
        updateData={updateData}
      />
      {subModal === "storage" && (
        <BinEditor
          hidesGroup
          onClose={closeSubModal}
          // Only a buyer pays a price.
          onSaved={(bin) =>
            updateData({ destination_id: bin.get("inventory_node_id"), price: null })
          }
        />
      )}
      {subModal === "buyers" && (
        <BuyerModal
          onClose={closeSubModal}
          onSaved={(buyer) => updateData({ destination_id: buyer.get("inventory_node_id") })}
        />
      )}
      {cropDialog}
    </>
  );
};
