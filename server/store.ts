import { mkdirSync } from "node:fs";
import { join } from "node:path";
import Database from "libsql";

const tables = `
  create table if not exists records (
    id integer not null, farm integer not null, type text not null, data text not null,
    primary key (id, farm));
  create index if not exists records_by_type on records (farm, type);
  create table if not exists last_id (id integer not null);
  insert into last_id select 100000 where not exists (select 1 from last_id);
  create table if not exists accounts (
    person integer primary key, email text not null unique collate nocase, password text);
  create table if not exists sessions (
    token text primary key, person integer not null, expires integer not null);
  create table if not exists links (
    token text primary key, person integer not null, expires integer not null);
  create table if not exists files (
    handle text primary key, farm integer not null, name text not null, type text not null,
    content blob not null);
  create table if not exists answers (
    key text primary key, person integer, time integer not null, status integer not null,
    type text not null, body text not null);
  create index if not exists answers_by_time on answers (time);
  create table if not exists imports (
    farm integer not null, kind text not null, subject text not null, person integer not null,
    details text not null, due integer not null, taken integer not null default 0,
    tries integer not null default 0, primary key (farm, kind, subject));
`;

/** Asking the database for each id takes longer than storing the record. */
const idsAtOnce = 50;

type Value = string | number | null | Uint8Array;

/** The SQLite file of all farms, or a database in memory when no folder is given. */
export class Store {
  private readonly database: Database.Database;
  private readonly statements = new Map<string, Database.Statement<[Value[]]>>();
  /** Taken from the database, and not given out yet. */
  private reserved: number[] = [];

  constructor(folder?: string) {
    if (folder) mkdirSync(folder, { recursive: true });
    this.database = new Database(folder ? join(folder, "farm.sqlite") : ":memory:");
    this.database.exec("pragma busy_timeout = 5000; pragma journal_mode = wal;");
    this.database.exec(tables);
  }

  private statement(sql: string) {
    const known = this.statements.get(sql);
    if (known) return known;
    const statement = this.database.prepare<[Value[]]>(sql);
    this.statements.set(sql, statement);
    return statement;
  }

  all<Row>(sql: string, ...values: Value[]) {
    return this.statement(sql).all(values) as Row[];
  }

  first<Row>(sql: string, ...values: Value[]) {
    return this.statement(sql).get(values) as Row | undefined;
  }

  /** Returns how many rows changed. */
  run(sql: string, ...values: Value[]) {
    return this.statement(sql).run(values).changes;
  }

  /**
   * All of the work is stored, or nothing of it. It waits for its turn before it reads: what another
   * server on the same folder stores in between would have it refused at the end.
   */
  transaction<Result>(work: () => Result): Result {
    try {
      return this.database.inTransaction ? this.workWithin(work) : this.workAlone(work);
    } catch (error) {
      // The database may give these out once more.
      this.reserved = [];
      throw error;
    }
  }

  private workAlone<Result>(work: () => Result): Result {
    this.database.exec("begin immediate");
    try {
      const result = work();
      this.database.exec("commit");
      return result;
    } catch (error) {
      this.takeBack("rollback");
      throw error;
    }
  }

  /** A full disk has ended the transaction by itself, and its own error is the one to tell. */
  private takeBack(sql: string) {
    if (this.database.inTransaction) this.database.exec(sql);
  }

  /** Work inside a larger piece of work: if it fails, the rest of that may still be stored. */
  private workWithin<Result>(work: () => Result): Result {
    this.database.exec("savepoint part");
    try {
      const result = work();
      this.database.exec("release part");
      return result;
    } catch (error) {
      this.takeBack("rollback to part; release part");
      throw error;
    }
  }

  /**
   * One sequence for every kind of record, so that no two share an id. It starts above the ids that
   * reference records bring along.
   */
  newId(): number {
    const id = this.reserved.pop();
    if (id) return id;
    const sql = "update last_id set id = id + ? returning id";
    const last = this.first<{ id: number }>(sql, idsAtOnce)?.id ?? 0;
    this.reserved = Array.from({ length: idsAtOnce }, (_, index) => last - index);
    return this.newId();
  }

  close() {
    this.database.close();
  }
}
