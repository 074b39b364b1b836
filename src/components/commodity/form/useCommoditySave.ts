import { marketingClient } from "@/collection/graphql/clients";
import { GET_COMMODITIES, useCommodityMutations } from "@/collection/graphql/commodities";
import type { CommodityFragment } from "@/collection/graphql/generated";
import { useNewRecord } from "@/collection/graphql/useNewRecord";
import { useBusy } from "@/hooks/useBusy";
import { notify } from "@/lib/channel";
import type { CommodityFormValues } from "./CommodityFormValues";
import { CreateCommodityInputSchema } from "./CreateCommodityInputSchema";
import { UpdateCommodityInputSchema } from "./UpdateCommodityInputSchema";

const findByName = async ({ name = "" }: CommodityFormValues) => {
  const options = { query: GET_COMMODITIES, fetchPolicy: "network-only" } as const;
  const { data } = await marketingClient.query(options);
  return data?.commodities.find((commodity) => commodity.name === name.trim());
};

const requireCommodity = (commodity?: CommodityFragment | null): CommodityFragment => {
  if (commodity) return commodity;
  notify("An unexpected error occurred");
  throw new Error("The server answered without the commodity");
};

/** Stores the form's commodity, new or not. */
export const useCommoditySave = () => {
  const { createCommodity, updateCommodity } = useCommodityMutations();
  const [isSaving, run] = useBusy();

  const create = async (values: CommodityFormValues) => {
    const commodity = CreateCommodityInputSchema.cast(values);
    return requireCommodity((await createCommodity({ commodity })).data?.result?.commodity);
  };

  const update = async ({ id }: { id: number }, values: CommodityFormValues) => {
    // The server keeps what it isn't told, so emptied limits travel as null.
    const limits = { gddTbase: null, gddTceil: null };
    const commodity = { ...limits, ...UpdateCommodityInputSchema.cast({ ...values, id }) };
    return requireCommodity((await updateCommodity({ commodity })).data?.result?.commodity);
  };

  const newCommodity = useNewRecord({ create, find: findByName, update });

  /** Gives the stored commodity, or nothing after a failure, of which the user has been told. */
  const save = (values: CommodityFormValues): Promise<CommodityFragment | null> =>
    run(() => {
      const { id } = values;
      return id === undefined ? newCommodity.save(values) : update({ id }, values);
    }).catch(() => null);

  /** The farm may hold a commodity of this name that the form itself has sent. */
  return { isSaving, save, sentName: newCommodity.sent?.name?.trim() };
};
