/*
 * Serves the alerts a person has received and the choices of which kinds to get. Both pass through
 * mayHearOf, which maps a kind to an area of rights and asks whether the person's role may read
 * it. Subscriptions are stored only once somebody chooses; until then the defaults are shown in
 * their place.
 */
import type { Domain } from "../domain.ts";
import { invalid, notFound } from "../refusal.ts";
import type { Person } from "../session/person.ts";
import { type Area, may } from "../session/rights.ts";
import type { Visit } from "../visit.ts";

/**
 * Sets the order in which subscriptions are listed, and also which kinds subscribe accepts.
 */
const kinds = [
  "rainfall",
  "market-prices",
  "work-orders",
  "imagery",
  "news",
  "zenthra-plus-content-daily-flash",
  "zenthra-plus-content-market-update",
  "zenthra-plus-content-weekly-reports",
  "zenthra-plus-content-market-reports",
  "zenthra-plus-content-other-commentary",
  "zenthra-plus-content-cash-recommendations",
  "zenthra-plus-crop-recommendations",
];

/** What a kind of alert speaks of, where that is not open to all. */
const areaOf = (kind: string): Area | undefined => {
  // The prefix decides, so a new kind that starts this way falls under the same right without an
  // entry below.
  if (kind.startsWith("zenthra-plus")) return "commentary";
  const areas: Record<string, Area> = {
    imagery: "imagery",
    "market-prices": "marketing",
    "work-orders": "activities",
  };
  // Kinds without an entry, such as rainfall and news, give undefined, which mayHearOf takes as
  // open to all.
  return areas[kind];
};

/** An alert can be older than the rights of its reader. */
export const mayHearOf = (person: Pick<Person, "role">, kind: unknown) => {
  const area = areaOf(String(kind));
  return !area || may(person, area, "read");
};

/**
 * Email starts switched on for work orders alone, push for every kind.
 */
const defaults = (notificationType: string) => ({
  notificationType,
  email: notificationType === "work-orders",
  push: true,
  options: notificationType === "rainfall" ? { winter: false } : null,
});

const alertsOf = ({ records, person }: Visit) =>
  records
    .list("UserNotification", { user: person.id })
    .filter(({ type }) => mayHearOf(person, type));

const subscriptionOf = ({ records, person }: Visit, notificationType: string) =>
  records.list("Subscription", { person: person.id, notificationType })[0];

export const notifications: Domain = {
  endpoint: "notifications",
  rights: { read: "everybody", write: "everybody", delete: "everybody" },
  resolvers: {
    Query: {
      // Newest first, compared as text.
      getUserNotifications: (_, __, visit) =>
        [...alertsOf(visit)].sort((a, b) => String(b.created).localeCompare(String(a.created))),
      getUserSubscriptions: (_, __, visit) =>
        kinds
          .filter((kind) => mayHearOf(visit.person, kind))
          .map((kind) => subscriptionOf(visit, kind) ?? defaults(kind)),
    },
    Mutation: {
      dismissUserNotification: (_, { notificationId }, visit) => {
        // Looks only among the visitor's own alerts that they may read, so somebody else's id is
        // answered just like one that doesn't exist.
        if (!alertsOf(visit).some(({ id }) => id === notificationId)) throw notFound();
        visit.remove("UserNotification", notificationId);
        return { ok: true };
      },
      dismissAllUserNotifications: (_, __, visit) => {
        // Alerts that the role may not read stay stored, and show up again if the role later
        // allows them.
        for (const { id } of alertsOf(visit)) visit.remove("UserNotification", id);
        return { ok: true };
      },
      subscribe: (_, choice, visit) => {
        if (!kinds.includes(choice.notificationType))
          throw invalid({ notificationType: "unknown" });
        // An earlier choice is changed rather than joined by a second one, because subscriptionOf
        // reads only the first it finds.
        const before = subscriptionOf(visit, choice.notificationType);
        const subscription = before
          ? visit.change("Subscription", before.id, choice)
          : visit.create("Subscription", { ...choice, person: visit.person.id });
        return { ok: true, subscription };
      },
    },
    UserNotification: {
      user: ({ user }) => ({ id: user }),
    },
  },
};
