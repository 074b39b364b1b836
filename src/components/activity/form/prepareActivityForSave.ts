import { partition, pick } from "lodash-es";
import { ActivityInputInputSchema } from "@/collection/graphql/activities";
import type { ActivityInputInput, ActivityStatus } from "@/collection/graphql/generated";
import type { ActivityBulkAttributes, ActivityFormData, InputRow } from "./ActivityFormData";

const prepareInput = (row: InputRow): ActivityInputInput => {
  const { amountUnit, ...input } = ActivityInputInputSchema.cast(row, { stripUnknown: true });
  if (!amountUnit) throw new Error("An input without a unit can't be stored");
  const hasArea = typeof input.area === "number";
  return { ...input, amountUnit, areaUnit: hasArea ? (input.areaUnit ?? "ACRE") : null };
};

/** The form as it is sent, but for what differs from crop to crop. */
export const prepareActivityForSave = (form: ActivityFormData) => {
  const { equipment, images, inputs } = form;
  const status: ActivityStatus = form.status === "COMPLETED" ? "DONE" : form.status;
  const [machines, tractors] = partition(
    equipment,
    ({ __typename }) => __typename === "Implement",
  ).map((list) => list.map(({ id }) => id));
  return {
    ...pick(form, ["date", "id", "irrigation", "isWorkOrder", "notes", "people", "type"]),
    images: images.map((image) => pick(image, ["filepickerId", "name", "s3Id", "url"])),
    implements: machines,
    inputs: inputs.map(prepareInput),
    status,
    tractors,
  };
};

/** What is typed may end in a point, or be gone. */
export const readAcres = (acres?: number | string | null): number => Number(acres) || 0;

const prepareCrop = ({ acreage, crop, ...shape }: ActivityBulkAttributes) => ({
  ...pick(shape, ["geometry", "geometricCircumference"]),
  acreage: readAcres(acreage),
  crop: crop.id,
});

/** What differs from crop to crop, as it is sent. */
export const prepareCropData = (bulkCreateAttributes: readonly ActivityBulkAttributes[]) =>
  bulkCreateAttributes.map(prepareCrop);

/** One activity as it is sent. */
export const prepareForUpdate = <Activity extends object>(
  activity: Activity,
  attributes: ActivityBulkAttributes,
) => ({ ...activity, ...prepareCrop(attributes) });
