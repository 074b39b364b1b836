/*
 * Runs whole GraphQL requests against a small farm schema, so that the rules, guards, scalar
 * checks and storage are tried together. The schema gets its scalar checks and resolvers once,
 * when the module loads, and the tests share it. Records are not shared: each test opens a farm of
 * its own, and each request in it gets a new visit to that farm. Requests go through `ask`, which
 * gives either the data or the list of error messages, so a refusal is compared like any other
 * answer.
 */
import { buildSchema, graphql } from "graphql";
import { expect, test } from "vitest";
import { openFarm } from "../../test/farm.ts";
import { attachResolvers } from "./resolvers.ts";
import { checkScalars } from "./scalars.ts";

/**
 * The types are shaped to reach different branches of the rules. `getHerdWeight` returns a plain
 * Int, which no rule answers. Cow and Sheep share an interface, so a mutation's name has to pick
 * between them. Stall has no id and takes a Float where its output promises an Int, which lets an
 * input pass GraphQL's own check and still be unreadable later.
 */
const schema = buildSchema(`
  scalar Date
  type Query {
    getBarn(barnId: Int!): Barn
    getBarns: [Barn!]!
    getAnimals(barns: [Int], keeper: String, startDate: Date, endDate: Date): [Animal!]!
    getHerdWeight: Int
  }
  type Mutation {
    createBarn(barn: BarnInput!): BarnPayload
    updateBarn(barn: BarnInput!): BarnPayload
    deleteBarns(barnIds: [Int]!): Done
    bulkCreateCows(cows: [CowInput!]!): CowsPayload
    createSheep(input: CowInput!): AnimalPayload
    editSheep(id: Int!, input: CowInput!): AnimalPayload
    deleteCow(id: Int!): Done
  }
  type Barn {
    id: Int!
    name: String
    photos: [Photo]
    stalls: [Stall!]
    cows(keeper: String): [Cow!]!
    color: Paint
  }
  type Stall { number: Int!, side: String }
  type Photo { id: Int!, handle: String, size: Int }
  type Paint { name: String }
  interface Animal { id: Int!, barn: Barn, date: Date, keeper: String }
  type Cow implements Animal { id: Int!, barn: Barn, date: Date, keeper: String }
  type Sheep implements Animal { id: Int!, barn: Barn, date: Date, keeper: String }
  input BarnInput {
    id: Int
    name: String
    photos: [PhotoInput]
    stalls: [StallInput!]
    color: PaintInput
  }
  input StallInput { number: Float, side: String }
  input PhotoInput { id: Int, handle: String, size: Int }
  input PaintInput { name: String }
  input CowInput { barnId: Int, date: Date, keeper: String }
  type BarnPayload { ok: Boolean!, barn: Barn }
  type CowsPayload { ok: Boolean!, cows: [Cow] }
  type AnimalPayload { ok: Boolean!, animal: Animal }
  type Done { ok: Boolean! }
`);
checkScalars(schema);
const rootFields = [schema.getQueryType(), schema.getMutationType()].flatMap((type) =>
  Object.keys(type?.getFields() ?? {}),
);
/**
 * `attachResolvers` looks up rights by the domain of a root field, so every root field needs an
 * entry here; all of them share one domain name.
 */
const withoutRights = new Map(rootFields.map((field) => [field, "units"]));
/**
 * This writes the resolvers into `schema` itself, so it has to run before the first request.
 */
const missing = attachResolvers("main", { schema, domains: withoutRights });

const openBarns = async () => {
  const farm = await openFarm();
  // One error is enough to drop the data and return messages only. The JSON round trip turns
  // graphql-js's prototype-less result objects into plain ones.
  return async (source: string) => {
    const { data, errors } = await graphql({ schema, source, contextValue: farm.visit() });
    return errors ? errors.map(({ message }) => message) : JSON.parse(JSON.stringify(data));
  };
};

/**
 * The name is fixed, so two barns made in one test are both called "North" and only their ids tell
 * them apart.
 */
const createBarn = async (
  ask: (source: string) => Promise<{ createBarn: { barn: { id: number } } }>,
) =>
  (await ask('mutation { createBarn(barn: {name: "North"}) { barn { id } } }')).createBarn.barn.id;

test("names the root fields that no rule answers", () => {
  expect(missing).toEqual(["getHerdWeight"]);
});

