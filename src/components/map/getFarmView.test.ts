/*
 * Each row pairs a saved view with the centre and zoom expected. The last row is sent to the farm
 * because its centre is the default one, so its zoom of 5 is dropped too.
 */
import { expect, it } from "vitest";
import { getFarmView } from "./getFarmView";

const farm = { enterprise: { address: "1 Main St", latlng: "42.02,-93.45" } };

it.each([
  ["where the user left it", { center: "40.5,-90.25", zoom: 11 }, [40.5, -90.25], 11],
  ["no nearer than there are pictures", { center: "40.5,-90.25", zoom: 20 }, [40.5, -90.25], 19],
  ["at a usual distance", { center: "40.5,-90.25", zoom: 0 }, [40.5, -90.25], 14],
  [
    "at the farm, when the user has left no map yet",
    { center: "39.833333, -98.583333", zoom: 5 },
    [42.02, -93.45],
    14,
  ],
])("opens %s", (_, saved, center, zoom) => {
  expect(getFarmView(saved, farm)).toEqual({ center, zoom });
});
