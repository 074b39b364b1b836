/*
 * Offers market commentary, recommendations and a daily audio entry to farms that take part in the
 * programme. The GraphQL queries and the mutation are wrapped in a check of the farm's features,
 * which runs before the resolver itself. The texts and crops come from the neighbouring modules,
 * while preferences are stored here.
 */
import type {
  MutationSetZenthraPlusRecommendationsPreferenceArgs,
  QueryGetAdvisorRecommendationCommoditiesByYearArgs,
} from "@/collection/graphql/generated";
import { isDay, toDay, today } from "../../calendar.ts";
import type { Domain, Resolver } from "../../domain.ts";
import { Refusal } from "../../refusal.ts";
import type { Visit } from "../../visit.ts";
import { listCommentaries } from "./commentaries.ts";
import { answerConsentRequest } from "./consent.ts";
import { listCrops, listCropsOfYear, listRecommendations, type Preference } from "./programme.ts";

/**
 * Membership is a feature listed on the farm's own Enterprise record, and a farm without it is
 * refused with 403.
 */
const demandProgramme = ({ records }: Visit) => {
  const { features } = records.demand<{ features: string[] }>("Enterprise", records.farm);
  if (!features.includes("zenthra_plus")) throw new Refusal(403, "the farm takes no part");
};

/** These belong to a programme, and only farms that take part in it get them. */
const forMembers =
  (resolve: Resolver): Resolver =>
  (record, args, visit, info) => {
    // Must come first: a farm that takes no part is then refused before the mutation can store
    // anything.
    demandProgramme(visit);
    return resolve(record, args, visit, info);
  };

const getRssFeedEntry: Resolver = (_, { date }) => {
  // A malformed date gives null, not an error; a missing one means today.
  if (date && !isDay(date)) return null;
  const day = date ? toDay(date) : today();
  // Half a day is added to land on noon UTC: day 1 becomes 129,600,000 ms, the middle of the
  // second day since the epoch. From noon, time zones less than twelve hours away still show the
  // same calendar day.
  const published = new Date((day + 0.5) * 86_400_000).toISOString();
  return {
    authors: [{ name: "Dana Whitlock" }],
    links: [
      {
        href: "/audio/market-update.mp3",
        rel: "enclosure",
        type: "audio/mpeg",
      },
    ],
    published,
    summary: "What moved the markets overnight, and what to watch until the close.",
    title: "The morning market",
  };
};

const setPreference: Resolver = (
  _,
  { input }: MutationSetZenthraPlusRecommendationsPreferenceArgs,
  visit,
) => {
  const { enabled, id: crop, year } = input;
  const { records } = visit;
  // The crop must belong to the programme, so no preference is stored for an unknown id.
  if (!listCrops(records).some(({ id }) => id === crop)) throw new Refusal(404, "not found");
  // There is to be one preference for a crop and year. Looking for it first means that sending the
  // same choice twice updates that record and adds no second.
  const [before] = records.list<Preference>("AdvisorPreference", { crop, year });
  if (before) records.update("AdvisorPreference", before.id, { enabled });
  else records.create("AdvisorPreference", { crop, enabled, year });
  return { ok: true };
};

/** What the partner's advisors tell the farms that they sponsor. */
export const advisor: Domain = {
  endpoint: "zenthra-plus",
  rights: { read: "commentary", write: "marketing", delete: "marketing" },
  rest: { "POST /users/zenthra_plus/consent": answerConsentRequest },
  resolvers: {
    Query: {
      getAdvisorCommentaries: forMembers((_, __, { records }) => listCommentaries(records)),
      getAdvisorRecommendationCommoditiesByYear: forMembers(
        (_, { year }: QueryGetAdvisorRecommendationCommoditiesByYearArgs, { records }) =>
          listCropsOfYear(year, records),
      ),
      getAdvisorRecommendations: forMembers((_, __, { records }) => listRecommendations(records)),
      getRssFeedEntry: forMembers(getRssFeedEntry),
    },
    Mutation: { setZenthraPlusRecommendationsPreference: forMembers(setPreference) },
    ZenthraPlusRecommendationsPreferencePayload: { success: ({ ok }) => ok },
  },
};
