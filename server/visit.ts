import type { Mail } from "./mail.ts";
import { Records, type StoredRecord } from "./records.ts";
import type { Person } from "./session/person.ts";
import type { Store } from "./store.ts";

type Values = Record<string, unknown>;

/**
 * What the server knows of one kind of record beside the schema. A domain may name the record's
 * fields in place of the general types.
 */
export interface RecordRules {
  /** Checks and completes what is about to be stored; `before` is missing for a new record. */
  save?(values: Values, visit: Visit, before?: StoredRecord): Values;
  /** Takes away what can't live without the record. */
  removed?(record: StoredRecord, visit: Visit): void;
}

/** What the server works with, whoever asks. */
export interface Services {
  readonly store: Store;
  readonly sendMail: (mail: Mail) => void;
  /** By the type of record: those of its domain. */
  readonly recordRules: (type: string) => RecordRules;
}

/** One request of somebody who is signed in: everything below acts for that person's farm. */
export class Visit {
  /** Those of the person's farm, without the rules of their domains. */
  readonly records: Records;
  /** A test wants to see what happens when the server declines: mutations answer `ok: false` and store nothing. */
  isRefused = false;

  constructor(
    readonly services: Services,
    readonly person: Person,
    farm: number,
  ) {
    this.records = new Records(services.store, farm);
  }

  create<Fields = Values>(type: string, values: Values) {
    const checked = this.services.recordRules(type).save?.(values, this) ?? values;
    return this.records.create<Fields>(type, checked);
  }

  change<Fields = Values>(type: string, id: number, values: Values) {
    const before = this.records.demand(type, id);
    const checked = this.services.recordRules(type).save?.(values, this, before) ?? values;
    return this.records.update<Fields>(type, id, checked);
  }

  remove(type: string, id: number) {
    return this.transaction(() => {
      const record = this.records.remove(type, id);
      this.services.recordRules(type).removed?.(record, this);
      return record;
    });
  }

  /**
   * Has the import carried out after the answer. Whoever asks for the same subject again before that is
   * over, as by a second press, has asked once.
   */
  startImport(kind: string, subject: string, details: object, due = Date.now()) {
    this.services.store.run(
      `insert into imports (farm, kind, subject, person, details, due) values (?, ?, ?, ?, ?, ?)
        on conflict (farm, kind, subject) do update
          set due = min(due, excluded.due), details = excluded.details, person = excluded.person`,
      ...[this.records.farm, kind, subject, this.person.id, JSON.stringify(details), due],
    );
  }

  readonly newId = () => this.services.store.newId();

  /** All of the work is stored, or nothing of it. */
  transaction<Result>(work: () => Result) {
    try {
      return this.services.store.transaction(work);
    } catch (error) {
      this.records.forget();
      throw error;
    }
  }
}
