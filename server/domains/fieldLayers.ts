import type { Domain } from "../domain.ts";
import { demandRight } from "../session/rights.ts";

/** Pictures, soil surveys and yield maps of the fields. They come from elsewhere: nobody edits them. */
export const fieldLayers: Domain = {
  resolvers: {
    Query: {
      getLatestSatelliteImages: (_, { fields, imageCount }, { person, records }) => {
        demandRight(person, "imagery", "read");
        const wanted = fields?.length ? fields : records.list("Field").map(({ id }) => id);
        return wanted.flatMap((field: number) =>
          records
            .related("FieldLayer", "field", field)
            .filter(({ type }) => type === "satellite.leaf")
            .sort((a, b) => String(b.date).localeCompare(String(a.date)))
            .slice(0, imageCount ?? 1),
        );
      },
    },
  },
};
