import { useMemo } from "react";
import type { AnyObjectSchema } from "yup";
import { useFormSchema } from "./FormProvider";

/** What the kinds of description have in common. */
interface FieldDescription {
  type?: string;
  label?: string;
  nullable?: boolean;
  optional?: boolean;
}

const describeField = (name: string, schema?: AnyObjectSchema) => {
  const field: FieldDescription = schema?.describe().fields[name] ?? {};
  const { label = null, nullable = true, optional = true } = field;
  return { label, optional: nullable || optional };
};

/** What the form's schema says of the row of a field: its label, and whether it may be left out. */
export const useRowHeader = (name: string) => {
  const schema = useFormSchema();
  return useMemo(() => describeField(name, schema), [name, schema]);
};
