import mapValues from "lodash-es/mapValues.js";
import { answerJson } from "../answers.ts";
import type { Domain, RestResolver } from "../domain.ts";
import { isFlag, isNumber, isPart, isText, type KnownValues } from "../readValues.ts";
import { demandValid, Refusal } from "../refusal.ts";
import type { Visit } from "../visit.ts";

const type = "PersonalConfig";

const recordOf = ({ records, person }: Visit) => records.list(type, { person: person.id })[0];

/** What every screen reads. Beside it the pages keep marks of their own, as for closed banners. */
const screenChoices: KnownValues = {
  activity_sort_criteria: isText,
  did_onboarding: isFlag,
  field_sort_criteria: isText,
  field_view_type: isText,
  map_bounds: isPart({ center: isText, zoom: isNumber }),
};

const isChoice = (value: unknown, name: string) =>
  value === null || !Object.hasOwn(screenChoices, name) || Boolean(screenChoices[name]?.(value));

/** Two parts of the application write here, each its own keys: none may lose the other's. */
const save: RestResolver = (visit, { body }) => {
  if (typeof body !== "object" || body === null || Array.isArray(body)) {
    throw new Refusal(400, "a record is expected");
  }
  demandValid(mapValues({ ...body }, isChoice));
  const before = recordOf(visit);
  const values = { ...(before?.values ?? {}), ...body };
  if (before) visit.change(type, before.id, { values });
  else visit.create(type, { person: visit.person.id, values });
  return answerJson(values);
};

/** What a person chose on the screens. The keys are the application's and travel as they are. */
export const config: Domain = {
  rest: {
    "GET /config": (visit) => answerJson(recordOf(visit)?.values ?? {}),
    "POST /config": save,
    "PUT /config": save,
  },
};
