import { cloneDeep } from "lodash-es";
import { useId, useRef } from "react";
import { type DefaultValues, type FieldValues, type UseFormReturn, useForm } from "react-hook-form";
import type { AnyObjectSchema } from "yup";
import { leadToDoubt } from "@/components/ro-ru/form";
import { useBusy } from "@/hooks/useBusy";
import { useChange } from "@/hooks/useChange";
import type { Change } from "@/lib/saving";
import { createResolver } from "./createResolver";

interface SchemaFormOptions<Values extends FieldValues> {
  /** Says what is right, and what the rows are called. */
  schema: AnyObjectSchema;
  /** What the rows show at first, every field among it. */
  values: Values;
  /** What the schema's rules ask for beside the values, by names such as "$commodities". */
  context?: object;
  /** Gets the values as they are shown. The form counts as saving until it is done. */
  onSubmit: (values: Values, change: Change) => Promise<unknown>;
}

export interface SchemaForm<Values extends FieldValues = FieldValues>
  extends UseFormReturn<Values, object | undefined> {
  /** A button outside the form names it, to submit it. */
  id: string;
  schema: AnyObjectSchema;
  isSaving: boolean;
  /** Goes with what the form's other buttons send, so that it is given up too. */
  change: Change;
  /** Saves what is right, else marks what is wrong. While it saves, nothing more happens. */
  submit: () => Promise<void>;
  /** The user closes the form: what it has sent shall not be stored any more. */
  giveUp: () => void;
}

/** The state of a form whose schema says what is right. For records take `useRecordForm`. */
export const useSchemaForm = <Values extends FieldValues>({
  context,
  onSubmit,
  schema,
  values,
}: SchemaFormOptions<Values>): SchemaForm<Values> => {
  const id = useId();
  const isBusy = useRef(false);
  // The library's own state begins before it has judged the form.
  const [isSaving, run] = useBusy();
  const { change, giveUp } = useChange();
  const form = useForm<Values, object | undefined>({
    context,
    // The library's own type has every field optional.
    defaultValues: values as DefaultValues<Values>,
    mode: "onTouched",
    resolver: createResolver<Values>(schema),
    // The rows tell better which is first, and some have no control that the library knows.
    shouldFocusError: false,
  });

  const submit = async () => {
    if (isBusy.current) return;
    isBusy.current = true;
    try {
      // The library writes what is typed from now on into the lists it has handed out.
      await form.handleSubmit(() => {
        // A grey button gets here without submitting the form.
        if (leadToDoubt(document.getElementById(id))) return;
        return run(() => onSubmit(cloneDeep(form.getValues()), change));
      })();
    } finally {
      isBusy.current = false;
    }
  };

  return { ...form, change, giveUp, id, isSaving, schema, submit };
};
