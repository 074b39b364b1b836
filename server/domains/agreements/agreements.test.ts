/*
 * Sends agreements through the GraphQL mutations and looks at both the answers and the stored
 * records. Each test opens a farm of its own and signs in before it asks for anything, and save
 * writes the mutation for the kind at hand. Together they follow a lease from creation to
 * deletion, the acres that stay due for deleted fields, and the refusal of wrong values and of
 * people without the right.
 */
import { expect, it } from "vitest";
import { openFarm } from "../../../test/farm.ts";
import { ask } from "../../../test/requests.ts";

const details = "id agreementSummary maturityDate startDate";
const ofLease = "landlord { lastName city } terms { id __typename }";

/**
 * Names follow the kind: a lease is created with LeaseAgreementFieldInput, changed with
 * UpdateLeaseAgreementFieldInput and read from leaseAgreement.
 */
const save = (verb: "create" | "update", kind: string, agreement: object) => {
  const name = `${kind}Agreement`;
  const field = name.charAt(0).toLowerCase() + name.slice(1);
  return ask(
    `mutation ($agreement: ${verb === "update" ? "Update" : ""}${name}FieldInput!) {
      saved: ${verb}${name}(agreement: $agreement) { ok agreement: ${field} { ${details} ${kind === "Lease" ? ofLease : ""} } }
    }`,
    { agreement },
  );
};

it("keeps a lease with its landlord and terms, and changes it term by term", async () => {
  const farm = await openFarm();
  await farm.signIn();
  const fields = farm
    .records()
    .list("Field", { name: "Home Quarter" })
    .map(({ id }) => id);
  const rent = { termType: "BASE_RENT", amount: "250.5", baseRentRate: "PER_ACRE" };
  // A year and the rent's amount are sent as strings on purpose or not, but must be numbers by the
  // time isWhole and isAmount see them, as both refuse strings.
  const lease = { startYear: "2025", endYear: 2027, fields, lastName: "Moe", terms: [rent] };
  const { data } = await save("create", "Lease", lease);
  const { agreement } = data.saved;
  expect(agreement).toMatchObject({
    agreementSummary: "$250.50 / ac",
    landlord: { lastName: "Moe", city: "" },
    maturityDate: "2027-12-31",
    startDate: "2025-01-01",
  });
  const share = { termType: "CROP_SHARE", tenantRevenueAllocation: 60 };
  // The first term is sent with its id and must keep it; the second has none, as it is new.
  const terms = [{ ...rent, id: agreement.terms[0].id, amount: 260 }, share];
  // Only the city is sent of the landlord, so Moe has to come from the stored lease.
  const changed = await save("update", "Lease", { id: agreement.id, city: "Colo", terms });
  expect(changed.data.saved.agreement).toMatchObject({
    agreementSummary: "$260 / ac, 60% of the crop",
    landlord: { lastName: "Moe", city: "Colo" },
    terms: [{ id: agreement.terms[0].id }, { __typename: "YieldShareLeaseTerm" }],
  });

  const listed = await ask("query ($fields: [Int]) { getAgreements(fields: $fields) { id } }", {
    fields,
  });
  expect(listed.data.getAgreements).toEqual([{ id: agreement.id }]);
  await ask(`mutation { deleteAgreements(ids: [${agreement.id}]) { ok } }`);
  expect(farm.records().get("LeaseAgreement", agreement.id)).toBeUndefined();
});

it("keeps what is due for deleted fields until others are chosen", async () => {
  const farm = await openFarm();
  await farm.signIn();
  const read = (id: number) => farm.records().get<{ formerAcres: number }>("LeaseAgreement", id);
  const fields = farm.records().list("Field", { name: ["Home Quarter", "Pond Field"] });
  const [kept, deleted] = fields.map(({ id }) => id);
  const terms = [{ termType: "BASE_RENT", amount: 250, baseRentRate: "PER_ACRE" }];
  const lease = { startYear: 2025, endYear: 2027, fields: [kept, deleted], terms };
  const { id } = (await save("create", "Lease", lease)).data.saved.agreement;
  farm.visit().remove("Field", deleted);
  const formerAcres = fields[1].acreage;
  expect(read(id)).toMatchObject({ formerAcres });

  // The form sends back the fields that it shows.
  await save("update", "Lease", { id, fields: [kept], notes: "Fences" });
  // The list equals what is left of the stored fields, so the land counts as unchanged.
  expect(read(id)).toMatchObject({ formerAcres, notes: "Fences" });
  const [other] = farm.records().list("Field", { name: "The Half" });
  // The Half is new to the lease, which makes this another choice of land and sets the acres back
  // to 0.
  await save("update", "Lease", { id, fields: [kept, other.id] });
  expect(read(id)).toMatchObject({ formerAcres: 0 });

  for (const field of [kept, other.id]) farm.visit().remove("Field", field);
  // With both fields gone, an empty list matches what is left, so the stored ids stay and the
  // lease can still be saved.
  const { data } = await save("update", "Lease", { id, fields: [], city: "Colo" });
  expect(data.saved.agreement.landlord.city).toBe("Colo");
  expect(read(id)?.formerAcres).toBeGreaterThan(0);
});

it("refuses what no agreement says, and people without the right", async () => {
  const farm = await openFarm();
  await farm.signIn();
  const [{ id }] = farm.records().list("Field");
  const loan = {
    fields: [id],
    interestRate: 5,
    lenderName: "Bank",
    loanType: "OPERATING",
    originalBalance: 90_000,
    startDate: "2025-03-31",
    termLength: 11,
    termUnit: "MONTH",
  };
  const { data } = await save("create", "Loan", loan);
  // February 2026 has no 31st, so eleven months end on its last day.
  expect(data.saved.agreement.maturityDate).toBe("2026-02-28");
  // The keys stand in the order in which saveLoan checks them, as the comparison depends on it.
  const wrong = { interestRate: 120, originalBalance: -1, termLength: 0 };
  const refused = await save("create", "Loan", { ...loan, ...wrong });
  expect(Object.keys(refused.errors[0].extensions.fields)).toEqual(Object.keys(wrong));
  await farm.signIn("contributor");
  // This loan was accepted above, so only the person's right can be the reason now.
  expect((await save("create", "Loan", loan)).status).toBe(403);
});
