import { invalid, notFound, Refusal } from "./refusal.ts";
import type { Store } from "./store.ts";

type Values = Record<string, unknown>;

/**
 * A record as it is kept: the related records stand in it as their ids. The store can't know the
 * fields of a type, so whoever reads one may name them.
 */
export type Stored<Fields = Values> = { id: number; __typename: string } & Fields;
export type StoredRecord = Stored;

/** What a record must hold: a value, one of several values, or whatever the test accepts. Nothing asks for nothing. */
type Condition = unknown;
export type Where = Record<string, Condition>;

/** Accepts days or moments from the first to the last, both included and both optional. */
export const between = (first?: unknown, last?: unknown) => (value: unknown) =>
  (!first || String(value) >= String(first)) &&
  (!last || String(value).slice(0, String(last).length) <= String(last));

const meets = (value: unknown, condition: Condition): boolean => {
  if (condition === undefined || condition === null) return true;
  if (typeof condition === "function") return condition(value);
  if (Array.isArray(value)) return value.some((member) => meets(member, condition));
  return Array.isArray(condition) ? condition.includes(value) : value === condition;
};

export const narrow = (records: StoredRecord[], where: Where) => {
  const conditions = Object.entries(where).filter(([, condition]) => condition != null);
  if (!conditions.length) return records;
  return records.filter((record) =>
    conditions.every(([key, wanted]) => meets(record[key], wanted)),
  );
};

/** Notes may be long, names not: they stand in every list. */
const longestText = (key: string) => (/name$/i.test(key) ? 255 : 20_000);

/** Counts characters of JSON: no record that a person writes comes near it. */
const largestRecord = 4_000_000;

/** Far beyond what a farm owns, sells or owes. Products of larger numbers would not be numbers. */
const largestNumber = 1e15;

/** To a browser, a year that is typed as "26" is the year 26. */
const isAncient = (key: string, text: string) =>
  /date$/i.test(key) && /^0\d{3}-\d\d-\d\d/.test(text);

const findTextFault = (key: string, text: string) => {
  if (text.length > longestText(key)) return "max-length";
  return isAncient(key, text) ? "invalid" : undefined;
};

/** Says what nobody can have meant, also within the record's parts. Shapes hold no such values. */
const findFaults = (key: string, value: unknown): [name: string, fault: string][] => {
  if (typeof value === "string") {
    const fault = findTextFault(key, value);
    return fault ? [[key, fault]] : [];
  }
  // What was worked out from numbers beyond all bounds is none any more.
  if (typeof value === "number") return Math.abs(value) <= largestNumber ? [] : [[key, "max"]];
  if (typeof value !== "object" || value === null || Array.isArray(Object.values(value)[0]))
    return [];
  return Object.entries(value).flatMap(([name, part]) =>
    findFaults(Array.isArray(value) ? key : name, part),
  );
};

const demandSound = (record: object, json: string) => {
  const faults = findFaults("", record);
  if (faults.length) throw invalid(Object.fromEntries(faults));
  if (json.length > largestRecord) throw new Refusal(413, "too large");
};

const groupBy = (records: StoredRecord[], field: string) => {
  const groups = new Map<unknown, StoredRecord[]>();
  for (const record of records) {
    const group = groups.get(record[field]);
    if (group) group.push(record);
    else groups.set(record[field], [record]);
  }
  return groups;
};

interface Row {
  id: number;
  type: string;
  data: string;
}

const fromRow = ({ id, type, data }: Row): StoredRecord =>
  Object.assign(JSON.parse(data), { id, __typename: type });

const isOfType = ({ __typename }: StoredRecord, type: string | readonly string[]) =>
  typeof type === "string" ? __typename === type : type.includes(__typename);

/**
 * The owner of reference records, which every farm reads. A farm that changes one gets a copy of its
 * own under the same id.
 */
export const sharedByAll = 0;

/**
 * The records of one farm, for the length of one request. No other farm's record can be read or
 * changed through it.
 */
export class Records {
  private readonly known = new Map<number, StoredRecord | undefined>();
  private readonly lists = new Map<string, StoredRecord[]>();
  private readonly relations = new Map<string, Map<unknown, StoredRecord[]>>();

  constructor(
    private readonly store: Store,
    readonly farm: number,
  ) {}

  get<Fields = Values>(type: string | readonly string[], id: unknown) {
    if (typeof id !== "number") return undefined;
    if (!this.known.has(id)) {
      const row = this.store.first<Row>(
        `select id, type, data from records
          where id = ? and farm in (?, ${sharedByAll}) order by farm desc limit 1`,
        id,
        this.farm,
      );
      this.known.set(id, row && fromRow(row));
    }
    const record = this.known.get(id);
    if (!record || !isOfType(record, type)) return undefined;
    return record as Stored<Fields>;
  }

