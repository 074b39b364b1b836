/*
 * Keeps the working copy of a field while the user edits it. The first copy comes from a
 * suspending query, or starts nearly empty for a new field; changes are then merged over the
 * latest draft.
 */
import { skipToken, useSuspenseQuery } from "@apollo/client/react";
import { pick } from "lodash-es";
import { useState } from "react";
import { GET_FIELD } from "@/collection/graphql/fields";
import type { FieldDraft } from "@/components/map/boundary";

const useFirstDraft = (id?: number): FieldDraft => {
  const { data } = useSuspenseQuery(
    GET_FIELD,
    id === undefined ? skipToken : { variables: { fieldId: id } },
  );
  if (id === undefined) return { commodityId: null };
  if (!data?.field) throw new Error(`There is no field ${id}`);
  return pick(data.field, ["acreage", "geometry", "geometricCircumference", "id", "name"]);
};

/** What the user makes of an existing field, or of a new one. */
export const useFieldDraft = (id?: number) => {
  // State keeps the first value, so a later cache update doesn't replace what the edit started
  // from.
  const [stored] = useState(useFirstDraft(id));
  const [draft, setDraft] = useState(stored);
  const [hasChanged, setChanged] = useState(false);

  const change = (values: Partial<FieldDraft>) => {
    setDraft((latest) => ({ ...latest, ...values }));
    setChanged(true);
  };
  const reset = () => {
    setDraft({});
    setChanged(false);
  };
  return { draft, hasChanged, change, reset, stored };
};
