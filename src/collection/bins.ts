/*
 * Keeps the bins sorted by name and answers questions about them: which bin belongs to an
 * inventory node, which groups exist, and how much they hold together.
 */
import { sortBy, sumBy, uniq } from "lodash-es";
import { naturalSort } from "@/lib/format";
import { Collection } from "@/model/base";
import { Bin } from "@/model/bin";

/**
 * The name must survive the trip through a number: "12" passes, "012", "12a" and "-3" don't.
 */
const isWholeNumber = (name: string) =>
  String(Number.parseInt(name, 10)) === name && !/^-/.test(name);

class Bins extends Collection<Bin> {
  override name = "bins";
  override url = "/api/bins";

  constructor() {
    const byName = (a: Bin, b: Bin) => naturalSort(a.get("name"), b.get("name"));
    super([], { model: Bin, comparator: byName });
    // A rename can put a bin out of order, so it sorts anew.
    this.on("change:name", () => this.sort());
  }

  findByNode(nodeId?: number | null): Bin | undefined {
    return this.models.find((bin) => bin.get("inventory_node_id") === nodeId);
  }

  /** The names of the groups: numbers first, the others as they come among the bins. */
  getGroups(): string[] {
    // The empty array makes flatMap skip bins without a group.
    const names = uniq(this.models.flatMap((bin) => bin.get("group") || []));
    // Sorted as numbers, "2" comes before "10"; as text it would come after.
    const numbers = sortBy(names.filter(isWholeNumber), Number);
    return [...numbers, ...names.filter((name) => !isWholeNumber(name))];
  }

  /** Counts bushels. */
  getTotalCapacity(): number {
    return sumBy(this.models, (bin) => Number(bin.get("capacity") ?? 0));
  }
}

/** The farm's storage. */
export const BinsCollection = new Bins();
