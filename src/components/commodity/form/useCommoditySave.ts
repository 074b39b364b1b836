/*
 * Sends the form's values through the shared saving hook and remembers what the server refused. A
 * save casts the values with the create or update schema, depending on whether they have an id. A
 * refusal is kept together with the values that were sent, so that it can be matched to a field
 * later.
 */
import { useState } from "react";
import { commodityRequests } from "@/collection/graphql/commodities";
import type { CommodityFragment } from "@/collection/graphql/generated";
import { useBusy } from "@/hooks/useBusy";
import { useSaving } from "@/hooks/useSaving";
import { readFieldFaults } from "@/lib/ajax";
import { NotSavedError } from "@/lib/saving";
import type { CommodityField, CommodityFormValues } from "./CommodityFormValues";
import { CreateCommodityInputSchema } from "./CreateCommodityInputSchema";
import { UpdateCommodityInputSchema } from "./UpdateCommodityInputSchema";

const toInput = (values: CommodityFormValues) =>
  values.id === undefined
    ? CreateCommodityInputSchema.cast(values)
    : UpdateCommodityInputSchema.cast(values);

const toValues = (commodity?: CommodityFragment): CommodityFormValues => commodity ?? {};

/** Stores the form's commodity, new or not. */
export const useCommoditySave = (commodity?: CommodityFragment) => {
  const saving = useSaving({ record: commodity, requests: commodityRequests, toValues });
  const [isSaving, run] = useBusy();
  const [refused, setRefused] = useState<{
    reasons: Record<string, string>;
    values: CommodityFormValues;
  }>();

  /** Gives the stored commodity, or nothing after a failure, of which the user has been told. */
  const save = async (values: CommodityFormValues): Promise<CommodityFragment | null> => {
    try {
      return await run(() => saving.save(values, toInput));
    } catch (error) {
      // Only a failed save becomes a null result; anything else is thrown on to the caller.
      if (!(error instanceof NotSavedError)) throw error;
      setRefused({ reasons: readFieldFaults(error.cause), values });
      return null;
    }
  };

  /** Why the server has refused the value, if it has. */
  const getRefusal = (field: CommodityField, value: unknown) => {
    // A refusal holds only while the field still has the value that was sent. If "CRN" was refused
    // as abbreviation, typing "CR" hides the reason and typing "CRN" again brings it back. Amounts
    // compare strictly, so the number 5 and the text "5" differ.
    const reason = refused?.values[field] === value ? refused?.reasons[field] : undefined;
    return reason === "invalid" ? "Please correct this field" : reason;
  };
  return { getRefusal, giveUp: saving.giveUp, isSaving, save };
};
