/*
 * Takes one record through creating, reading, changing and deleting with the functions that
 * `prepareRequests` makes from four documents. The results are checked both in what the functions
 * return and in the records that the test farm holds.
 */
import { gql, type TypedDocumentNode } from "@apollo/client";
import { openSignedInFarm } from "@test/openSignedInFarm";
import { expect, it } from "vitest";
import type { Change } from "@/lib/saving";
import { prepareRequests } from "./prepareRequests";

interface Tractor {
  id: number;
  name: string;
}
interface Answer {
  record: Tractor | null;
}

/**
 * The aliases matter: `prepareRequests` reads the answer at `createRecord.record`, so without them
 * the stored record would come back as undefined.
 */
const create: TypedDocumentNode<{ createRecord: Answer }, { record: { name: string } }> = gql`
  mutation addTractor($record: CreateTractorInput!) {
    createRecord: createTractor(tractor: $record) { ok record: tractor { id name } }
  }
`;
const read: TypedDocumentNode<Answer, { id: number }> = gql`
  query readTractor($id: Int!) { record: getTractorById(id: $id) { id name } }
`;
const update: TypedDocumentNode<{ updateRecord: Answer }, { record: Tractor }> = gql`
  mutation changeTractor($record: UpdateTractorInput!) {
    updateRecord: updateTractor(tractor: $record) { ok record: tractor { id name } }
  }
`;
/**
 * Needs no alias, since nothing is read from its answer; only the variable `id` has to match.
 */
const deletion: TypedDocumentNode<unknown, { id: number }> = gql`
  mutation removeTractor($id: Int!) { deleteTractor(id: $id) { ok } }
`;

const requests = prepareRequests({ type: "Tractor", create, deletion, lists: [], read, update });

it("creates, reads, changes and deletes a record by its documents", async () => {
  const farm = await openSignedInFarm();
  const change: Change = { headers: {}, signal: new AbortController().signal, topic: "tractor" };
  const stored = await requests.create({ name: "Old Blue" }, change);
  // The 0 only satisfies the type; if creating gave no record, the read below would fail to match.
  const id = stored?.id ?? 0;
  expect(await requests.read(id)).toMatchObject({ name: "Old Blue" });

  // The id is passed apart from the values and merged into `record` before sending, as `{ name:
  // "Bluebird", id }`.
  expect(await requests.update(id, { name: "Bluebird" }, change)).toMatchObject({ id });
  expect(farm.records().list("Tractor", { name: "Bluebird" })).toHaveLength(1);

  await requests.remove(id);
  expect(farm.records().list("Tractor", { name: "Bluebird" })).toEqual([]);

  // A refused mutation has to reject, so that a form can tell it from a record that was stored.
  farm.refuse("addTractor");
  await expect(requests.create({ name: "Red" }, change)).rejects.toThrow("declined");
});
