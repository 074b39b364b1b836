import { useQuery } from "@apollo/client/react";
import { range } from "lodash-es";
import { useMemo } from "react";
import { marketingClient } from "@/collection/graphql/clients";
import { getFieldCropYears } from "../queries/getFieldCropYears";

const newest = new Date().getFullYear() + 2;

/** The years that crops can be chosen for, the newest first. */
export const CROP_YEARS = range(newest, newest - 23);

/** The selectable crop years, and whether anything grows in them: on one field, or on the farm. */
export const useCropYears = ({ fieldId }: { fieldId?: number } = {}) => {
  const { data } = useQuery(getFieldCropYears, {
    client: marketingClient,
    variables: { years: CROP_YEARS, ...(fieldId !== undefined && { fields: [fieldId] }) },
  });
  return useMemo(() => {
    const used = new Set(data?.fieldCrops.map(({ cropYear }) => cropYear));
    return CROP_YEARS.map((year) => ({ used: used.has(year), year }));
  }, [data]);
};
