/*
 * Describes a buyer record, where it is stored and how long its texts may be; of the attributes
 * checked, only the name must be filled in.
 */
import { Model, rules } from "./base";

export interface BuyerAttributes {
  id: number;
  /** What loads name as their destination. */
  inventory_node_id: number;
  name: string;
  city: string | null;
  state: string | null;
  county: string | null;
  phone: string | null;
  notes: string | null;
  public: boolean;
}

/** Who buys the farm's grain. */
export class Buyer extends Model<BuyerAttributes> {
  override urlRoot = "/api/buyers";
  override validation = {
    name: [rules.required, rules.maxLength(45)],
    city: [rules.maxLength(100)],
    state: [rules.maxLength(40)],
    county: [rules.maxLength(40)],
  };

  /**
   * `public` gets a definite false when nobody has chosen.
   */
  override defaults(): Partial<BuyerAttributes> {
    return { public: false };
  }
}
