import { useState } from "react";
import type { ActivityBulkAttributes, ActivityFormData, ActivityKind } from "./ActivityFormData";
import { validate } from "./activityFormValidator";
import {
  type ActivityDefaults,
  formatActivityData,
  readIrrigation,
  type WritableActivity,
} from "./formatActivityData";

interface ActivityFormOptions {
  activity?: WritableActivity;
  activityTypes: readonly ActivityKind[];
  defaults?: ActivityDefaults;
}

const categoriesWithInputs = ["FERTILIZING", "IRRIGATING", "OTHER", "PLANTING", "SPRAYING"];

/** What is filled in, and what of it counts. */
export const useActivityForm = ({ activity, activityTypes, defaults }: ActivityFormOptions) => {
  const [start] = useState(() => formatActivityData(activity, activityTypes, defaults));
  const [form, setForm] = useState(start.form);
  const [crops, changeCrops] = useState<readonly ActivityBulkAttributes[]>(
    start.bulkCreateAttributes ?? [],
  );

  const findKind = (id?: number | null) => activityTypes.find((kind) => kind.id === id);
  const activityType = findKind(form.type);
  const category = activityType?.category;
  const hasInputs = category !== undefined && categoriesWithInputs.includes(category);
  // Rows that another kind of work has hidden wait for a change back, and are not stored.
  const isHidden = !hasInputs && form.type !== start.form.type;
  const filledIn: ActivityFormData = isHidden ? { ...form, inputs: [] } : form;

  const change = (changes: Partial<ActivityFormData>) =>
    setForm((current) => ({ ...current, ...changes }));

  /** The water of one kind of irrigation is that of the next as well. */
  const changeType = (kind: ActivityKind) => {
    const isIrrigating = kind.category === "IRRIGATING";
    const storedWater = isIrrigating ? readIrrigation(activity?.irrigation) : null;
    const irrigation = isIrrigating && category === "IRRIGATING" ? form.irrigation : storedWater;
    change({ irrigation, type: kind.id });
  };

  return {
    form,
    filledIn,
    activityType,
    category,
    hasInputs,
    isValid: validate(filledIn, crops),
    change,
    changeType,
    /** The chosen field crops, each with its own area. */
    crops,
    changeCrops,
  };
};
