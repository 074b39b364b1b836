import type { Sample } from "./sample.ts";

/** The farm's people have used the application for a while. */
export const plantConfig = ({ records }: Sample) => {
  for (const { id } of records.list("Person")) {
    records.create("PersonalConfig", {
      person: id,
      values: {
        activity_sort_criteria: "date",
        did_onboarding: true,
        field_sort_criteria: "default",
        field_view_type: "cards",
        map_bounds: { center: "41.9930, -93.4290", zoom: 13 },
      },
    });
  }
};
