/*
 * Creates, reads and updates the pricing lines of one contract, whose id the requests keep from
 * the call that made them. After a change they read the contract's lines and details again before
 * they answer, so the form finishes with figures that follow from the change where these arrive in
 * time.
 */
import { uniqBy } from "lodash-es";
import type { CreatePricelineInput, PricelineFragment } from "@/collection/graphql/generated";
import { pause } from "@/lib/ajax";
import type { RecordRequests } from "@/lib/saving";
import { prepareMutation } from "../../prepareMutation";
import { readCurrent } from "../../readCurrent";
import { showInLists } from "../../showInLists";
import { createPriceline } from "../mutations/createPriceline";
import { updatePriceline } from "../mutations/updatePriceline";
import { getCashContractDetails } from "../queries/getCashContractDetails";
import { getPricelines } from "../queries/getPricelines";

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
  // Both readings have already started side by side. allSettled doesn't reject when one fails, so
  // a failed reading can't turn a saved line into an error. When the pause ends first, the
  // readings still go on and are just no longer waited for.
  await Promise.race([Promise.allSettled(readings), pause(3000)]);
};

const createLine = prepareMutation(createPriceline, [], {
  failureMessage: "An error with creating the priceline occurred.",
});
const updateLine = prepareMutation(updatePriceline, [], {
  failureMessage: "An error with editing the priceline occurred.",
});

/**
 * The form doesn't give the contract: create adds it.
 */
type PricelineValues = Omit<CreatePricelineInput, "contractId">;

/** For the form of a contract's pricing and delivery line. */
export const createPricelineRequests = (
  contractId: number,
): RecordRequests<PricelineValues, PricelineFragment> => ({
  type: "Priceline",
  create: async (line, change) => {
    const { data } = await createLine({ input: { ...line, contractId } }, change);
    const created = showInLists(
      data?.createPriceline?.priceline,
      getPricelines,
      ({ getPricelines: lines }, line, { id }) => ({
        getPricelines: id === contractId ? uniqBy([...lines, line], "id") : lines,
      }),
    );
    await readFollowing(contractId);
    return created;
  },
  // Finds the line among those of its contract, and gives undefined when it isn't there.
  read: async (id) => {
    const { getPricelines: lines } = await readCurrent(getPricelines, { id: contractId });
    return lines.find((line) => line.id === id);
  },
  // An edit sends the line's id within the input and no contractId.
  update: async (id, line, change) => {
    const { data } = await updateLine({ input: { ...line, id } }, change);
    await readFollowing(contractId);
    return data?.updatePriceline?.priceline;
  },
});
