// The map library's index needs a browser.
import { getArea } from "@/lib/map/geometry/overlay";
import type { ActivityValues } from "../../domains/activities/activityRecords.ts";
import type { FieldRecord } from "../../domains/fields/fieldRules.ts";
import type { Sample } from "../sample.ts";
import { createLookup } from "./createLookup.ts";
import { photographWork } from "./photographWork.ts";
import { recordDrive } from "./recordDrive.ts";

/**
 * Newest first, because the code below takes its few activities from the front of the list.
 */
const findDone = ({ records }: Sample, type: string) =>
  records
    .list<ActivityValues>("Activity", {
      status: "DONE",
      type: createLookup(records, ["ActivityType"])(type),
    })
    .sort((a, b) => b.date.localeCompare(a.date));

const recorded = 3;

/** Some work was recorded by the machine's own phone, some came from a maker's data service. */
export const recordMachines = (sample: Sample) => {
  const { random, records } = sample;
  const plantings = findDone(sample, "Planting").flatMap((activity) => {
    // The first ring of a polygon is its outline and further rings are holes, so a single ring
    // means no pond. Land that is missing or in several parts is dropped as well, by the empty
    // array.
    const land = getArea(records.demand<FieldRecord>("Field", activity.field).geometry);
    // Nobody drives straight through a pond.
    return land?.type === "Polygon" && land.coordinates.length === 1 ? { activity, land } : [];
  });

  // The cut comes after the filter, so unsuitable fields don't use up any of the three places.
  for (const [index, { activity, land }] of plantings.slice(0, recorded).entries()) {
    // A drive gives no recording without frames, one below 600 frames and two from there on.
    const recordings = recordDrive(land, `${activity.date}T13:10:00.000Z`, random).map(
      (recording) => records.create("AARRecording", recording).id,
    );
    // The newest planting has index 0 and gets no photo.
    const images = index ? [photographWork(sample, "rows")] : [];
    records.update("Activity", activity.id, { images, isAAR: true, recordings });
  }
  for (const { id } of findDone(sample, "Harvesting").slice(0, 8)) {
    records.update("Activity", id, { isMachineData: true, machineDataProviders: ["JOHN_DEERE"] });
  }
};
