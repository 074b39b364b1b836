/*
 * Sends tractor changes to the server and carries them into the Apollo cache. A save goes through
 * isStored to either the update or the creation, and only the creation gives back the tractor. The
 * object of functions lives at module level, so components get the same reference on each render.
 */
import { marketingClient } from "@/collection/graphql/clients";
import type {
  CreateTractorInput,
  TractorDetailFragment,
  UpdateTractorInput,
} from "@/collection/graphql/generated";
import { appendToCachedList } from "../../appendToCachedList";
import { showAtOnce } from "../../showAtOnce";
import { deleteMachine } from "../lib/deleteMachine";
import { isStored } from "../lib/isStored";
import { createTractor as creation } from "../mutations/createTractor";
import { deleteTractor as deletion } from "../mutations/deleteTractor";
import { updateTractor as change } from "../mutations/updateTractor";

const createTractor = async (input: CreateTractorInput): Promise<TractorDetailFragment> => {
  const { data } = await marketingClient.mutate({
    mutation: creation,
    update: (cache, { data }) => {
      const tractor = data?.createTractor?.tractor;
      // Without a tractor in the answer there is nothing to append, and the list stays as it was.
      if (tractor) appendToCachedList(cache, "getTractors", tractor);
    },
    variables: { input },
  });
  if (!data?.createTractor?.tractor) throw new Error("The server answered without the tractor");
  return data.createTractor.tractor;
};

const updateTractor = async (input: UpdateTractorInput): Promise<void> => {
  // Splitting off the id keeps it out of the values to show; it serves to find the cached tractor.
  const { id, ...values } = input;
  await showAtOnce({ __typename: "Tractor", id }, values, () =>
    marketingClient.mutate({ mutation: change, variables: { input } }),
  );
};

const deleteTractor = (id: number) => deleteMachine("Tractor", id, deletion);

const saveTractor = (input: CreateTractorInput | UpdateTractorInput) =>
  isStored<UpdateTractorInput>(input) ? updateTractor(input) : createTractor(input);

const tractorMutations = { createTractor, deleteTractor, saveTractor, updateTractor };

/** Changes tractors and keeps every screen that shows them current. */
export const useTractorMutations = () => tractorMutations;
