/*
 * Creates, updates and deletes implements through the marketing client and keeps the Apollo cache
 * in step. A save picks between creating and updating by the input's id. The hook hands out one
 * object built at module level, so its identity stays the same between renders.
 */
import { marketingClient } from "@/collection/graphql/clients";
import type {
  CreateImplementInput,
  ImplementDetailFragment,
  UpdateImplementInput,
} from "@/collection/graphql/generated";
import { appendToCachedList } from "../../appendToCachedList";
import { showAtOnce } from "../../showAtOnce";
import { deleteMachine } from "../lib/deleteMachine";
import { isStored } from "../lib/isStored";
import { createImplement as creation } from "../mutations/createImplement";
import { deleteImplement as deletion } from "../mutations/deleteImplement";
import { updateImplement as change } from "../mutations/updateImplement";

const createImplement = async (input: CreateImplementInput): Promise<ImplementDetailFragment> => {
  const { data } = await marketingClient.mutate({
    mutation: creation,
    update: (cache, { data }) => {
      const implement = data?.createImplement?.implement;
      if (implement) appendToCachedList(cache, "getImplements", implement);
    },
    variables: { input },
  });
  // The promise is typed to give an implement, so an answer without one has to reject.
  if (!data?.createImplement?.implement)
    throw new Error("The server answered without the implement");
  return data.createImplement.implement;
};

const updateImplement = async (input: UpdateImplementInput): Promise<void> => {
  // The id finds the cached implement and the other values are what showAtOnce gets to show; the
  // mutation still sends the input whole.
  const { id, ...values } = input;
  await showAtOnce({ __typename: "Implement", id }, values, () =>
    marketingClient.mutate({ mutation: change, variables: { input } }),
  );
};

const deleteImplement = (id: number) => deleteMachine("Implement", id, deletion);

/**
 * An id of 0 or an empty one counts as new and leads to a creation.
 */
const saveImplement = (input: CreateImplementInput | UpdateImplementInput) =>
  isStored<UpdateImplementInput>(input) ? updateImplement(input) : createImplement(input);

const implementMutations = { createImplement, deleteImplement, saveImplement, updateImplement };

/** Changes implements and keeps every screen that shows them current. */
export const useImplementMutations = () => implementMutations;
