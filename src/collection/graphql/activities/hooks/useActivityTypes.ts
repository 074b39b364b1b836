import { useReading } from "../../useReading";
import { GET_ACTIVITY_TYPES_AND_CATEGORIES } from "../queries/getActivityTypes";

/** The farm's kinds of work, and the categories that they fall into. */
export const useActivityTypes = () => {
  const { data, ...reading } = useReading(GET_ACTIVITY_TYPES_AND_CATEGORIES, {
    fetchPolicy: "cache-first",
  });
  return { ...reading, activityTypes: data?.activityTypes, categories: data?.categories };
};
