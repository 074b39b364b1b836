import Backbone from "backbone";
import { ajax } from "@/lib/ajax";
import { Model } from "./Model";
import { type SyncMarks, type SyncMethod, sync } from "./sync";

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
  #primed?: Promise<unknown>;

  /** Reads the collection the first time; a failed read is not repeated. */
  prime(): Promise<unknown> {
    this.#primed ??= this.fetch();
    return this.#primed;
  }

  sync(method: SyncMethod, _: this, options: Backbone.RequestOptions): Promise<unknown> {
    return sync(method, this, options);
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
}

Collection.prototype.model = Model;
