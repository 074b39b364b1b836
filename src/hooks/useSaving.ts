import { useState } from "react";
import { NotSavedError, openSaving, type SavingOptions } from "@/lib/saving";
import { useWarning } from "./useWarning";

/**
 * Stores the record of a form that keeps its own state, however often it takes: `openSaving` tells how.
 * It rejects when the record is not stored; the user has been told by then. Forms with a schema take
 * `useRecordForm`.
 */
export const useSaving = <
  Values extends object,
  Input,
  Stored extends { id: number },
  Opened extends { id: number } = Stored,
>(
  options: SavingOptions<Values, Input, Stored, Opened>,
) => {
  const [saving] = useState(() => openSaving(options));
  const { takeBack, warn } = useWarning();

  const save = async (values: Values, toInput: (values: Values) => Input): Promise<Stored> => {
    takeBack();
    try {
      return await saving.save(values, toInput);
    } catch (error) {
      // The data client tells of most failures.
      const notice = error instanceof NotSavedError && error.notice;
      if (notice) warn(notice);
      throw error;
    }
  };
  return { giveUp: saving.giveUp, save };
};
