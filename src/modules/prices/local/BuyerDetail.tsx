/*
 * Shows one buyer with a map, an address, a phone number and a table of bids for each crop. The id
 * is checked first, then the bids are read, and the buyer's own data is taken from the first of
 * them. There is no separate query for the buyer, which is why an empty answer is treated like a
 * bad id: both lead back to the local prices.
 */
import { groupBy } from "lodash-es";
import type { GetBidsByBuyerQuery } from "@/collection/graphql/generated";
import { GET_BIDS_BY_BUYER } from "@/collection/graphql/prices";
import { useReading } from "@/collection/graphql/useReading";
import { Spacing } from "@/components/ro-ru/constants";
import { ReadingView, Redirect } from "@/components/ro-ru/feedback";
import { Link } from "@/components/ro-ru/link";
import { Stack } from "@/components/ro-ru/page";
import { DataTable } from "@/components/ro-ru/table";
import { CommodityYieldUnit } from "@/components/units";
import { isRecordId } from "@/lib/isRecordId";
import { dollarFormat } from "@/lib/marketing-format";
import { ListingHeader } from "../ListingHeader";
import { ApprovalStatus } from "./ApprovalStatus";
import { ElevatorMap } from "./ElevatorMap";

type BuyerBid = GetBidsByBuyerQuery["bids"][number];

const BidTable = ({ bids }: { bids: readonly BuyerBid[] }) => (
  <DataTable
    columns={[
      { heading: "Delivery", draw: ({ delivery }) => delivery },
      {
        heading: "Current bid",
        type: "number",
        // Here the commodity comes with the bid, since a buyer's bids can be for several crops.
        draw: ({ price, underlying }) => (
          <CommodityYieldUnit
            amount={dollarFormat(price)}
            commodity={underlying.commodity}
            per="unit"
          />
        ),
      },
      { heading: "Basis", type: "number", draw: ({ basis }) => dollarFormat(basis) },
    ]}
    values={bids}
  />
);

/** For the address of a buyer that doesn't exist, or buys nothing any more. */
const noBuyer = <Redirect to="prices/local" />;

const BuyerBids = ({ bids }: { bids: readonly BuyerBid[] }) => {
  const [first] = bids;
  // Past this line there is at least one bid, and the place is drawn from it.
  if (!first) return noBuyer;
  const { buyer } = first;
  // Groups stand in the order in which their crops first appear: bids for corn, soybeans and corn
  // give a group of two and a group of one. A group has at least one bid, so its first can supply
  // the heading and the key.
  const groups = Object.values(groupBy(bids, "underlying.commodity.name"));
  return (
    <Stack space={Spacing.regular}>
      <ElevatorMap buyer={buyer} />
      <h2>
        {buyer.name} <ApprovalStatus status={buyer.acceptsOfferDelivery} wText />
      </h2>
      <div>
        {buyer.address}, {buyer.city}, {buyer.state}, {buyer.zip}
        {buyer.distance !== null && ` • ${buyer.distance} miles away`}
      </div>
      <Link href={`tel:${buyer.phone}`}>{buyer.phone}</Link>
      <hr />
      {groups.map((group) => (
        <section key={group[0].underlying.commodity.id}>
          <ListingHeader commodity={group[0].underlying.commodity} />
          <BidTable bids={group} />
        </section>
      ))}
    </Stack>
  );
};

/**
 * A component of its own because a hook can't be called under a condition: for a bad id it isn't
 * mounted, and no query is sent.
 */
const KnownBuyer = ({ id }: { id: number }) => (
  <ReadingView
    of={useReading(GET_BIDS_BY_BUYER, { variables: { buyers: [id] } })}
    subject="The bids"
  >
    {({ bids }) => <BuyerBids bids={bids} />}
  </ReadingView>
);

/** One buyer: the place, and what is paid there for which crop. */
export const BuyerDetail = ({ id }: { id: number }) =>
  isRecordId(id) ? <KnownBuyer id={id} /> : noBuyer;
