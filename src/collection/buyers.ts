/*
 * Keeps the buyers sorted by name, whatever the case of the letters, and finds one by its
 * inventory node.
 */
import { Collection } from "@/model/base";
import { Buyer } from "@/model/buyer";

class Buyers extends Collection<Buyer> {
  override name = "buyers";
  override url = "/api/buyers";

  constructor() {
    const toKey = (buyer: Buyer) => buyer.get("name")?.toLowerCase() ?? "";
    // Gives 1, -1 or 0. A buyer without a name has the key "" and so comes first.
    const byName = (a: Buyer, b: Buyer) =>
      Number(toKey(a) > toKey(b)) - Number(toKey(a) < toKey(b));
    super([], { model: Buyer, comparator: byName });
    this.on("change:name", () => this.sort());
  }

  findByNode(nodeId?: number | null): Buyer | undefined {
    return this.models.find((buyer) => buyer.get("inventory_node_id") === nodeId);
  }
}

/** Those who buy the farm's grain. */
export const BuyersCollection = new Buyers();
