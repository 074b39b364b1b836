import { connect } from "@/hooks/connect";
import { useFieldOptions } from "./hooks/useFieldOptions";

/** Gives a component the choices of `useFieldOptions` as `chooserOptions`. */
export const withGroupedFieldsOptions = connect(() => ({ chooserOptions: useFieldOptions() }));
