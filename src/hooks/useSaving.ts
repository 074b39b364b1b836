import { useRef, useState } from "react";
import { notify } from "@/lib/channel";
import { NotSavedError, openSaving, type SavingOptions } from "@/lib/saving";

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
  const takeNoticeBack = useRef(() => {});

  const save = async (values: Values, toInput: (values: Values) => Input): Promise<Stored> => {
    takeNoticeBack.current();
    try {
      return await saving.save(values, toInput);
    } catch (error) {
      // The data client tells of most failures.
      const notice = error instanceof NotSavedError && error.notice;
      if (notice) takeNoticeBack.current = notify(notice);
      throw error;
    }
  };
  return { giveUp: saving.giveUp, save };
};
