import { pick, pickBy } from "lodash-es";
import { ActivityInputInputSchema } from "@/collection/graphql/activities";
import type { MachineReference } from "@/components/equipment";
import { toLocalDay } from "@/lib/toLocalDay";
import type {
  ActivityBulkAttributes,
  ActivityCrop,
  ActivityFormData,
  ActivityKind,
  InputRow,
} from "./ActivityFormData";
import { getCategoryOptions } from "./getCategoryOptions";

/** What the form reads of an activity. Without an id it is copied, with one it is edited. */
export interface WritableActivity
  extends Pick<ActivityBulkAttributes, "acreage" | "crop" | "geometry" | "geometricCircumference">,
    Partial<Pick<ActivityFormData, "id" | "images" | "irrigation" | "isWorkOrder" | "notes">> {
  date: string;
  field?: ActivityCrop["field"];
  implements: readonly MachineReference[];
  inputs: readonly (Omit<InputRow, "product"> & { product: { id: number } })[];
  people: readonly { id: number }[];
  status: "CANCELLED" | "DONE" | "PLANNED";
  tractors: readonly MachineReference[];
  type: { id: number } | null;
}

/** What a new activity starts with. */
export interface ActivityDefaults {
  crop?: ActivityCrop;
  /** Reads "2024-04-15". */
  date?: string;
  isWorkOrder?: boolean;
  /** The id of a kind of work, or a category such as "PLANTING". */
  type?: number | string | null;
}

interface FormattedActivity {
  form: ActivityFormData;
  /** Missing when no crop is chosen yet. */
  bulkCreateAttributes?: ActivityBulkAttributes[];
}

const formDefaults: ActivityFormData = {
  /** Today, also on a page that has been open since yesterday. */
  get date() {
    return toLocalDay(new Date());
  },
  equipment: [],
  images: [],
  inputs: [],
  irrigation: null,
  notes: "",
  people: [],
  status: "COMPLETED",
};

const waterFields = ["amount", "amountRate", "amountUnit", "duration", "durationUnit"] as const;

/** The water of an activity as it is edited and sent. */
export const readIrrigation = (irrigation?: WritableActivity["irrigation"]) =>
  irrigation ? pick(irrigation, waterFields) : null;

/** Stored inputs may lack an amount or a unit, which must not keep the form from opening. */
const readInput = ({ product, ...input }: WritableActivity["inputs"][number]): InputRow =>
  ActivityInputInputSchema.cast(
    { ...input, product: product.id },
    { assert: false, stripUnknown: true },
  );

const isKnown = (value: unknown) => value !== undefined && value !== null;

const formatStoredActivity = (activity: WritableActivity): FormattedActivity => {
  const { crop, field, status } = activity;
  const known = pickBy(pick(activity, ["id", "images", "isWorkOrder", "notes"]), isKnown);
  return {
    form: {
      ...formDefaults,
      ...known,
      date: activity.date.slice(0, "YYYY-MM-DD".length),
      equipment: [...activity.implements, ...activity.tractors],
      inputs: activity.inputs.map(readInput),
      irrigation: readIrrigation(activity.irrigation),
      people: activity.people.map(({ id }) => id),
      status: status === "DONE" ? "COMPLETED" : status,
      type: activity.type?.id,
    },
    bulkCreateAttributes: [
      {
        ...pick(activity, ["acreage", "geometry", "geometricCircumference"]),
        crop: crop.field || !field ? crop : { ...crop, field },
      },
    ],
  };
};

const formatNewActivity = (
  { crop, date, isWorkOrder = false, type }: ActivityDefaults,
  activityTypes?: readonly ActivityKind[] | null,
): FormattedActivity => {
  const isWanted = ({ category, id }: ActivityKind) => id === type || category === type;
  const kind = type ? getCategoryOptions(activityTypes)?.find(isWanted) : undefined;
  return {
    form: {
      ...formDefaults,
      ...(date && { date }),
      ...(isWorkOrder && { status: "PLANNED" }),
      ...(kind && { type: kind.id }),
      isWorkOrder,
    },
    ...(crop && { bulkCreateAttributes: [{ crop, acreage: crop.acreage }] }),
  };
};

/** What the form starts with: a stored activity, or what its opener knows of a new one. */
export const formatActivityData = (
  activity?: WritableActivity | null,
  activityTypes?: readonly ActivityKind[] | null,
  defaults?: ActivityDefaults | null,
): FormattedActivity => {
  if (activity) return formatStoredActivity(activity);
  if (!defaults) return { form: { ...formDefaults } };
  return formatNewActivity(defaults, activityTypes);
};
