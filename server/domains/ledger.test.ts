/*
 * Drives the ledger through GraphQL requests against an open farm, as one story whose steps build
 * on each other. An account is made first, then entries that must be refused, then one good entry
 * that is updated after its crop is gone, and last the filters of the query are tried on it.
 */
import { expect, it } from "vitest";
import { openFarm } from "../../test/farm.ts";
import { ask } from "../../test/requests.ts";

const year = new Date().getFullYear();

/**
 * The verb picks both the mutation and its input type, so one helper serves creating and updating.
 */
const saveEntry = (verb: "create" | "update", transaction: object) =>
  ask(
    `mutation ($transaction: ${verb === "create" ? "Create" : "Update"}FinancialAccountTransactionInput!) {
      saved: ${verb}FinancialAccountTransaction(transaction: $transaction) {
        transaction {
          id amount allocateType notes
          allocateCommodityCrops { id } allocateFieldCrops { id }
        }
      }
    }`,
    { transaction },
  );

it("keeps entries with their accounts, and only the crops that they are allocated to", async () => {
  const farm = await openFarm();
  await farm.signIn();
  const { data } = await ask(
    `mutation { created: createFinancialAccount(account: { accountType: EXPENSE, name: " Fuel " }) {
      account { id isArchived name }
    } }`,
  );
  const { account } = data.created;
  expect(account).toEqual({ id: account.id, isArchived: false, name: "Fuel" });

  const [plan] = farm.records().list("MarketedCrop", { year });
  const [crop] = farm.records().list("Crop", { cropYear: year });
  const entry = { accountId: account.id, amount: "12.50", cropYear: year, date: `${year}-02-28` };
  // Each case breaks one rule of an otherwise good entry. The second sends a plan's id where a
  // field's crop belongs, which is refused under the same key as an empty list.
  const cases: [object, string[]][] = [
    [{ allocateType: "COMMODITY_CROP" }, ["crops"]],
    [{ allocateType: "FIELD_CROP", allocateFieldCrops: [plan.id] }, ["crops"]],
    [{ allocateType: "UNALLOCATED", accountId: 1 }, ["accountId"]],
    [{ allocateType: "UNALLOCATED", amount: "" }, ["amount"]],
  ];
  for (const [values, wrong] of cases) {
    const { errors } = await saveEntry("create", { ...entry, ...values });
    expect(Object.keys(errors[0].extensions.fields)).toEqual(wrong);
  }

  // Both lists are sent, but only the one that fits FIELD_CROP may be kept.
  const lists = { allocateCommodityCrops: [plan.id], allocateFieldCrops: [crop.id] };
  const created = await saveEntry("create", { ...entry, ...lists, allocateType: "FIELD_CROP" });
  const { id, ...stored } = created.data.saved.transaction;
  expect(stored).toEqual({
    ...{ allocateCommodityCrops: [], allocateFieldCrops: [{ id: crop.id }] },
    ...{ allocateType: "FIELD_CROP", amount: 12.5, notes: null },
  });
  farm.visit().remove("Crop", crop.id);
  // Sends no list, so the entry still bears on the removed crop: saving must pass, and the answer
  // shows no crop.
  const renamed = await saveEntry("update", { id, notes: "For the combine" });
  expect(renamed.data.saved.transaction).toMatchObject({ amount: 12.5, allocateFieldCrops: [] });

  const list = (args: string) =>
    ask(`{ entries: getFinancialAccountTransactions(${args}) { id } }`).then(
      (answer) => answer.data.entries,
    );
  expect(await list(`cropYear: ${year}, accountType: EXPENSE`)).toContainEqual({ id });
  expect(await list(`cropYear: ${year}, accountType: REVENUE`)).not.toContainEqual({ id });
  // The entry is dated 28 February, one day before this start.
  expect(await list(`startDate: "${year}-03-01", account: ${account.id}`)).toEqual([]);
});