  /** Whether anybody has changed the record, of whatever type, after the given moment. */
  hasChanged(id: number, moment: number): boolean {
    const row = this.store.first<{ updated: string | null }>(
      "select data ->> 'updated' as updated from records where id = ? and farm = ?",
      id,
      this.farm,
    );
    return Date.parse(row?.updated ?? "") > moment;
  }

  /** Gives the record, or refuses the request when there is none. */
  demand<Fields = Values>(type: string | readonly string[], id: unknown) {
    const record = this.get<Fields>(type, id);
    if (!record) throw notFound();
    return record;
  }

  list<Fields = Values>(type: string, where: Where = {}) {
    return narrow(this.lists.get(type) ?? this.read(type), where) as Stored<Fields>[];
  }

  /** The records whose field holds the given id: quick also when asked once for each of a thousand. */
  related<Fields = Values>(type: string, field: string, id: number) {
    const key = `${type}.${field}`;
    const ahead = this.relations.get(`${key}.ahead`)?.get(id);
    if (ahead) return ahead as Stored<Fields>[];
    const groups = this.relations.get(key) ?? groupBy(this.list(type), field);
    this.relations.set(key, groups);
    return (groups.get(id) ?? []) as Stored<Fields>[];
  }

  /**
   * The same for several ids at once. All other records stay unread: a farm keeps the work of many
   * years, and looks at one.
   */
  relatedToAny<Fields = Values>(type: string, field: string, ids: readonly number[]) {
    const condition = "and data ->> ? in (select value from json_each(?))";
    return this.select(type, condition, field, JSON.stringify(ids)) as Stored<Fields>[];
  }

  /** Lets `related` answer for these ids without a look at all others. */
  readAhead(type: string, field: string, ids: readonly number[]) {
    const groups = groupBy(this.relatedToAny(type, field, ids), field);
    const all = ids.map((id) => [id, groups.get(id) ?? []] as const);
    this.relations.set(`${type}.${field}.ahead`, new Map(all));
  }

  create<Fields = Values>(type: string, values: object, id = this.store.newId()) {
    const now = new Date().toISOString();
    const record = { created: now, updated: now, ...values, id };
    this.write(type, record);
    return this.remember({ ...record, __typename: type }) as Stored<Fields>;
  }

  /** Changes the given fields and leaves the others. */
  update<Fields = Values>(type: string | readonly string[], id: unknown, changes: object) {
    const before = this.demand(type, id);
    const record = { ...before, ...changes, id: before.id, updated: new Date().toISOString() };
    this.write(before.__typename, record);
    return this.remember(record) as Stored<Fields>;
  }

  remove(type: string | readonly string[], id: unknown) {
    const record = this.demand(type, id);
    const removed = this.store.run(
      "delete from records where id = ? and farm = ?",
      record.id,
      this.farm,
    );
    if (!removed) throw notFound();
    this.known.delete(record.id);
    // A farm's own copy of a reference record leaves the original behind.
    if (this.get(type, record.id)) this.forgetLists(record.__typename);
    else this.takeFromLists(record);
    return record;
  }

  /** Keeps the relations, so that many records can go together without a new look at all lists. */
  private takeFromLists(record: StoredRecord) {
    this.lists.delete(record.__typename);
    for (const [key, groups] of this.relations) {
      const [type = "", field = ""] = key.split(".");
      const group = type === record.__typename && groups.get(record[field]);
      if (!group) continue;
      groups.set(
        record[field],
        group.filter(({ id }) => id !== record.id),
      );
    }
  }

  /** Reads everything anew, after a change that was taken back. */
  forget() {
    this.known.clear();
    this.lists.clear();
    this.relations.clear();
  }

  /** Those of other types stay: a change of many records would read the whole farm for each of them. */
  private forgetLists(type: string) {
    this.lists.delete(type);
    for (const key of this.relations.keys()) {
      if (key.startsWith(`${type}.`)) this.relations.delete(key);
    }
  }

  private remember(record: StoredRecord) {
    this.forgetLists(record.__typename);
    this.known.set(record.id, record);
    return record;
  }

  private write(type: string, record: { id: number }) {
    const json = JSON.stringify(record);
    demandSound(record, json);
    this.store.run(
      "insert or replace into records (id, farm, type, data) values (?, ?, ?, ?)",
      record.id,
      this.farm,
      type,
      json,
    );
  }

  private read(type: string) {
    const records = this.select(type);
    this.lists.set(type, records);
    return records;
  }

  private select(type: string, condition = "", ...values: string[]) {
    const rows = this.store.all<Row>(
      `select id, type, data from records as one
        where type = ? and (farm = ? or (farm = ${sharedByAll}
          and not exists (select 1 from records where id = one.id and farm = ?)))
          ${condition}
        order by id`,
      type,
      this.farm,
      this.farm,
      ...values,
    );
    const records = rows.map(fromRow);
    for (const record of records) this.known.set(record.id, record);
    return records;
  }
}