test("creates, relates, filters, changes and deletes by rule", async () => {
  const ask = await openBarns();
  const north = await createBarn(ask);
  const south = await createBarn(ask);
  const created = await ask(`mutation {
    bulkCreateCows(cows: [
      { barnId: ${north}, date: "2025-03-01", keeper: "Ana" }
      { barnId: ${north}, date: "2025-04-01", keeper: "Tyler" }
    ]) { ok cows { barn { name } } }
    createSheep(input: { barnId: ${south}, date: "2025-05-01" }) { animal { __typename id } }
  }`);
  expect(created.bulkCreateCows).toEqual({
    ok: true,
    cows: Array(2).fill({ barn: { name: "North" } }),
  });
  // The payload promises just an Animal; the concrete type comes from the name `createSheep`.
  expect(created.createSheep.animal.__typename).toBe("Sheep");

  const found = await ask(`{
    all: getAnimals { date }
    inNorth: getAnimals(barns: [${north}], keeper: "Ana") { date }
    spring: getAnimals(startDate: "2025-04-01", endDate: "2025-05-01") { date }
    getBarn(barnId: ${north}) { name cows { date } tylers: cows(keeper: "Tyler") { date } color { name } }
    none: getBarn(barnId: 1) { name }
  }`);
  // Both ends of a range count: from 2025-04-01 to 2025-05-01 gives the April and the May animal.
  // `cows` is never stored on the barn but found through each cow's `barn`.
  const [march, april, may] = ["03", "04", "05"].map((month) => ({ date: `2025-${month}-01` }));
  expect(found).toEqual({
    all: [march, april, may],
    inNorth: [march],
    spring: [april, may],
    getBarn: { name: "North", cows: [march, april], tylers: [april], color: null },
    none: null,
  });

  const { id } = created.createSheep.animal;
  const changed = await ask(`mutation {
    editSheep(id: ${id}, input: { keeper: "Ana", barnId: null }) { animal { date keeper barn { id } } }
  }`);
  // A null in the input clears the relation, while `date`, which the input leaves out, keeps its
  // value.
  expect(changed.editSheep.animal).toEqual({ ...may, keeper: "Ana", barn: null });
  // The id exists but belongs to a Sheep, and `deleteCow` looks among cows only.
  expect(await ask(`mutation { deleteCow(id: ${id}) { ok } }`)).toEqual(["not found"]);
  expect(await ask(`mutation { deleteBarns(barnIds: [${north}, 1]) { ok } }`)).toEqual([
    "not found",
  ]);
  // The north barn came before the unknown id 1 in that list, so a count of two shows that the
  // failed request took back its first deletion.
  expect((await ask("{ getBarns { id } }")).getBarns).toHaveLength(2);
  await ask(`mutation { deleteBarns(barnIds: [${north}, ${south}]) { ok } }`);
  // Deleting the barns leaves all three animals in place, with no barn to show.
  expect(await ask("{ getBarns { id } getAnimals { barn { id } } }")).toEqual({
    getBarns: [],
    getAnimals: Array(3).fill({ barn: null }),
  });
});

test("gives parts an id, and lets them keep what a later input leaves out", async () => {
  const ask = await openBarns();
  const id = await createBarn(ask);
  const save = async (photos: string) => {
    const source = `mutation {
      updateBarn(barn: { id: ${id}, photos: ${photos} }) { barn { name photos { id handle size } } }
    }`;
    return (await ask(source)).updateBarn.barn;
  };
  const first = await save('[{ handle: "a", size: 10 }, { handle: "b", size: 20 }]');
  expect(first.photos[0].id).not.toBe(first.photos[1].id);
  const kept = first.photos[1];
  // The second photo is sent with its id but no size, so its size of 20 must survive the new
  // handle. The first photo isn't sent again and must be gone; the new one has no earlier size to
  // keep.
  const second = await save(`[{ id: ${kept.id}, handle: "new name" }, { handle: "c" }]`);
  expect(second).toMatchObject({
    name: "North",
    photos: [
      { ...kept, handle: "new name" },
      { handle: "c", size: null },
    ],
  });
});

test("stores nothing that would break the lists that it stands in", async () => {
  const ask = await openBarns();
  const id = await createBarn(ask);
  // The first stall has a number that can't be sent as an Int, the second lacks the number that
  // the type requires.
  for (const stalls of ["{ number: 1.5 }", '{ side: "left" }']) {
    const wrong = `mutation { updateBarn(barn: { id: ${id}, stalls: [${stalls}] }) { ok } }`;
    expect(await ask(wrong)).toEqual(["invalid"]);
    expect(await ask(`mutation { createBarn(barn: { stalls: [${stalls}] }) { ok } }`)).toEqual([
      "invalid",
    ]);
  }
  // A single barn with no stalls shows that neither the refused updates nor the refused creations
  // left anything behind.
  expect(await ask("{ getBarns { stalls { number } } }")).toEqual({ getBarns: [{ stalls: [] }] });
});

test("refuses days that don't exist", async () => {
  const ask = await openBarns();
  // The day has the right form but isn't in the calendar, so a check of the pattern alone would
  // let it through.
  const [message] = await ask('{ getAnimals(startDate: "2025-02-30") { id } }');
  expect(message).toContain('Date cannot represent the value "2025-02-30"');
});
