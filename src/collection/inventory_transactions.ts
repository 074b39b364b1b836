import dayjs from "dayjs";
import { groupBy, isMatch, sumBy } from "lodash-es";
import type { NodeCrop } from "@/collection/graphql/fieldCrops";
import { Convert, type GrainUnit } from "@/lib/conversion";
import { formatCount, formatWhole } from "@/lib/format";
import { toLocalDay } from "@/lib/toLocalDay";
import { Collection } from "@/model/base";
import {
  type GetCropByNode,
  InventoryTransactionModel,
  type LoadAttributes,
} from "@/model/inventory_transaction";
import { type Delivery, describeDelivery } from "./describeDelivery";

type Load = InventoryTransactionModel;
type GetBushelSize = (commodityId: number) => number | null | undefined;

const unknownBushelSize: GetBushelSize = () => undefined;

const dateOf = (load: Load) => load.get("date") ?? "";
const commodityOf = (load?: Load) => load?.get("commodity_id");

const newestFirst = (a: Load, b: Load) => {
  if (dateOf(a) !== dateOf(b)) return dateOf(a) < dateOf(b) ? 1 : -1;
  return Number(b.id ?? 0) - Number(a.id ?? 0);
};

/** Sums of pounds are kept in millionths, so that no binary rounding makes a pound disappear. */
const precision = 1e6;

class InventoryTransactions extends Collection<Load> {
  override name = "inventory_transactions";
  override url = "/api/inventory_transactions";

  constructor() {
    super([], { model: InventoryTransactionModel, comparator: newestFirst });
    this.on("change:date", () => this.sort());
  }

  /** The newest first, as always here. */
  getNodeTransactions(nodeId: number): Load[] {
    return this.models.filter(
      (load) => load.get("source_id") === nodeId || load.get("destination_id") === nodeId,
    );
  }

  /** What the loads weigh that have all of these values. */
  getAmountLbs(match: Partial<LoadAttributes>, bushelSize?: number | null): number {
    return sumBy(this.#match(match), (load) => load.getAmountLbs(bushelSize) || 0);
  }

  /** Averages by weight, in percent, what somebody measured of the loads; 0 when that is nothing. */
  getAvgMoisture(match: Partial<LoadAttributes>, bushelSize?: number | null): number {
    const measured = this.#match(match).filter((load) => load.get("moisture") != null);
    const weigh = (load: Load) => load.getAmountLbs(bushelSize) || 0;
    const total = sumBy(measured, weigh);
    if (!total) return 0;
    return sumBy(measured, (load) => (Number(load.get("moisture")) * weigh(load)) / total);
  }

  /**
   * What a node holds, in pounds unless a unit is given. Grain of an earlier commodity has left when
   * another comes. More can't leave than is there, unless the true balance is wanted.
   */
  getNodeBalance(
    nodeId: number,
    unit?: GrainUnit,
    useTrueBalance = false,
    getBushelSizeByCommodityId: GetBushelSize = unknownBushelSize,
  ): number {
    const loads = this.getNodeTransactions(nodeId);
    const pounds = this.#weighStock(nodeId, loads, getBushelSizeByCommodityId, useTrueBalance);
    if (!unit) return pounds;
    const held = this.getNodeCommodityId(nodeId, getBushelSizeByCommodityId);
    return Convert.to(unit, pounds, held && getBushelSizeByCommodityId(held));
  }

  /** What loads of another commodity would make vanish from a bin; nothing where they don't. */
  getReplacedGrain(
    { commodity_id, date = "", id }: Pick<Partial<LoadAttributes>, "commodity_id" | "date" | "id">,
    nodeId: number,
    getBushelSize: GetBushelSize,
  ) {
    const former = this.getNodeTransactions(nodeId).filter(
      (load) => load.id !== id && dateOf(load) <= date,
    );
    const commodityId = commodityOf(former[0]);
    if (!commodityId || commodityId === commodity_id) return undefined;
    const pounds = this.#weighStock(nodeId, former, getBushelSize);
    const bushels = Convert.to("bu", pounds, getBushelSize(commodityId));
    return bushels >= 0.5 ? { amount: formatWhole(bushels), commodityId } : undefined;
  }

  /** What the given loads, the newest first, leave at a node: in whole pounds. */
  #weighStock(
    nodeId: number,
    loads: readonly Load[],
    getBushelSizeByCommodityId: GetBushelSize,
    useTrueBalance = false,
  ): number {
    let balance = 0;
    let commodity: number | undefined;
    for (const load of [...loads].reverse()) {
      const next = commodityOf(load);
      if (next !== commodity) balance = 0;
      commodity = next;
      const bushelSize = next === undefined ? undefined : getBushelSizeByCommodityId(next);
      const weight = Math.round((load.getAmountLbs(bushelSize) || 0) * precision);
      if (load.get("source_id") === nodeId) balance -= weight;
      if (load.get("destination_id") === nodeId) balance += weight;
      if (!useTrueBalance) balance = Math.max(balance, 0);
    }
    return Math.floor(balance / precision);
  }

