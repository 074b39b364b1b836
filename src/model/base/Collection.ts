import Backbone from "backbone";
import { mapValues } from "lodash-es";
import { ajax, isUnanswered, settleGivenUp } from "@/lib/ajax";
import { type Change, openSaving, type RecordRequests } from "@/lib/saving";
import { Model } from "./Model";
import { type SyncMarks, type SyncMethod, sync } from "./sync";

type Values = Record<string, unknown>;
type Stored = Values & { id: number };

/** Forms hand numbers back as texts, and nothing as an empty text. */
const isSame = (value: unknown, before: unknown) => {
  const [now, then] = [value, before].map((each) => String(each ?? "").trim());
  return now === then || (now !== "" && then !== "" && Number(now) === Number(then));
};

/**
 * The records of one resource, read once and then kept in step by the screens that change them.
 * A subclass hands its record class and order to the constructor: fields come too late for records
 * given there.
 */
export class Collection<Entry extends Model = Model>
  extends Backbone.Collection<Entry>
  implements SyncMarks
{
  /** Used in the texts of the record editors, as "bins". */
  name = "";
  declare saving?: boolean;
  declare hasChangedSinceSync?: boolean;
  declare request?: Promise<unknown>;
  changes = 0;
  /** Whether the last read failed, so that records may be missing or old; undefined before the first. */
  isUnread?: boolean;
  #primed?: Promise<unknown>;

  /** Reads the collection the first time; a failed read is not repeated. */
  prime(): Promise<unknown> {
    this.#primed ??= this.fetch();
    return this.#primed;
  }

  override fetch(options?: Backbone.RequestOptions): Promise<unknown> {
    const reading = super.fetch(options);
    const settle = (isUnread: boolean) => () => {
      this.isUnread = isUnread;
      this.trigger("read");
    };
    reading.then(settle(false), settle(true));
    return reading;
  }

  sync(method: SyncMethod, _: this, options: Backbone.RequestOptions): Promise<unknown> {
    return sync(method, this, options);
  }

  /**
   * Opens the saving of one record, for a form from its opening to its success. The record changes only
   * when the server has agreed, and only in what was changed: `openSaving` tells more.
   */
  openSaving(record: Entry) {
    const opened: Values = { ...record.attributes };
    const saving = openSaving<Values, Values, Stored>({
      record: record.isNew() ? undefined : { ...opened, id: Number(record.id) },
      requests: this.#requests(),
      toValues: (stored) => stored ?? {},
    });
    const keepSame = (value: unknown, name: string) =>
      !record.isNew() && isSame(value, opened[name]) ? opened[name] : value;

    const save = async (values: Entry["attributes"]): Promise<Entry> => {
      const changed = mapValues<Values, unknown>({ ...opened, ...values }, keepSame);
      try {
        const stored = await saving.save(changed, (input) => input);
        this.changes += 1;
        record.set(stored);
      } catch (failure) {
        // The farm may hold the change, or another one, or not the record any more.
        this.#readAgain();
        throw failure;
      }
      record.hasChangedSinceSync = false;
      const stored = this.add(record, { merge: true });
      if (this.comparator) this.sort();
      return stored;
    };
    return { giveUp: saving.giveUp, save };
  }

  /** Changes some values of a record at once, without a form. */
  store(record: Entry, values: Entry["attributes"]): Promise<Entry> {
    return this.openSaving(record).save(values);
  }

  #requests(): RecordRequests<Values, Stored> {
    const url = typeof this.url === "string" ? this.url : this.url();
    const send = (type: string, path: string, data: Values, { headers, signal }: Change) =>
      ajax<Stored>({
        contentType: "application/json",
        data,
        headers,
        signal,
        type,
        url: path,
      });
    return {
      type: url,
      create: (values, change) => send("POST", url, values, change),
      read: (id) => ajax<Stored>(`${url}/${id}`),
      update: (id, values, change) => send("PUT", `${url}/${id}`, values, change),
    };
  }

  /** Deletes a record, which stays until the server has agreed. */
  async discard(record: Entry): Promise<void> {
    try {
      await record.destroy({ wait: true });
      this.changes += 1;
    } catch (failure) {
      record.saving = false;
      if (isUnanswered(failure)) await this.#readAgain();
      if (this.get(record)) throw failure;
    }
  }

  /** Sends all new and valid records in one request; nothing when there is none. */
  post(): Promise<Entry[]> | undefined {
    const records = this.models.filter((record) => record.isNew() && record.isValid());
    return records.length > 0 ? this.#postRecords(records) : undefined;
  }

  async #postRecords(records: Entry[]): Promise<Entry[]> {
    for (const record of records) record.saving = true;
    const answers = await ajax<object[]>({
      url: typeof this.url === "string" ? this.url : this.url(),
      type: "POST",
      contentType: "application/json",
      data: records.map((record) => record.toJSON()),
    });
    this.changes += 1;
    records.forEach((record, index) => {
      record.set(answers[index] ?? {});
      record.saving = false;
      record.hasChangedSinceSync = false;
    });
    return records;
  }

  async #readAgain(): Promise<void> {
    const carryOn = () => {};
    await settleGivenUp().catch(carryOn);
    await this.fetch().catch(carryOn);
  }
}

Collection.prototype.model = Model;
