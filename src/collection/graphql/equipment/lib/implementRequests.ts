/*
 * Connects the form of an implement to the server and offers the same operations by a hook. A
 * creation adds the implement to the cached list, an update shows its values through showAtOnce,
 * and a deletion goes through deleteMachine, which also forgets the machine's maintenance records.
 * The optional change travels in the request context by way of describeChange.
 */
import { isNull, omitBy } from "lodash-es";
import { marketingClient } from "@/collection/graphql/clients";
import type {
  CreateImplementInput,
  ImplementDetailFragment,
  UpdateImplementInput,
} from "@/collection/graphql/generated";
import type { Change, RecordRequests } from "@/lib/saving";
import { appendToCachedList } from "../../appendToCachedList";
import { describeChange } from "../../describeChange";
import { readCurrent } from "../../readCurrent";
import { showAtOnce } from "../../showAtOnce";
import { createImplement as creation } from "../mutations/createImplement";
import { deleteImplement as deletion } from "../mutations/deleteImplement";
import { updateImplement as update } from "../mutations/updateImplement";
import { getImplementById } from "../queries/getImplementById";
import { deleteMachine } from "./deleteMachine";
import { isStored } from "./isStored";

const createImplement = async (
  input: CreateImplementInput,
  change?: Change,
): Promise<ImplementDetailFragment> => {
  const { data } = await marketingClient.mutate({
    context: describeChange(change),
    mutation: creation,
    update: (cache, { data }) => {
      const implement = data?.createImplement?.implement;
      if (implement) appendToCachedList(cache, "getImplements", implement);
    },
    variables: { input },
  });
  // The return type promises an implement, so an answer without one has to reject.
  if (!data?.createImplement?.implement)
    throw new Error("The server answered without the implement");
  return data.createImplement.implement;
};

const updateImplement = async (input: UpdateImplementInput, change?: Change) => {
  // The id picks the cached implement, and the rest are the values to show on it.
  const { id, ...values } = input;
  const { data } = await showAtOnce({ __typename: "Implement", id }, values, () =>
    marketingClient.mutate({
      context: describeChange(change),
      mutation: update,
      variables: { input },
    }),
  );
  // Unlike a creation, an update whose answer lacks the implement resolves to undefined.
  return data?.updateImplement?.implement;
};

export const deleteImplement = (id: number) => deleteMachine("Implement", id, deletion);

/**
 * Passes on no change, so describeChange gets undefined for these saves.
 */
const saveImplement = (input: CreateImplementInput | UpdateImplementInput) =>
  isStored<UpdateImplementInput>(input) ? updateImplement(input) : createImplement(input);

/** Serves the form of an implement. */
export const implementRequests: RecordRequests<CreateImplementInput, ImplementDetailFragment> = {
  type: "Implement",
  // A new one without a year names none.
  create: (implement, change) =>
    createImplement(omitBy(implement, isNull) as typeof implement, change),
  read: async (id) => (await readCurrent(getImplementById, { id })).implement,
  // Nulls stay in here, unlike on creation, so an emptied value is sent as null. The id comes last
  // and so wins over one among the form's values.
  update: (id, implement, change) => updateImplement({ ...implement, id }, change),
};

const implementMutations = { createImplement, deleteImplement, saveImplement, updateImplement };

/** The same functions by a hook. New code imports them. */
export const useImplementMutations = () => implementMutations;
