/*
 * Turns a yes or no, sent with a token, into the programme's access to the visitor's farm. The
 * request is found by the token's hash, then the visitor's right is checked, and only after both
 * are the farm's features and its advisors' accounts changed, within one transaction.
 */
import type { RestResolver } from "../../domain.ts";
import { invalid, Refusal } from "../../refusal.ts";
import { advisorRoles } from "../../session/person.ts";
import { may } from "../../session/rights.ts";
import { hashToken } from "../../session/tokens.ts";
import type { Visit } from "../../visit.ts";

const FEATURE = "zenthra_plus";

/** Lets the programme's advisors in, or keeps them out from now on. */
const setAccess = ({ records }: Visit, isAllowed: boolean) => {
  const { features } = records.demand<{ features: string[] }>("Enterprise", records.farm);
  // Taking the feature out first keeps it from being listed twice when consent is given again.
  const others = features.filter((feature) => feature !== FEATURE);
  records.update("Enterprise", records.farm, {
    features: isAllowed ? [...others, FEATURE] : others,
  });
  for (const { id } of records.list("Person", { role: advisorRoles })) {
    records.update("Person", id, { enabled: isAllowed });
  }
};

/** The pages show the messages. The link of a request stays open, for who thinks better of it. */
export const answerConsentRequest: RestResolver = (visit, { body }) => {
  const { consent, token } = Object(body);
  // The type is checked strictly, as the text "false" would otherwise count as a yes in setAccess.
  if (typeof consent !== "boolean") throw invalid({ consent: "invalid" });
  const [request] = visit.records.list("ConsentRequest", { token: hashToken(String(token)) });
  if (!request) {
    const message = "This request is unknown. Please open the link in your mail again.";
    throw new Refusal(404, "not found", { message });
  }
  if (!may(visit.person, "access_control", "write")) {
    const message = "Only people who may invite others can answer this request.";
    throw new Refusal(403, "forbidden", { message });
  }
  visit.transaction(() => setAccess(visit, consent));
  return { ok: true };
};
