/*
 * Lists the bids of an area with buyer, price and basis, or says that there are none. The table
 * has two forms, rows with columns and cards, and both are put together from the same three small
 * components. The commodity comes from the filters and not from the bids, as it is the one crop
 * the bids were asked for. It is handed down to the figures, which need it for their unit.
 */
import type { BidFragment, CommodityFragment } from "@/collection/graphql/generated";
import { UIColors } from "@/components/ro-ru/colors";
import { Spacing, Typography } from "@/components/ro-ru/constants";
import { BlankSlate, Card } from "@/components/ro-ru/display";
import { Link } from "@/components/ro-ru/link";
import { kitStyleSheet } from "@/components/ro-ru/styles/kitStyleSheet";
import { DataTable } from "@/components/ro-ru/table";
import { CommodityYieldUnit } from "@/components/units";
import { addressOf } from "@/lib/addressOf";
import { dollarFormat } from "@/lib/marketing-format";
import { HARVEST_BIDS } from "../bidTypes";
import { ApprovalStatus } from "./ApprovalStatus";
import type { LocalPricesFilters } from "./useLocalPricesFilters";

/**
 * The buyer starts at 8rem and grows into the free width. When the figures no longer fit beside it
 * they wrap to the next line, where the automatic margin keeps them at the right.
 */
const styles = kitStyleSheet.create({
  // With large text a phone has no room for the figures beside the buyer.
  card: {
    display: "flex",
    flexWrap: "wrap",
    gap: Spacing.regular,
    "> :first-child": { flex: "1 1 8rem" },
  },
  figures: { marginLeft: "auto", textAlign: "right" },
  name: { fontWeight: Typography.weights.medium },
  note: { color: UIColors.quiet, fontSize: Typography.sizes.sm, whiteSpace: "normal" },
  basis: { fontWeight: Typography.weights.bold },
});

const { css } = kitStyleSheet;

/**
 * The mark stands inside the link, so it belongs to the link's text and leads to the buyer, too. A
 * distance of null leaves its line out, whereas 0 is shown as "0 miles away".
 */
const Buyer = ({ buyer }: Pick<BidFragment, "buyer">) => (
  <div>
    <Link className={css(styles.name)} href={addressOf.buyer(buyer.id)}>
      {buyer.name} <ApprovalStatus status={buyer.acceptsOfferDelivery} />
    </Link>
    <div className={css(styles.note)}>
      {buyer.address} {buyer.city}, {buyer.state} {buyer.zip}
    </div>
    {buyer.distance !== null && <div className={css(styles.note)}>{buyer.distance} miles away</div>}
  </div>
);

/**
 * The commodity may be missing, as the filters have none when no crop is traded, chosen or saved.
 */
interface BidFigureProps {
  bid: BidFragment;
  commodity?: CommodityFragment;
}

/**
 * The delivery is a note below the price and is left out when the bid names none, so that no lone
 * "Delivery" remains.
 */
const Price = ({ bid: { delivery, price }, commodity }: BidFigureProps) => (
  <>
    <CommodityYieldUnit amount={dollarFormat(price)} commodity={commodity} per="unit" />
    {delivery && <div className={css(styles.note)}>{delivery} Delivery</div>}
  </>
);

const Basis = ({ bid: { basis }, commodity }: BidFigureProps) => (
  <span className={css(styles.basis)}>
    <CommodityYieldUnit amount={dollarFormat(basis)} commodity={commodity} per="unit" />
  </span>
);

interface AreaBidsTableProps {
  bids: readonly BidFragment[];
  commodity?: CommodityFragment;
}

/**
 * A change to what a bid shows has to be made in the columns and in the card. Sorting is set up
 * for the price column alone, by the raw price and not by its formatted text.
 */
const AreaBidsTable = ({ bids, commodity }: AreaBidsTableProps) => (
  <DataTable
    columns={[
      { heading: "Buyer", draw: ({ buyer }) => <Buyer buyer={buyer} /> },
      {
        heading: "Current bid",
        sortBy: "price",
        type: "number",
        draw: (bid) => <Price bid={bid} commodity={commodity} />,
      },
      {
        heading: "Basis",
        type: "number",
        draw: (bid) => <Basis bid={bid} commodity={commodity} />,
      },
    ]}
    drawCard={(bid) => (
      <Card>
        <div className={css(styles.card)}>
          <Buyer buyer={bid.buyer} />
          <div className={css(styles.figures)}>
            <Price bid={bid} commodity={commodity} />
            <Basis bid={bid} commodity={commodity} />
          </div>
        </div>
      </Card>
    )}
    values={bids}
  />
);

/**
 * Takes just the two filters it draws, so the counties and the list of crops don't matter here.
 */
interface AreaBidsProps {
  bids: readonly BidFragment[];
  filters: Pick<LocalPricesFilters, "bidType" | "commodity">;
}

/** What the buyers around the farm pay for one crop. */
export const AreaBids = ({ bids, filters }: AreaBidsProps) => (
  <section>
    <h3>{filters.bidType === HARVEST_BIDS ? "Harvest" : "Spot"} bids in your area</h3>
    {bids.length ? (
      <AreaBidsTable bids={bids} commodity={filters.commodity} />
    ) : (
      <BlankSlate title="There are no local prices for the zip code or commodity." />
    )}
  </section>
);
