import { useQuery } from "@apollo/client/react";
import type { FieldCropFragment } from "@/collection/graphql/generated";
import { GET_FIELD_CROPS } from "../queries/getFieldCrops";

const none: FieldCropFragment[] = [];

interface FieldCropsOptions {
  fieldId: number;
  /** Without a year, the crops of all years are given. */
  year?: number;
}

/** What grows on one field. */
export const useFieldCropsByField = ({ fieldId, year }: FieldCropsOptions) => {
  const { data, error, loading } = useQuery(GET_FIELD_CROPS, {
    variables: { fields: [fieldId], ...(year && { years: [year] }) },
  });
  return { error, fieldCrops: data?.fieldCrops ?? none, loading };
};
