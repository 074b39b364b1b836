import type { FieldCropFragment } from "@/collection/graphql/generated";
import { useReading } from "../../useReading";
import { GET_FIELD_CROPS } from "../queries/getFieldCrops";

const none: FieldCropFragment[] = [];

interface FieldCropsOptions {
  fieldId: number;
  /** Without a year, the crops of all years are given. */
  year?: number;
}

/** What grows on one field. */
export const useFieldCropsByField = ({ fieldId, year }: FieldCropsOptions) => {
  const { data, ...state } = useReading(GET_FIELD_CROPS, {
    keepsFormer: false,
    variables: { fields: [fieldId], ...(year && { years: [year] }) },
  });
  return { ...state, fieldCrops: data?.fieldCrops ?? none };
};
