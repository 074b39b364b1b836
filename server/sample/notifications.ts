import maxBy from "lodash-es/maxBy.js";
import { getFieldRain } from "../domains/rainfall.ts";
import type { Sample } from "./sample.ts";

/** Alerts of every kind for everybody who can sign in. */
export const plantNotifications = ({ records, moment }: Sample) => {
  const wettest = maxBy(getFieldRain(records), ({ last24 }) => last24.total);
  const marketedCrops = records.list("MarketedCrop").slice(0, 2);
  const alerts = [
    {
      type: "rainfall",
      title: "Rain on your fields",
      body: `${wettest?.last24.total ?? 0} in fell in the last 24 hours.`,
      data: wettest ? { fieldId: wettest.id } : {},
      created: moment(0),
    },
    {
      type: "market-prices",
      title: "Corn is up 6 cents",
      body: "December corn closed higher for the third day in a row.",
      data: { marketedCrops: marketedCrops.map(({ id }) => id) },
      created: moment(-20),
    },
    {
      type: "work-orders",
      title: "An activity was assigned to you",
      body: "Ruth Halvorsen asks you to check the tile outlets.",
      data: {},
      created: moment(-27),
    },
    {
      type: "imagery",
      title: "New satellite images",
      body: "Clear pictures of your fields have arrived.",
      data: {},
      created: moment(-50),
    },
    {
      type: "news",
      title: "Weather history goes back 30 years",
      body: "Compare this season with any season since your parents farmed.",
      data: { url: "https://www.example.com/news/weather-history" },
      created: moment(-98),
    },
  ];
  for (const { id, enabled } of records.list("Person")) {
    if (!enabled) continue;
    for (const alert of alerts) records.create("UserNotification", { ...alert, user: id });
  }
};
