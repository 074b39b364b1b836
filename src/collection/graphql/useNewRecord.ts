import { useRef, useState } from "react";
import { isUnanswered } from "@/lib/ajax";
import { notify } from "@/lib/channel";

interface NewRecord<Values, Known, Created, Updated> {
  create: (values: Values) => Promise<Created>;
  /** Asks the server for its list, and picks the record that these values have made. */
  find: (sent: Values) => Promise<Known | undefined>;
  update: (known: Known, values: Values) => Promise<Updated>;
}

const lostMessage =
  "There was no answer to your request. Please check your connection and try again.";

/**
 * Lets a form store its new record once, however often it tries. When an answer is lost, the farm may
 * hold the record already: the next try looks for it, and changes it to what the form says by then.
 * `sent` holds the values that may be stored without the form's knowing.
 */
export const useNewRecord = <Values, Known, Created, Updated>({
  create,
  find,
  update,
}: NewRecord<Values, Known, Created, Updated>) => {
  const [sent, setSent] = useState<Values>();
  /** Is kept, as a change without an answer may have made the record another than was sent. */
  const found = useRef<Known>(undefined);

  const findSent = async () => {
    if (!sent) return undefined;
    try {
      found.current ??= await find(sent);
      return found.current;
    } catch (error) {
      // The data client tells of changes without an answer, and leaves questions to who asks them.
      if (isUnanswered(error)) notify(lostMessage);
      throw error;
    }
  };

  const save = async (values: Values): Promise<Created | Updated> => {
    const known = await findSent();
    try {
      const answer = await (known ? update(known, values) : create(values));
      setSent(undefined);
      found.current = undefined;
      return answer;
    } catch (error) {
      if (known) throw error;
      setSent(isUnanswered(error) ? values : undefined);
      // Whoever gives up now finds the record in its list, if it is there.
      if (isUnanswered(error)) find(values).catch(() => {});
      throw error;
    }
  };

  return { save, sent };
};
