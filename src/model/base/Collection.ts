import Backbone from "backbone";
import { ajax, FailedRequestError } from "@/lib/ajax";
import { Model } from "./Model";
import { type SyncMarks, type SyncMethod, sync } from "./sync";

/** What was sent of a new record, and which records were known before. */
interface Sending {
  values: object;
  known: Set<unknown>;
}

const isUnanswered = (failure: unknown) =>
  failure instanceof FailedRequestError && failure.isUnanswered;

/** Somebody else has deleted the record. */
const hasGone = (failure: unknown) =>
  failure instanceof FailedRequestError && failure.status === 404;

/** Whether the record holds these values, although the server may have written them its own way. */
const holds = (record: Model, values: object) =>
  Object.entries(values).every(([name, value]) => {
    const [sent, stored] = [value, record.get(name)].map((each) => String(each ?? "").trim());
    return sent === stored || (sent !== "" && Number(sent) === Number(stored));
  });

/**
 * The records of one resource, read once and then kept in step by the screens that change them.
 * A subclass hands its record class and order to the constructor: fields come too late for records
 * given there.
 */
export class Collection<Record extends Model = Model>
  extends Backbone.Collection<Record>
  implements SyncMarks
{
  /** Used in the texts of the record editors, as "bins". */
  name = "";
  declare saving?: boolean;
  declare hasChangedSinceSync?: boolean;
  declare request?: Promise<unknown>;
  /** Whether the last read failed, so that records may be missing or old; undefined before the first. */
  isUnread?: boolean;
  #primed?: Promise<unknown>;
  /** New records whose answer was lost. */
  readonly #unanswered = new WeakMap<Record, Sending>();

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
   * Saves a record with these values, and changes it only when the server has agreed. Where an answer
   * is lost it looks for the record, so that a second try stores nothing twice.
   */
  async store(record: Record, values: Record["attributes"]): Promise<Record> {
    const before = this.#unanswered.get(record);
    if (before) {
      await this.fetch();
      this.#recognize(record);
    }
    const sent = { ...record.attributes, ...values };
    const known = before?.known ?? new Set(this.models.map(({ id }) => id));
    try {
      await record.save(values, { validate: false, wait: true });
    } catch (failure) {
      record.saving = false;
      if (hasGone(failure)) await this.#readAgain();
      if (!isUnanswered(failure)) throw failure;
      if (record.isNew()) this.#unanswered.set(record, { values: sent, known });
      const isRead = await this.#readAgain();
      this.#recognize(record);
      const stored = this.get(record);
      if (!isRead || !stored || !holds(stored, sent)) throw failure;
      return stored;
    }
    const stored = this.add(record, { merge: true });
    if (this.comparator) this.sort();
    return stored;
  }

  /** Deletes a record, which stays until the server has agreed. */
  async discard(record: Record): Promise<void> {
    try {
      await record.destroy({ wait: true });
    } catch (failure) {
      record.saving = false;
      if (isUnanswered(failure)) await this.#readAgain();
      if (this.get(record)) throw failure;
    }
  }

  /** Sends all new and valid records in one request; nothing when there is none. */
  post(): Promise<Record[]> | undefined {
    const records = this.models.filter((record) => record.isNew() && record.isValid());
    return records.length > 0 ? this.#postRecords(records) : undefined;
  }

  async #postRecords(records: Record[]): Promise<Record[]> {
    for (const record of records) record.saving = true;
    const answers = await ajax<object[]>({
      url: typeof this.url === "string" ? this.url : this.url(),
      type: "POST",
      contentType: "application/json",
      data: records.map((record) => record.toJSON()),
    });
    records.forEach((record, index) => {
      record.set(answers[index] ?? {});
      record.saving = false;
      record.hasChangedSinceSync = false;
    });
    return records;
  }

  #readAgain(): Promise<boolean> {
    return this.fetch().then(
      () => true,
      () => false,
    );
  }

  /** Gives a new record its id, if it was stored although the answer was lost. */
  #recognize(record: Record) {
    const sending = this.#unanswered.get(record);
    const found =
      sending &&
      this.models.find((one) => !sending.known.has(one.id) && holds(one, sending.values));
    if (!found) return;
    record.set(found.attributes);
    this.#unanswered.delete(record);
  }
}

Collection.prototype.model = Model;
