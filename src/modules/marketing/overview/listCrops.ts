import type {
  CommodityFragment,
  GetAdvisorRecommendationCommoditiesByYearQuery,
  GetAdvisorRecommendationsQuery,
  GetDashboardMarketedCropsQuery,
} from "@/collection/graphql/generated";

type Recommendation = GetAdvisorRecommendationsQuery["getAdvisorRecommendations"][number];
type AdvisorCommodity =
  GetAdvisorRecommendationCommoditiesByYearQuery["getAdvisorRecommendationCommoditiesByYear"][number];
type PlannedCrop = NonNullable<GetDashboardMarketedCropsQuery["marketedCrops"]>[number];
type PartialCrop = NonNullable<GetDashboardMarketedCropsQuery["partialMarketedCrops"]>[number];

/** A crop that the partner programme advises on, and that the farm neither plans nor grows. */
interface RecommendedMarketedCrop {
  __typename: "RecommendedMarketedCrop";
  id?: undefined;
  commodity: CommodityFragment;
  name: string;
  year: number;
}

export type ListedCrop = PlannedCrop | (PartialCrop & { id?: undefined }) | RecommendedMarketedCrop;

interface Lists {
  advisorCommodities: readonly AdvisorCommodity[];
  crops: GetDashboardMarketedCropsQuery;
  getCommodityById: (id: number) => CommodityFragment | undefined;
  recommendations: readonly Recommendation[];
  year: number;
}

/** What is known of a commodity that the farm has never heard of. */
const unknownCommodity: CommodityFragment = {
  abbr: "",
  bushelSize: null,
  color: "grey",
  defaultSeedApplyUnit: null,
  defaultSeedPurchaseUnit: null,
  defaultYieldUnit: "BUSHEL",
  dryMoisture: null,
  gddTbase: null,
  gddTceil: null,
  id: 0,
  isExchangeTraded: false,
  isUsed: false,
  marketSymbol: null,
  name: "",
  offersEnabled: false,
  seedUnitType: "",
};

/** By character codes, as the names' owners have typed them. */
const byName = (a: ListedCrop, b: ListedCrop) => {
  if (!a.name || !b.name) return Number(!a.name) - Number(!b.name);
  return Number(a.name > b.name) - Number(a.name < b.name);
};

/** All crops of a year that are, could be or should be marketed, each once. */
export const listCrops = ({
  advisorCommodities,
  crops,
  getCommodityById,
  recommendations,
  year,
}: Lists): ListedCrop[] => {
  const known: ListedCrop[] = [
    ...(crops.marketedCrops ?? []),
    ...(crops.partialMarketedCrops ?? []),
  ];
  const recommended = recommendations.flatMap(
    ({ commodity: { commodityId: id, name }, cropYear }): RecommendedMarketedCrop[] => {
      const isCovered = advisorCommodities.some((one) => one.commodityId === id);
      const isKnown = known.some((crop) => crop.commodity.id === id && crop.year === year);
      if (cropYear !== year || !isCovered || isKnown) return [];
      const commodity = getCommodityById(id) ?? { ...unknownCommodity, id, name };
      const title = `${commodity.name} ${year}`;
      return [{ __typename: "RecommendedMarketedCrop", commodity, name: title, year }];
    },
  );
  return [...known, ...recommended].sort(byName);
};
