/*
 * Checks a draft of a load, asks before other grain is displaced, and then saves or deletes the
 * record. Both save and remove hand their work to change, which runs one piece at a time, closes
 * the window on success and warns on failure. The record, its saving and the abort controller are
 * created once per mounted window, so they outlive every render.
 */
import { useRef, useState } from "react";
import { BinsCollection } from "@/collection/bins";
import { useCommodities } from "@/collection/graphql/commodities";
import { InventoryTransactionsCollection } from "@/collection/inventory_transactions";
import { useBusy } from "@/hooks/useBusy";
import { useWarning } from "@/hooks/useWarning";
import { describeFailure, runUntilCancelled } from "@/lib/saving";
import { InventoryTransactionModel, type LoadAttributes } from "@/model/inventory_transaction";
import { confirm } from "@/ui/dialogs";
import { type LoadDraft, readDraft } from "./LoadDraft";
import { type CategorizedOptions, categories } from "./nodeOptions";

const findMistake = ({ destination_id, source_id }: LoadDraft) => {
  // Must come first: two missing ids are also equal and would get the other message. Ids 5 and 5
  // are refused as the same, while 5 and none pass with an empty string.
  if (!destination_id && !source_id) return "Either a destinaton or a source is required.";
  return destination_id === source_id ? "Destination and source cannot be the same." : "";
};

/**
 * A rejected dialog counts as a no, so callers can await a plain boolean.
 */
const isSure = (message: string) =>
  confirm({ message, confirm: "Continue" }).then(
    () => true,
    () => false,
  );

/** Saves and deletes the load that a window was opened with. The window closes when that is done. */
export const useLoadChanges = (load: Partial<LoadAttributes>, onClose: () => void) => {
  const { getCommodityById } = useCommodities();
  const [record] = useState(
    () =>
      InventoryTransactionsCollection.get(load.id ?? 0) ??
      new InventoryTransactionModel(load.id ? { id: load.id } : {}),
  );
  const [saving] = useState(() => InventoryTransactionsCollection.openSaving(record));
  // Once aborted it stays aborted, so change keeps quiet about failures that arrive after giveUp.
  const [deletion] = useState(() => new AbortController());
  const [error, setError] = useState("");
  const [errors, setErrors] = useState<Record<string, string>>({});
  const [isSaving, run] = useBusy();
  /** The second click of a double click comes before the buttons are off. */
  const isBusy = useRef(false);
  const { takeBack, warn } = useWarning();

  const change = async (work: () => Promise<unknown>) => {
    if (isBusy.current) return;
    isBusy.current = true;
    takeBack();
    try {
      await run(work);
      onClose();
    } catch (failure) {
      // Object() lets even a thrown null or undefined be destructured.
      const { isGivenUp, isMarked } = Object(failure);
      if (isGivenUp || isMarked || deletion.signal.aborted) return;
      warn(describeFailure(failure, "An error occurred"));
    } finally {
      // Runs after the early return above too, so the buttons work again while the window stays
      // open.
      isBusy.current = false;
    }
  };

  /** Grain of another commodity takes the place of what is in a bin. */
  const findReplaced = (draft: LoadDraft) => {
    const { commodity_id, destination_id, source_id } = draft;
    // A saved load whose commodity changes replaces its own former grain: 500 bu of commodity 1
    // edited to commodity 2 reports those 500 bu, without looking at the bins below.
    if (load.id && destination_id && commodity_id !== load.commodity_id) {
      const amount = `${load.amount} ${load.amount_unit}`;
      return { amount, commodityId: load.commodity_id, direction: "into", node: destination_id };
    }
    const bins = [
      { direction: "into", former: load.destination_id, node: destination_id },
      { direction: "out of", former: load.source_id, node: source_id },
    ];
    for (const { direction, former, node } of bins) {
      // Skips an empty side, a node that is no bin, and a bin that a saved load already used on
      // that side. A new load has no id, so its prefilled nodes are still checked.
      if (!node || (load.id && node === former) || !BinsCollection.findByNode(node)) continue;
      const replaced = InventoryTransactionsCollection.getReplacedGrain(
        draft,
        node,
        (id) => getCommodityById(id)?.bushelSize,
      );
      // The destination is looked at first and the first hit ends the search, so at most one
      // question is asked.
      if (replaced) return { ...replaced, amount: `${replaced.amount} bu`, direction, node };
    }
    return undefined;
  };

  const mayReplace = async (draft: LoadDraft, options: CategorizedOptions) => {
    const replaced = findReplaced(draft);
    if (!replaced) return true;
    const { amount, commodityId, direction, node } = replaced;
    const name = getCommodityById(draft.commodity_id)?.name;
    const former = getCommodityById(commodityId)?.name;
    const place = categories
      .flatMap((category) => options[category] ?? [])
      .find(({ value }) => value === node)?.name;
    return isSure(
      `Moving ${name} ${direction} ${place} will remove the ${amount} of ${former} already there. Are you sure you want to add ${name}?`,
    );
  };

  // The cheap checks come before the question, and nothing is sent until all have passed. An empty
  // mistake also clears the error of the previous attempt.
  const save = async (draft: LoadDraft, options: CategorizedOptions) => {
    const mistake = findMistake(draft);
    setError(mistake);
    if (mistake) return;
    const values = readDraft(draft);
    const refused = record.preValidate(values);
    setErrors(refused);
    if (Object.keys(refused).length || !(await mayReplace(draft, options))) return;
    await change(() => saving.save(values));
  };

  const remove = async () => {
    if (!(await isSure("Are you sure you want to delete this transaction"))) return;
    const discard = () => InventoryTransactionsCollection.discard(record);
    await change(() => runUntilCancelled(deletion.signal, discard));
  };

  const clearErrors = () => {
    setError("");
    setErrors({});
  };
  const giveUp = () => {
    deletion.abort();
    saving.giveUp();
  };
  // Giving up comes before closing; giveUp alone leaves the window open.
  const cancel = () => {
    giveUp();
    onClose();
  };
  return { cancel, clearErrors, error, errors, giveUp, isSaving, remove, save };
};
