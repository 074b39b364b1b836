import type { ComponentType } from "react";
import { useFieldData } from "@/collection/graphql/fields";
import type { BasicFieldFragment } from "@/collection/graphql/generated";
import { LoadingWrapper } from "@/components/ro-ru/feedback";

interface FieldsProps {
  /** Absent when the fields could not be read. */
  fields?: BasicFieldFragment[];
}

/** Gives a component the farm's fields, and shows a spinner until they are there. */
export const withBasicFields = <Props extends object>(
  Component: ComponentType<Props & FieldsProps>,
) => {
  const WithBasicFields = (props: Props) => {
    const { fields, loading } = useFieldData();
    if (!fields && loading) return <LoadingWrapper />;
    return <Component {...props} fields={fields} />;
  };
  return WithBasicFields;
};
