import { Model, rules } from "./base";

export interface BinAttributes {
  id: number;
  /** What loads name as their source or destination. */
  inventory_node_id: number;
  name: string;
  /** Counts bushels. */
  capacity: number | string | null;
  /** Bins of one name belong together; without a name a bin stands alone. */
  group: string | null;
  rented: boolean;
  notes: string | null;
}

/** How high the icon of a full bin is filled, in percent: the roof stays empty. */
const fullHeight = 0.76;

/** A place where the farm stores grain. */
export class Bin extends Model<BinAttributes> {
  override urlRoot = "/api/bins";
  override validation = {
    name: [rules.required, rules.maxLength(45)],
    capacity: [rules.range(0, 1e11), rules.pattern("digits")],
  };

  /** How high the bin's icon is filled, in percent of its height, with so many bushels in it. */
  getUIPercentage(balance: number): number {
    const percent = (balance / Number(this.get("capacity") ?? 0)) * 100;
    return percent > 0 ? Math.min(percent, 100) * fullHeight : 0;
  }
}
