import { expect, test } from "vitest";
import { openFarm } from "../test/farm.ts";

/** Beside every record that the farm has. */
const DELETED = 1;
const day = "2025-05-01";

test.each<[type: string, values: object, name: string]>([
  ["Activity", { tractors: [DELETED] }, "tractors"],
  ["Activity", { people: [DELETED] }, "people"],
  ["FinancialAccountTransaction", { allocateCommodityCrops: [DELETED] }, "crops"],
  ["LeaseAgreement", { fields: [DELETED] }, "fields"],
  ["Load", { destinationId: DELETED }, "destination_id"],
  ["MaintenanceRecord", { equipmentId: DELETED }, "equipment_id"],
  ["MarketedCrop", { fields: [DELETED] }, "fields"],
  ["Note", { fieldId: DELETED }, "field_id"],
  ["Priceline", { contractId: DELETED }, "contractId"],
  ["ProductPurchase", { product: DELETED, vendor: "" }, "product"],
  ["ProductRecipeIngredient", { productId: DELETED }, "product_id"],
  ["ScaleTicket", { contractId: DELETED }, "contractId"],
])("a new %s with %o says that this has gone", async (type, values, name) => {
  const visit = (await openFarm()).visit();
  const allocated = { allocateType: "COMMODITY_CROP" };
  const [like] = visit.records.list(type, type.startsWith("Financial") ? allocated : {});
  const create = () => visit.create(type, { ...like, amount: 5, date: day, ...values });
  expect(create).toThrow(expect.objectContaining({ details: { fields: { [name]: "gone" } } }));
});
