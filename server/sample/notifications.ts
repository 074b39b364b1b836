/*
 * Writes the alerts that people find when they sign in, out of what the sample farm already holds:
 * rain, corn prices, satellite pictures and marketed crops. The figures are read once, writeAlerts
 * puts them into words for one person, and the loop at the end keeps what that person may see. It
 * has to run after the people, fields, field layers and marketed crops are planted.
 */
import maxBy from "lodash-es/maxBy.js";
import { roundDecimal } from "@/lib/decimal";
import { formatCurrency } from "@/lib/format/formatCurrency";
import { today } from "../calendar.ts";
import { mayHearOf } from "../domains/notifications.ts";
import { getFieldRain } from "../domains/rainfall.ts";
import type { PersonFields } from "../session/person.ts";
import { getContinuousBars } from "../simulation/market/bars.ts";
import type { Sample } from "./sample.ts";

/** Alerts of every kind for everybody who can sign in, but for what they may not see. */
export const plantNotifications = ({ records, moment }: Sample) => {
  const wettest = maxBy(getFieldRain(records), ({ last24 }) => last24.total);
  const rain = wettest?.last24.total ?? 0;
  const wettestField = records.list("Field").find(({ id }) => id === wettest?.id);
  // The latest day is not over yet.
  const cornDay = getContinuousBars("ZC", today() - 5, today()).at(-2);
  const pictures = records.list<{ date: string }>("FieldLayer", { type: "satellite.leaf" });
  const pictureDay = maxBy(pictures, ({ date }) => date)?.date ?? "";
  // Counts the pictures of the latest day on which any was taken. Dates are YYYY-MM-DD, so the
  // greatest text is the latest day.
  const fieldsSeen = pictures.filter(({ date }) => date === pictureDay).length;
  const marketedCrops = records.list("MarketedCrop").slice(0, 2);
  const people = records.list<PersonFields>("Person");
  const managers = people.filter(({ role }) => role === "admin" || role === "manager");

  // Takes the reader's id so that the sender is somebody else: the first manager in the list hears
  // from the second, and everybody else from the first.
  const writeAlerts = (personId: unknown) => {
    const sender = managers.find(({ id }) => id !== personId);
    // Moments are hours from now, so moment(-27) lies a little over a day back. The imagery alert
    // follows its pictures instead: 22:00 on their day, in the server's own time zone since the
    // text names none, and then turned into UTC.
    return [
      {
        type: "rainfall",
        title: rain ? `${rain} in of rain on ${wettestField?.name}` : "No rain since yesterday",
        body: "That is the most that any of your fields had in the last 24 hours.",
        data: wettest ? { fieldId: wettest.id } : {},
        created: moment(0),
      },
      {
        type: "market-prices",
        title: `Corn closed at ${formatCurrency(cornDay?.close)}`,
        body: `The day's change was ${formatCurrency(roundDecimal(cornDay?.netChange ?? 0, 2))}.`,
        data: { marketedCrops: marketedCrops.map(({ id }) => id) },
        created: moment(-20),
      },
      {
        type: "work-orders",
        title: "New activity: check the tile outlets",
        body: `${sender?.firstName} ${sender?.lastName} assigned it to you.`,
        data: {},
        created: moment(-27),
      },
      {
        type: "imagery",
        title: "New satellite images",
        body: `The sky was clear over ${fieldsSeen} of your fields.`,
        data: {},
        created: new Date(`${pictureDay}T22:00`).toISOString(),
      },
      {
        type: "news",
        title: "Weather history now goes back 30 years",
        body: "Compare this season's rain and heat with any season since then.",
        data: { url: "https://www.example.com/news/weather-history" },
        created: moment(-98),
      },
    ];
  };
  for (const person of people) {
    if (!person.enabled) continue;
    for (const alert of writeAlerts(person.id)) {
      // The alert's type decides here, before anything is stored, so a person has no record of an
      // alert that is not for them.
      if (!mayHearOf(person, alert.type)) continue;
      records.create("UserNotification", { ...alert, user: person.id });
    }
  }
};
