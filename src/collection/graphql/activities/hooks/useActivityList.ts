import { useReading } from "../../useReading";
import { getActivityList } from "../queries/getActivityList";

/** What narrows the list; an empty value narrows nothing. */
interface ActivityListScope {
  cropId?: number | null;
  cropYear?: number | null;
  fieldId?: number | null;
}

/** The work of a field, a crop or a year. Shows the cached list at once, and always asks the server. */
export const useActivityList = ({ cropId, cropYear, fieldId }: ActivityListScope) => {
  const { data, ...state } = useReading(getActivityList, {
    keepsFormer: false,
    variables: {
      ...(cropYear && { cropYear }),
      ...(fieldId && { fields: [fieldId] }),
      ...(cropId && { crops: [cropId] }),
    },
  });
  return { ...state, activities: data?.activities ?? undefined };
};
