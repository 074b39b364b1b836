import type { CreatePersonInput, LegacyPersonFragment } from "@/collection/graphql/generated";
import type { RecordRequests } from "@/lib/saving";
import { prepareMutation } from "../prepareMutation";
import { readCurrent } from "../readCurrent";
import { showInLists, withRecord } from "../showInLists";
import { createPerson } from "./mutations/createPerson";
import { updatePerson } from "./mutations/updatePerson";
import { getAllPeople } from "./queries/getAllPeople";
import { getPerson } from "./queries/getPerson";

const lists = ["getAllPeople"];

/** All that is sent of a person; the server would clear what is missing. */
export const sentPersonFields = [
  "email",
  "enabled",
  "firstName",
  "icon",
  "isFinancial",
  "landingPage",
  "lastName",
  "notes",
  "phone",
  "role",
] as const;

/** The parts of a person's record that the signed-in user's own has too. */
export type SentPerson = Pick<LegacyPersonFragment, "id" | (typeof sentPersonFields)[number]>;

/** For the forms of a person. Each says in its own words that it has failed. */
export const preparePersonRequests = (
  failureMessage: string,
): RecordRequests<CreatePersonInput, LegacyPersonFragment> => {
  const create = prepareMutation(createPerson, lists, { failureMessage });
  const update = prepareMutation(updatePerson, lists, { failureMessage });
  return {
    type: "LegacyPerson",
    create: async (input, change) =>
      showInLists(
        (await create({ input }, change)).data?.person,
        getAllPeople,
        ({ people }, person) => ({
          people: withRecord(people, { ...person, fullName: person.name }),
        }),
      ),
    read: async (id) => (await readCurrent(getPerson, { id })).person,
    update: async (id, input, change) =>
      (await update({ input: { ...input, id } }, change)).data?.person,
  };
};
