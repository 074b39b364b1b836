import type { ReactNode } from "react";
import { GET_FIELD, getBasicFieldsData, getFieldStats } from "@/collection/graphql/fields";
import { joinReadings, useReading } from "@/collection/graphql/useReading";
import { ReadingView, Redirect } from "@/components/ro-ru/feedback";

interface FieldAddRecordsProps {
  children: ReactNode;
  /** Of the field that is changed; without one a field is added. */
  id?: number;
}

const fetchPolicy = "cache-first";

/** Draws the map for a field once the field and its neighbours are known: the map finds them cached. */
export const FieldAddRecords = ({ children, id }: FieldAddRecordsProps) => {
  const isNew = id === undefined;
  const field = useReading(GET_FIELD, {
    fetchPolicy,
    skip: isNew,
    variables: { fieldId: id ?? 0 },
  });
  const farm = {
    fields: useReading(getBasicFieldsData, { fetchPolicy }),
    stats: useReading(getFieldStats, { fetchPolicy }),
  };

  if (field.isUnknown || field.data?.field === null) return <Redirect to="fields" />;
  return (
    <ReadingView of={joinReadings(isNew ? farm : { ...farm, field })} subject="Your fields">
      {() => children}
    </ReadingView>
  );
};
