import { type ReactNode, useState } from "react";
import { type FieldErrors, hasErrors } from "./validation";

interface SubmissionOptions<Values> {
  validate: (values: Values) => FieldErrors;
  /** Fails when the server refuses or doesn't answer. */
  send: (values: Values) => Promise<void>;
  /** What to tell the user about a failure. */
  explain: (failure: unknown) => ReactNode;
}

/** Sends a form's values once they are valid, and tells how far it has come. */
export const useSubmission = <Values>({ validate, send, explain }: SubmissionOptions<Values>) => {
  const [formErrors, setFormErrors] = useState<FieldErrors>({});
  const [error, setError] = useState<ReactNode>("");
  const [loading, setLoading] = useState(false);

  const submit = async (values: Values) => {
    const errors = validate(values);
    setFormErrors(errors);
    if (hasErrors(errors)) return;

    setLoading(true);
    try {
      await send(values);
    } catch (failure) {
      setError(explain(failure));
      setLoading(false);
    }
  };

  return { error, formErrors, loading, setError, submit };
};
