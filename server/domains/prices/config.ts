/*
 * Reads and saves which local prices a farm wants to see. Saving checks the input, writes the one
 * LocalPricesConfig record and then describes the settings anew, so the query and the mutation
 * answer in the same shape. The top bids aren't stored: they follow from the county of the farm
 * each time.
 */
import type {
  BidType,
  LocalPricesConfigInput,
  MutationSetMarketingConfigArgs,
} from "@/collection/graphql/generated";
import type { Records } from "../../records.ts";
import { demandValid } from "../../refusal.ts";
import { demandRight } from "../../session/rights.ts";
import { counties } from "../../simulation/market/counties.ts";
import { elevators } from "../../simulation/market/elevators.ts";
import type { Visit } from "../../visit.ts";

type LocalPrices = {
  bidType?: BidType | null;
  commodity?: number | null;
  /** The counties' FIPS codes. */
  counties?: string[] | null;
};

const findConfig = (records: Records) => records.list<LocalPrices>("LocalPricesConfig").at(0);

const countyOf = (code: string) => counties.find(({ fips }) => fips === code);

const describeConfig = (records: Records) => {
  const { bidType, commodity, counties: codes } = findConfig(records) ?? {};
  const { county } = records.demand<{ county?: { fips: string } }>("Enterprise", records.farm);
  const buyers = elevators.filter((elevator) => elevator.county === county?.fips);
  return {
    autoHedge: { allowEnrollment: false },
    localPrices: { bidType, commodity, counties: codes?.flatMap((code) => countyOf(code) ?? []) },
    topBids: {
      bidType: "SPOT",
      buyers,
      enterpriseCountyHasBids: buyers.length > 0,
      sourceType: "COUNTY",
    },
  };
};

const saveLocalPrices = (sent: LocalPricesConfigInput, records: Records) => {
  const { bidType, commodityId, counties: codes } = sent;
  // Ids and codes are checked before anything is written, so a refused input changes nothing. Null
  // passes for either.
  demandValid({
    commodityId: !commodityId || records.get("Commodity", commodityId) !== undefined,
    counties: codes?.every(countyOf) ?? true,
  });
  // A field that wasn't sent stays out of the values, while null goes in: { bidType: null } writes
  // only a null bidType and doesn't mention the commodity or the counties.
  const values: LocalPrices = {
    ...(bidType !== undefined && { bidType }),
    ...(commodityId !== undefined && { commodity: commodityId }),
    ...(codes !== undefined && { counties: codes }),
  };
  // The first save creates the record and later ones update it, which is why findConfig can take
  // the first it meets.
  const before = findConfig(records);
  if (before) records.update("LocalPricesConfig", before.id, values);
  else records.create("LocalPricesConfig", values);
};

export const getMarketingConfig = (_: unknown, __: unknown, { records }: Visit) =>
  describeConfig(records);

export const setMarketingConfig = (
  _: unknown,
  { config }: MutationSetMarketingConfigArgs,
  { person, records }: Visit,
) => {
  demandRight(person, "market_prices", "read");
  if (config.localPrices) saveLocalPrices(config.localPrices, records);
  return { ok: true, config: describeConfig(records) };
};
