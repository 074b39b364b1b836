import type { ReactiveVar } from "@apollo/client";
import type { FieldRainfall } from "./fieldRainfall";

interface Refresh<Rain> {
  variable: ReactiveVar<FieldRainfall<Rain>>;
  load: () => Promise<[fieldId: number, rain: Rain][]>;
  isSame: (one: Rain, other: Rain) => boolean;
}

/**
 * Sets the rain of all fields anew. A field without news keeps its record, so that only what shows a
 * change is drawn again.
 */
export const replaceRainfall = async <Rain>({ variable, load, isSame }: Refresh<Rain>) => {
  try {
    const answer = await load();
    const known = variable();
    const keepKnown = ([fieldId, rain]: [number, Rain]): [number, Rain] => {
      const before = known?.get(fieldId);
      return [fieldId, before && isSame(before, rain) ? before : rain];
    };
    variable(new Map(answer.map(keepKnown)));
  } catch (error) {
    // Who waits for the first answer must learn that there is none.
    variable(variable() ?? null);
    throw error;
  }
};
