import { LoadingWrapper } from "@/components/ro-ru/feedback";
import { useCurrentEnterprise } from "@/hooks";
import { loadScreen } from "@/layout/display";
import { FarmLocation } from "./FarmLocation";
import { NewLocalPrices } from "./NewLocalPrices";

// It brings the map.
const BuyerDetail = loadScreen(async () => (await import("./BuyerDetail")).BuyerDetail);

/** The bids of the buyers around the farm, or those of one buyer. */
export const LocalBids = ({ buyerId }: { buyerId?: number }) => {
  const { currentEnterprise } = useCurrentEnterprise();
  if (!currentEnterprise) return <LoadingWrapper />;
  if (!currentEnterprise.postalCode) return <FarmLocation />;
  return buyerId === undefined ? <NewLocalPrices /> : <BuyerDetail id={buyerId} />;
};
