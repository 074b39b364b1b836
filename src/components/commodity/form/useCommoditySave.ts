import { useState } from "react";
import { isUnanswered, marketingClient } from "@/collection/graphql/clients";
import { GET_COMMODITIES, useCommodityMutations } from "@/collection/graphql/commodities";
import type { CommodityFragment } from "@/collection/graphql/generated";
import { useBusy } from "@/hooks/useBusy";
import { notify } from "@/lib/channel";
import type { CommodityFormValues } from "./CommodityFormValues";
import { CreateCommodityInputSchema } from "./CreateCommodityInputSchema";
import { UpdateCommodityInputSchema } from "./UpdateCommodityInputSchema";

const readCommodities = async () => {
  const options = { query: GET_COMMODITIES, fetchPolicy: "network-only" } as const;
  const { data } = await marketingClient.query(options);
  return data?.commodities ?? [];
};

/**
 * Stores the form's commodity. When the answer to a new one is lost, the farm may hold it: then the next
 * try changes that one, and its name doesn't count as taken.
 */
export const useCommoditySave = () => {
  const { createCommodity, updateCommodity } = useCommodityMutations();
  const [isSaving, run] = useBusy();
  const [unansweredName, setUnansweredName] = useState<string>();

  const findStoredId = async () => {
    const commodities = await readCommodities().catch(() => []);
    return commodities.find(({ name }) => name === unansweredName)?.id;
  };

  const send = async (values: CommodityFormValues) => {
    const id = values.id ?? (unansweredName && (await findStoredId()));
    if (!id) return createCommodity({ commodity: CreateCommodityInputSchema.cast(values) });
    const commodity = UpdateCommodityInputSchema.cast({ ...values, id });
    // The server keeps what it isn't told, so emptied limits travel as null.
    return updateCommodity({ commodity: { gddTbase: null, gddTceil: null, ...commodity } });
  };

  const save = (values: CommodityFormValues): Promise<CommodityFragment | null> =>
    run(async () => {
      try {
        const { data } = await send(values);
        if (!data?.result?.commodity) notify("An unexpected error occurred");
        return data?.result?.commodity ?? null;
      } catch (error) {
        if (isUnanswered(error) && !values.id) {
          setUnansweredName(values.name?.trim());
          // Whoever closes the form now finds the commodity in the list, if it is there.
          await readCommodities().catch(() => {});
        }
        return null;
      }
    });

  return { isSaving, save, unansweredName };
};