  getTotalBalance(nodeIds: readonly number[], unit: GrainUnit, getBushelSize: GetBushelSize) {
    return sumBy(nodeIds, (nodeId) => this.getNodeBalance(nodeId, unit, false, getBushelSize));
  }

  /** Nothing for an empty node. Where loads in bushels meet loads by weight, only bushel weights tell. */
  getNodeCommodityId(nodeId: number, getBushelSize?: GetBushelSize): number | undefined {
    return this.getNodeBalance(nodeId, undefined, false, getBushelSize) > 0
      ? commodityOf(this.getNodeTransactions(nodeId)[0])
      : undefined;
  }

  /** What the nodes hold of each commodity. */
  getTotalBalanceByCommodity(
    nodeIds: readonly number[],
    unit: GrainUnit,
    getBushelSize: GetBushelSize,
  ): { id: string; balance: number }[] {
    const commodityIn = (nodeId: number) => this.getNodeCommodityId(nodeId, getBushelSize);
    const byCommodity = groupBy(nodeIds.filter(commodityIn), commodityIn);
    return Object.entries(byCommodity).map(([id, nodes]) => ({
      id,
      balance: this.getTotalBalance(nodes, unit, getBushelSize),
    }));
  }

  /** The days of the first and the last load. Without loads a node gets half a year, the farm today. */
  getDateRange(nodeId?: number): { startDate: string; endDate: string } {
    const loads = nodeId === undefined ? this.models : this.getNodeTransactions(nodeId);
    const [newest] = loads;
    const oldest = loads.at(-1);
    if (newest && oldest) return { startDate: dateOf(oldest), endDate: dateOf(newest) };
    const today = dayjs();
    const start = nodeId === undefined ? today : today.subtract(6, "month");
    return { startDate: toLocalDay(start.toDate()), endDate: toLocalDay(today.toDate()) };
  }

  /** The loads as lists show them, all if not told which. */
  getDeliveries(
    getCropByInventoryNode: GetCropByNode,
    loads: readonly Load[] = this.models,
  ): Delivery[] {
    return loads.map((load) => describeDelivery(load, getCropByInventoryNode));
  }

  /** What the loads from a field crop tell of its yield; nothing before the first. */
  getLoadsData(crop: NodeCrop, unit: GrainUnit) {
    const { acreage, commodity, inventoryNodeId } = crop;
    const harvest = { source_id: inventoryNodeId };
    const count = this.#match(harvest).length;
    if (!count) return undefined;

    const bushelSize = Convert.toBushelSize(commodity.bushelSize);
    const pounds = -this.getNodeBalance(inventoryNodeId, undefined, true, () => bushelSize);
    return {
      avgMoisture: this.getAvgMoisture(harvest, bushelSize),
      source: formatCount(count, "harvest load"),
      yieldAmount: Convert.to(unit, pounds, bushelSize) / acreage,
      yieldRate: "PER_ACRE" as const,
      yieldUnit: commodity.defaultYieldUnit || "BUSHEL",
    };
  }

  #match(values: Partial<LoadAttributes>) {
    return this.models.filter((load) => isMatch(load.attributes, values));
  }
}

/** Every load of grain that the farm has logged. */
export const InventoryTransactionsCollection = new InventoryTransactions();
