import { useQuery } from "@apollo/client/react";
import type { BasicFieldFragment } from "@/collection/graphql/generated";
import { getBasicField } from "../queries/getBasicField";

type KnownField = Partial<BasicFieldFragment> & { loading: boolean };

/** One field's own values beside `loading`, which stands alone until the field is known. */
export const useBasicField = ({ fieldId }: { fieldId: number }): KnownField => {
  const { data, loading } = useQuery(getBasicField, { variables: { fieldId } });
  return { ...data?.field, loading };
};
