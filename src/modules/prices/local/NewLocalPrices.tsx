/*
 * Reads the bids for the chosen crop, kind and counties, and draws them below the filter bar. The
 * work is split in two components because the bids can't be asked for before the filters are
 * known. A change in the bar alters the filters, these alter the variables of the query, and the
 * new bids follow.
 */
import { uniqBy } from "lodash-es";
import type { CommodityFragment } from "@/collection/graphql/generated";
import { GET_BIDS_BY_COUNTY } from "@/collection/graphql/prices";
import { useReading } from "@/collection/graphql/useReading";
import { Spacing } from "@/components/ro-ru/constants";
import { LoadingWrapper, ReadingView } from "@/components/ro-ru/feedback";
import { Stack } from "@/components/ro-ru/page";
import type { Change } from "@/lib/saving";
import { AreaBids } from "./AreaBids";
import { LocalPricesFilterBar } from "./LocalPricesFilterBar";
import {
  type AreaFilters,
  type LocalPricesFilters,
  useLocalPricesFilters,
} from "./useLocalPricesFilters";

const FIVE_MINUTES = 300_000;

interface AreaPricesProps {
  filters: LocalPricesFilters;
  saveArea: (area: AreaFilters, change: Change) => Promise<unknown>;
  updateCommodity: (commodity: CommodityFragment) => void;
}

/**
 * The bar stands outside the loading view, so an open modal isn't lost while the bids for a new
 * choice are read.
 */
const AreaPrices = (props: AreaPricesProps) => {
  const { bidType, commodity, counties } = props.filters;
  const bids = useReading(GET_BIDS_BY_COUNTY, {
    pollInterval: FIVE_MINUTES,
    variables: {
      bidType,
      commodity: commodity?.id ?? 0,
      counties: counties.map(({ fips }) => fips),
    },
  });
  // During a change the data may still be that of the previous choice, so the count is withheld
  // rather than shown beside the new filters.
  const current = bids.isChanging ? undefined : bids.data;
  // A buyer may have several bids: three bids from two buyers count as 2.
  const buyers = current && uniqBy(current.bidsByCounty, "buyer.id");
  return (
    <Stack space={Spacing.large}>
      <LocalPricesFilterBar {...props} totalBuyers={buyers?.length} />
      {bids.isChanging ? (
        <LoadingWrapper />
      ) : (
        <ReadingView of={bids} subject="The bids">
          {({ bidsByCounty }) => <AreaBids bids={bidsByCounty} filters={props.filters} />}
        </ReadingView>
      )}
    </Stack>
  );
};

/** What is paid around the farm. */
export const NewLocalPrices = () => {
  const { filters, saveArea, updateCommodity } = useLocalPricesFilters();
  return (
    <ReadingView of={filters} subject="The local prices">
      {(filters) => (
        <AreaPrices filters={filters} saveArea={saveArea} updateCommodity={updateCommodity} />
      )}
    </ReadingView>
  );
};
