import type { CropRecord } from "../../domains/fields/cropRules.ts";
import type { Sample } from "../sample.ts";
import type { Book } from "./createBook.ts";
import { seasons } from "./seasons.ts";

/** Nobody plans summer's spraying in winter, but everybody knows what will be planted. */
const farthestAhead = 45;

const oneDay = 86_400_000;
const addDays = (date: string, days: number) =>
  new Date(Date.parse(date) + days * oneDay).toISOString().slice(0, 10);

/** Returns the way to plan one crop's work from before planting to harvest, as far as it is known by now. */
export const createPlanner = ({ day, random }: Sample) => {
  const [today, horizon] = [day(0), day(farthestAhead)];

  return function* planSeason(crop: CropRecord, commodity: string): Generator<Parameters<Book>> {
    const season = seasons[commodity];
    if (!season) return;
    const due = `${crop.cropYear}-${season.planting}`;
    const start = crop.plantingDate ?? (due > today ? due : addDays(today, random.whole(1, 6)));
    for (const pass of season.passes) {
      const date = addDays(start, random.whole(...pass.days));
      if (!random.happens(pass.chance ?? 1)) continue;
      if (pass.type === "Planting") {
        const inputs = [random.pick(season.seeds), ...(pass.inputs ?? [])];
        yield [crop, date, { ...pass, inputs }, { status: date > today ? "PLANNED" : "DONE" }];
      } else if (date <= horizon) {
        yield [crop, date, pass];
      }
    }
  };
};
