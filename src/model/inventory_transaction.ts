import dayjs from "dayjs";
import { BinsCollection } from "@/collection/bins";
import { BuyersCollection } from "@/collection/buyers";
import type { NodeCrop } from "@/collection/graphql/fieldCrops";
import { Convert } from "@/lib/conversion";
import { toLocalDay } from "@/lib/toLocalDay";
import { convert } from "@/lib/units";
import { Model, rules } from "./base";
import type { Bin } from "./bin";
import type { Buyer } from "./buyer";

export interface LoadAttributes {
  id: number;
  /** Reads "2024-10-05". */
  date: string;
  commodity_id: number;
  amount: number;
  /** Bushels ("bu") or a unit of weight. */
  amount_unit: string;
  /** The node of the crop or bin that the grain leaves. */
  source_id: number | null;
  /** The node of the bin or buyer that gets it. */
  destination_id: number | null;
  /** Is a percentage. */
  moisture: number | null;
  /** What the buyer pays for a unit of the amount. */
  price: number | null;
  ticket_number: string | null;
  notes: string | null;
  person_id: number | null;
}

/** Finds the field crop behind a node. */
export type GetCropByNode = (nodeId: number) => NodeCrop | undefined;

/** What stands behind a node, and the address that opens it. */
export type NodeDetails =
  | { type: "crop"; node: NodeCrop; path: string }
  | { type: "bin"; node: Bin; path: string }
  | { type: "buyer"; node: Buyer; path?: undefined };

const commodityRule = rules.withMessage(
  "Commodity is required",
  rules.required,
  // That of grain that nobody knows has an id below 0.
  rules.pattern("integers"),
);
const dateRule = rules.withMessage(
  "Invalid Date (M/D/YYYY)",
  rules.inlinePattern(/^\d{4}-\d{2}-\d{2}$/),
  rules.date,
);

/** A load of grain on its way from a field or a bin to a bin or a buyer. */
export class InventoryTransactionModel extends Model<LoadAttributes> {
  override urlRoot = "/api/inventory_transactions";
  override validation = {
    amount: [rules.required, rules.pattern("positiveNumbers")],
    commodity_id: [commodityRule],
    date: [rules.required, dateRule],
    moisture: [rules.pattern("number"), rules.range(0, 100)],
    price: [rules.pattern("number")],
  };

  override defaults(): Partial<LoadAttributes> {
    return { date: toLocalDay(new Date()) };
  }

  getNodeDetails(
    nodeId?: number | null,
    getCropByInventoryNode?: GetCropByNode,
  ): NodeDetails | undefined {
    if (!nodeId) return undefined;
    const crop = getCropByInventoryNode?.(nodeId);
    if (crop) return { type: "crop", node: crop, path: `resources/crops/${crop.id}` };
    const bin = BinsCollection.findByNode(nodeId);
    if (bin) return { type: "bin", node: bin, path: `inventory/bin/${bin.id}` };
    const buyer = BuyersCollection.findByNode(nodeId);
    return buyer && { type: "buyer", node: buyer };
  }

  getSource(getCropByInventoryNode?: GetCropByNode) {
    return this.getNodeDetails(this.get("source_id"), getCropByInventoryNode)?.node;
  }

  getDestination() {
    return this.getNodeDetails(this.get("destination_id"))?.node;
  }

  /** A load in a unit that isn't known, or no weight, counts nothing. */
  getAmountLbs(bushelSize?: number | null): number {
    const amount = Number(this.get("amount"));
    const unit = this.get("amount_unit");
    if (unit === "bu") return amount * Convert.toBushelSize(bushelSize);
    if (unit === "lbs") return amount;
    // The older units know ounces of liquids alone.
    if (unit === "oz") return amount / 16;
    try {
      return convert(amount, unit, "lb");
    } catch {
      return 0;
    }
  }

  /** The day as people say it: "Today", "Mar 5", or "Mar 5, 2019" of another year. */
  formatDate(): string {
    const day = dayjs(this.get("date"));
    const today = dayjs();
    if (day.isSame(today, "day")) return "Today";
    if (day.isSame(today.subtract(1, "day"), "day")) return "Yesterday";
    return day.format(day.isSame(today, "year") ? "MMM D" : "MMM D, YYYY");
  }
}
