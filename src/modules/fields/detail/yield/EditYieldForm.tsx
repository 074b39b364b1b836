/*
 * Lets the user declare a crop's yield as an amount, a unit and a rate. The fields start from what
 * is stored for the crop and are kept as state here until they are saved. Saving hands them to
 * onSave together with the change from useChange, and closes the form once that is done.
 * Cancelling gives up the change and closes at once.
 */
import { useState } from "react";
import type { CropYieldRate, CropYieldUnit } from "@/collection/graphql/generated";
import { useUnits } from "@/collection/graphql/units";
import { Button, CancelButton } from "@/components/ro-ru/button";
import { Select } from "@/components/ro-ru/choice";
import { Spacing } from "@/components/ro-ru/constants";
import { Form } from "@/components/ro-ru/form";
import { NumericInput } from "@/components/ro-ru/input";
import { kitStyleSheet } from "@/components/ro-ru/styles/kitStyleSheet";
import { phone } from "@/components/ro-ru/styles/mediaQueries";
import { useAsyncFn } from "@/hooks";
import { useChange } from "@/hooks/useChange";
import { writeDecimals } from "@/lib/decimal";
import type { Change } from "@/lib/saving";
import type { YieldCrop } from "./getAverageYieldData";
import { isYieldUnit } from "./yieldUnits";

interface DeclaredYield {
  yield: number;
  yieldRate: CropYieldRate;
  yieldUnit: CropYieldUnit;
}

interface EditYieldFormProps {
  crop: YieldCrop;
  onClose: () => void;
  /**
   * The form closes only after this promise is fulfilled. If it is rejected, onClose is not
   * reached, and the form stays open with what was typed.
   */
  onSave: (declared: DeclaredYield, change: Change) => Promise<unknown>;
  /** Per acre, as shown so far. */
  yieldAmount?: number | null;
}

const { form } = kitStyleSheet.create({
  form: {
    alignItems: "center",
    display: "flex",
    flexWrap: "wrap",
    gap: Spacing.xsmall,
    // Beside the map a phone has room for one in a line.
    [phone]: {
      alignItems: "stretch",
      flexDirection: "column",
      "&& > *, && select": { width: "100%" },
    },
  },
});

/** Declares what a crop has yielded. */
export const EditYieldForm = ({ crop, onClose, onSave, yieldAmount }: EditYieldFormProps) => {
  const { findEnumByName } = useUnits();
  // A stored amount of 0 is passed over like a missing one, and the amount shown so far takes its
  // place.
  const formerAmount = crop.yieldStoredAmount || yieldAmount || 0;
  // Only what was typed is rounded: a new unit alone must not change the amount.
  const [typed, setTyped] = useState<string>();
  // The amount shown so far is per acre, so this is the rate that fits it when the crop has none
  // stored.
  const [rate, setRate] = useState<CropYieldRate>(crop.yieldStoredRate ?? "PER_ACRE");
  const { bushelSize, defaultYieldUnit } = crop.commodity;
  // Bushels need the commodity's bushelSize; a size of 0 counts as none. The first unit and the
  // list of units both go by this rule, so the form does not start with a unit that the list
  // leaves out.
  const isOffered = (unit: string) => unit !== "BUSHEL" || Boolean(bushelSize);
  // Runs on the first render only. The stored unit goes before the commodity's usual one, and
  // whichever is found must be known and offered: a stored "BUSHEL" without a bushelSize starts as
  // "POUND".
  const [unit, setUnit] = useState<CropYieldUnit>(() => {
    const usual = crop.yieldStoredUnit ?? defaultYieldUnit;
    if (isYieldUnit(usual) && isOffered(usual)) return usual;
    return bushelSize ? "BUSHEL" : "POUND";
  });
  const amount = typed === undefined ? formerAmount : Number(typed);
  // An emptied field needs its own check, as Number("") is 0 and would be saved as a yield of
  // nothing. Before anything is typed the former amount counts as complete, so a new unit or rate
  // can be saved alone.
  const isComplete = typed?.trim() !== "" && Number.isFinite(amount);

  const { change, giveUp } = useChange();
  const [{ loading }, save] = useAsyncFn(async () => {
    await onSave({ yield: amount, yieldRate: rate, yieldUnit: unit }, change);
    onClose();
  }, [amount, change, onClose, onSave, rate, unit]);
  const cancel = () => {
    giveUp();
    onClose();
  };
  const submit = () => {
    // Holds the same conditions as the button, so that no other way of submitting the form saves
    // half an entry or saves twice.
    if (isComplete && !loading) save();
  };

  // The list is empty as long as the enum can't be found.
  const units = (findEnumByName("CropYieldUnit") ?? [])
    .filter(({ data }) => isOffered(data))
    .map(({ data, display }) => ({ label: display, value: data }));
  // A rate is read after the unit, so "acre" becomes "/ acre", while "total" stands by itself.
  const rates = (findEnumByName("CropYieldRate") ?? []).map(({ data, display }) => ({
    label: display === "total" ? display : `/ ${display}`,
    value: data,
  }));
  return (
    <Form className={kitStyleSheet.css(form)} onSubmit={submit}>
      <NumericInput
        aria-label="Yield"
        autoSelect
        disabled={loading}
        min={0}
        onChange={({ target }) => setTyped(target.value)}
        style={{ width: "6rem" }}
        value={typed ?? writeDecimals(formerAmount, 1)}
      />
      <Select
        aria-label="Unit"
        disabled={loading}
        onChange={({ target }) => isYieldUnit(target.value) && setUnit(target.value)}
        options={units}
        value={unit}
      />
      <Select
        aria-label="Rate"
        disabled={loading}
        onChange={({ target }) => setRate(target.value === "TOTAL" ? "TOTAL" : "PER_ACRE")}
        options={rates}
        value={rate}
      />
      <Button color="primary" disabled={!isComplete || loading} loading={loading} type="submit">
        Save
      </Button>
      <CancelButton onClick={cancel} />
    </Form>
  );
};
