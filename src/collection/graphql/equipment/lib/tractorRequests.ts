/*
 * Connects the form of a tractor to the server and offers the same operations by a hook. Creations
 * append the answered tractor to the cached list, updates show their values through showAtOnce,
 * and deletions go through deleteMachine, which clears the tractor's cached maintenance records
 * too. Creations and updates take an optional change, which describeChange turns into request
 * context.
 */
import { marketingClient } from "@/collection/graphql/clients";
import type {
  CreateTractorInput,
  TractorDetailFragment,
  UpdateTractorInput,
} from "@/collection/graphql/generated";
import type { Change, RecordRequests } from "@/lib/saving";
import { appendToCachedList } from "../../appendToCachedList";
import { describeChange } from "../../describeChange";
import { readCurrent } from "../../readCurrent";
import { showAtOnce } from "../../showAtOnce";
import { createTractor as creation } from "../mutations/createTractor";
import { deleteTractor as deletion } from "../mutations/deleteTractor";
import { updateTractor as update } from "../mutations/updateTractor";
import { getTractorById } from "../queries/getTractorById";
import { deleteMachine } from "./deleteMachine";
import { isStored } from "./isStored";

const createTractor = async (
  input: CreateTractorInput,
  change?: Change,
): Promise<TractorDetailFragment> => {
  const { data } = await marketingClient.mutate({
    context: describeChange(change),
    mutation: creation,
    update: (cache, { data }) => {
      const tractor = data?.createTractor?.tractor;
      // The mutation selects the same TractorDetail as the list query, so the new entry has the
      // fields that the list asks for.
      if (tractor) appendToCachedList(cache, "getTractors", tractor);
    },
    variables: { input },
  });
  // Callers are promised a tractor, so an answer without one rejects instead of giving undefined.
  if (!data?.createTractor?.tractor) throw new Error("The server answered without the tractor");
  return data.createTractor.tractor;
};

const updateTractor = async (input: UpdateTractorInput, change?: Change) => {
  // The id stays out of the values to show, but the mutation sends it within the input.
  const { id, ...values } = input;
  const { data } = await showAtOnce({ __typename: "Tractor", id }, values, () =>
    marketingClient.mutate({
      context: describeChange(change),
      mutation: update,
      variables: { input },
    }),
  );
  // Gives undefined when the answer holds no tractor; nothing is thrown here.
  return data?.updateTractor?.tractor;
};

export const deleteTractor = (id: number) => deleteMachine("Tractor", id, deletion);

/**
 * isStored asks for a truthy id: 12 leads to an update, while 0 or no id leads to a creation.
 */
const saveTractor = (input: CreateTractorInput | UpdateTractorInput) =>
  isStored<UpdateTractorInput>(input) ? updateTractor(input) : createTractor(input);

/** Serves the form of a tractor. */
export const tractorRequests: RecordRequests<CreateTractorInput, TractorDetailFragment> = {
  type: "Tractor",
  create: createTractor,
  read: async (id) => (await readCurrent(getTractorById, { id })).tractor,
  // Spread first, the form's values can't replace the id that was asked for.
  update: (id, tractor, change) => updateTractor({ ...tractor, id }, change),
};

const tractorMutations = { createTractor, deleteTractor, saveTractor, updateTractor };

/** The same functions by a hook. New code imports them. */
export const useTractorMutations = () => tractorMutations;
