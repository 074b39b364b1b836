import { type ReactNode, useEffect, useReducer, useRef } from "react";

interface FormState {
  disabled: boolean;
  error?: ReactNode;
}

const firstField = "input:enabled, select:enabled";
const firstWrongField = '[aria-invalid="true"]';

/**
 * Keeps the focus where the user goes on: in the first field of a new screen, in the first wrong one
 * after a submission, and after a failed request, which had disabled the controls, where it was.
 */
export const useFormFocus = ({ disabled, error }: FormState) => {
  const form = useRef<HTMLFormElement>(null);
  const message = useRef<HTMLDivElement>(null);
  const lastPlace = useRef<HTMLElement>(null);
  const [submissions, countSubmission] = useReducer((count: number) => count + 1, 0);

  useEffect(() => {
    form.current?.querySelector<HTMLElement>(firstField)?.focus({ preventScroll: true });
  }, []);

  // biome-ignore lint/correctness/useExhaustiveDependencies: each submission has its own wrong fields
  useEffect(() => {
    form.current?.querySelector<HTMLElement>(firstWrongField)?.focus();
  }, [submissions]);

  // biome-ignore lint/correctness/useExhaustiveDependencies: the same message may come again
  useEffect(() => {
    if (!error) return;
    message.current?.scrollIntoView?.({ block: "nearest" });
    if (document.activeElement !== document.body) return;
    const field = form.current?.querySelector<HTMLElement>(firstField);
    const place = lastPlace.current?.matches(":enabled") ? lastPlace.current : field;
    place?.focus({ preventScroll: true });
  }, [disabled, error]);

  const followSubmission = () => {
    const { activeElement } = document;
    lastPlace.current = activeElement instanceof HTMLElement ? activeElement : null;
    countSubmission();
  };

  return { form, message, followSubmission };
};
