import { isEqual } from "lodash-es";
import {
  askAboutChange,
  createChangeKey,
  demandUnchanged,
  explainFailure,
  getLatestMoment,
  giveUpChange,
  isUnanswered,
  nameChange,
  settleGivenUp,
  statusOf,
  untilGivenUp,
} from "@/lib/ajax";
import { getCancelSignal } from "./cancelling";
import { inOrder } from "./inOrder";
import { type Held, layChanges } from "./layChanges";
import { NotSavedError } from "./NotSavedError";
import { markRefusal } from "./refusals";
import { tellsNothing } from "./tellsNothing";

/** One change on its way. Whoever sends it hands all of this on. */
export interface Change {
  /** By these the server knows the change again. */
  headers: Record<string, string>;
  /** Whether the form itself marks what the server has refused. */
  isMarked?: (failure: unknown) => boolean;
  /** Ends the sending when the user gives up. */
  signal: AbortSignal;
  /** The same for all tries, so that a success takes the notice of a failure back. */
  topic: string;
}

/** How one kind of record is created, read and changed. */
export interface RecordRequests<Values, Stored extends { id: number }> {
  /** The records' type. */
  type: string;
  create: (values: Values, change: Change) => Promise<Stored | null | undefined>;
  /** Asks the server, past every cache. */
  read: (id: number) => Promise<Stored | null | undefined>;
  update: (id: number, values: Values, change: Change) => Promise<Stored | null | undefined>;
}

/** The same for a form that adds none. */
export type ChangeRequests<Values, Stored extends { id: number }> = Omit<
  RecordRequests<Values, Stored>,
  "create"
>;

export interface SavingOptions<
  Values,
  Input,
  Stored extends { id: number },
  Opened extends { id: number } = Stored,
> {
  requests: RecordRequests<Input, Stored> | ChangeRequests<Input, Stored>;
  /** The record as the form found it. Without one the first save creates it. */
  record?: Opened;
  /** All that is sent of a record, whether the form shows it or not; of none, what a new one starts with. */
  toValues: (record?: Opened | Stored) => Values;
  /** What the change is about, where each try is a saving of its own. */
  topic?: string;
}

/** A change without an answer: the farm may have made it. */
interface Unanswered<Values, Stored> {
  key: string;
  values: Values;
  send: (change: Change) => Promise<Stored | null | undefined>;
}

const NOT_FOUND = 404;

/**
 * Stores the record of one form, from its opening to its success, however often the user tries:
 *
 * - A new record is stored once. After a lost answer the next try first asks what became of the last.
 * - Only what the user has changed is changed. The rest stays as the farm holds it at that moment.
 * - Changes of one record keep their order, and none is made once the user has given it up.
 */
export const openSaving = <
  Values extends object,
  Input,
  Stored extends { id: number },
  Opened extends { id: number } = Stored,
>({
  requests,
  record,
  toValues,
  topic = createChangeKey(),
}: SavingOptions<Values, Input, Stored, Opened>) => {
  const patience = new AbortController();
  const { signal } = patience;
  let stored: Stored | undefined;
  let held: Held<Values> = { sent: toValues(record), stored: toValues(record) };
  let unanswered: Unanswered<Values, Stored> | undefined;

  const send = async (change: Unanswered<Values, Stored>, headers: Record<string, string>) => {
    unanswered = change;
    try {
      signal.throwIfAborted();
      const answer = await change.send({ headers, isMarked: markRefusal, signal, topic });
      if (!answer) throw new Error(`The server answered without the ${requests.type}`);
      unanswered = undefined;
      stored = answer;
    } catch (error) {
      if (!isUnanswered(error)) unanswered = undefined;
      const isGivenUp = signal.aborted;
      const isMarked = !isGivenUp && markRefusal(error);
      throw new NotSavedError(`The ${requests.type} is not saved`, {
        cause: error,
        isGivenUp,
        isMarked,
      });
    }
    held = { sent: change.values, stored: toValues(stored) };
    return stored;
  };

  const begin = (values: Values, request: Unanswered<Values, Stored>["send"], conditions = {}) => {
    const key = createChangeKey();
    return send({ key, values, send: request }, { ...nameChange(key), ...conditions });
  };

  /** Whether the farm has made the change whose answer was lost. */
  const wasMade = async (change: Unanswered<Values, Stored>) => {
    try {
      await send(change, askAboutChange(change.key));
      return true;
    } catch (error) {
      // A refusal, as a rule with status 409, says that it was not made. It won't be any more.
      if (!tellsNothing(Object(error).cause)) return false;
      unanswered = change;
      throw error;
    }
  };

  const readCurrent = async (id: number) => {
    // The next form of the record need not wait for this one.
    const reading = untilGivenUp(requests.read(id), signal);
    const current = await reading.catch((cause: unknown) => {
      if (statusOf(cause) === NOT_FOUND) return undefined;
      const notice = explainFailure(cause);
      const isGivenUp = signal.aborted;
      throw new NotSavedError(`The ${requests.type} can't be read`, { cause, isGivenUp, notice });
    });
    if (!current) {
      const notice = explainFailure({ status: NOT_FOUND });
      throw new NotSavedError(`The ${requests.type} has gone`, { notice });
    }
    return current;
  };

  /** Somebody may change the record between the reading and the change. Then it is read anew. */
  const update = async (
    id: number,
    values: Values,
    toInput: (values: Values) => Input,
    tries = 3,
  ): Promise<Stored> => {
    const conditions = demandUnchanged(id, getLatestMoment());
    const current = await readCurrent(id);
    const input = toInput(layChanges(held, values, toValues(current)));
    try {
      return await begin(values, (change) => requests.update(id, input, change), conditions);
    } catch (error) {
      const isChanged = statusOf(Object(error).cause) === 412;
      if (isChanged && tries > 1) return update(id, values, toInput, tries - 1);
      throw error;
    }
  };

  const saveInTurn = async (values: Values, toInput: (values: Values) => Input) => {
    const isMade = unanswered && (await wasMade(unanswered));
    const { id } = stored ?? record ?? {};
    if (id === undefined) {
      if (!("create" in requests)) throw new Error(`No ${requests.type} is created here`);
      const input = toInput(values);
      return begin(values, (change) => requests.create(input, change));
    }
    if (stored && isMade && isEqual(values, held.sent)) return stored;
    return update(id, values, toInput);
  };

  const giveUp = () => {
    patience.abort();
    if (!unanswered) return;
    giveUpChange(unanswered.key);
    // Should the server not hear of it now, the next change tells.
    settleGivenUp().catch(() => {});
  };
  // A file or a group is deleted by changing the records that have it.
  getCancelSignal()?.addEventListener("abort", giveUp);

  return {
    /** `toInput` makes of the values what travels. */
    save: (values: Values, toInput: (values: Values) => Input): Promise<Stored> =>
      inOrder(`${requests.type} ${(stored ?? record)?.id ?? topic}`, () =>
        saveInTurn(values, toInput),
      ),

    /** The user closes the form: a change that is still on its way shall not be made any more. */
    giveUp,
  };
};
