import { uniqBy } from "lodash-es";
import { marketingClient } from "@/collection/graphql/clients";
import type { CreatePricelineInput, PricelineFragment } from "@/collection/graphql/generated";
import { pause } from "@/lib/ajax";
import type { RecordRequests } from "@/lib/saving";
import { prepareMutation } from "../../prepareMutation";
import { readCurrent } from "../../readCurrent";
import { createPriceline } from "../mutations/createPriceline";
import { updatePriceline } from "../mutations/updatePriceline";
import { getCashContractDetails } from "../queries/getCashContractDetails";
import { getPricelines } from "../queries/getPricelines";

/** What the answer tells is shown in the contract's list, also when that can't be read anew. */
const showLine = (contractId: number, line: PricelineFragment) =>
  marketingClient.cache.updateQuery(
    { query: getPricelines, variables: { id: contractId } },
    (listed) =>
      listed && { getPricelines: uniqBy([...listed.getPricelines, line], ({ id }) => id) },
  );

/**
 * What follows from a changed line. The change has succeeded also when this can't be read: a notice would
 * deny it. Nobody waits long for it.
 */
const readFollowing = async (id: number) => {
  const context = { isTold: () => true };
  const readings = [
    readCurrent(getPricelines, { id }, context),
    readCurrent(getCashContractDetails, { id }, context),
  ];
  await Promise.race([Promise.allSettled(readings), pause(3000)]);
};

const createLine = prepareMutation(createPriceline, [], {
  failureMessage: "An error with creating the priceline occurred.",
});
const updateLine = prepareMutation(updatePriceline, [], {
  failureMessage: "An error with editing the priceline occurred.",
});

type PricelineValues = Omit<CreatePricelineInput, "contractId">;

/** For the form of a contract's pricing and delivery line. */
export const createPricelineRequests = (
  contractId: number,
): RecordRequests<PricelineValues, PricelineFragment> => ({
  type: "Priceline",
  create: async (line, change) => {
    const { data } = await createLine({ input: { ...line, contractId } }, change);
    const created = data?.createPriceline?.priceline;
    if (created) showLine(contractId, created);
    await readFollowing(contractId);
    return created;
  },
  read: async (id) => {
    const { getPricelines: lines } = await readCurrent(getPricelines, { id: contractId });
    return lines.find((line) => line.id === id);
  },
  update: async (id, line, change) => {
    const { data } = await updateLine({ input: { ...line, id } }, change);
    await readFollowing(contractId);
    return data?.updatePriceline?.priceline;
  },
});
