import type { Records } from "../records.ts";
import type { Random } from "../simulation/random.ts";
import type { Store } from "../store.ts";

export type SampleSize = "small" | "large";

/** What each domain's sample works with. */
export interface Sample {
  readonly store: Store;
  /** Holds the sample farm; what earlier domains have added is there already. */
  readonly records: Records;
  /** Reference records that every farm reads, as a catalogue of products. */
  readonly shared: Records;
  /** The same choices on every run. */
  readonly random: Random;
  readonly size: SampleSize;
  /** A day counted from today, YYYY-MM-DD: -1 is yesterday. */
  readonly day: (offset: number) => string;
  /** A moment counted in hours from now, ISO 8601: -1 is an hour ago. */
  readonly moment: (offset: number) => string;
}
