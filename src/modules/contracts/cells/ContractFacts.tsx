/*
 * Turns a contract into two groups of rows. Both return fragments, so the rows become direct
 * children of the caller's element. Placed one after the other in the same element, as in the
 * phone's window, they form one list, in which `CardRow` leaves out the line below the very last
 * row only.
 */
import type { ReactNode } from "react";
import type { MinimalCashContractFragment } from "@/collection/graphql/generated";
import { formatDate } from "@/lib/format";
import { CardRow } from "./CardRow";
import { ContractQuantity } from "./ContractQuantity";
import { ContractType } from "./ContractType";
import { MarketedCropLink } from "./MarketedCropLink";
import { Price } from "./Price";

/**
 * What both groups need. The sale group also takes its status as a finished node, so the caller
 * decides how it looks, and the grain group takes an optional explanation of the price.
 */
interface FactsProps {
  contract: MinimalCashContractFragment;
}

/** Who has bought what, and how. */
export const SaleFacts = ({ contract, status }: FactsProps & { status: ReactNode }) => (
  <>
    <CardRow title="Buyer">{contract.buyer || "--"}</CardRow>
    <CardRow title="Contract Number">{contract.contractNumber || "--"}</CardRow>
    <CardRow title="Commodity">{contract.commodity?.name ?? "--"}</CardRow>
    <CardRow title="Booked Date">{formatDate(contract.contractDate)}</CardRow>
    <CardRow title="Type">
      <ContractType contract={contract} />
    </CardRow>
    <CardRow title="Contract Status">{status}</CardRow>
  </>
);

/** What the grain brings, and how far the contract is fulfilled. */
export const GrainFacts = ({ contract, priceHelp }: FactsProps & { priceHelp?: string }) => (
  <>
    <CardRow help={priceHelp} title="Pricing">
      <Price contract={contract} />
    </CardRow>
    <CardRow title="Quantity Contracted">
      <ContractQuantity contract={contract} quantity={contract.quantity} />
    </CardRow>
    <CardRow title="Quantity Delivered">
      <ContractQuantity contract={contract} quantity={contract.quantityDelivered} />
    </CardRow>
    <CardRow title="Quantity Canceled">
      <ContractQuantity contract={contract} quantity={contract.quantityCanceled} />
    </CardRow>
    <CardRow title="Quantity Priced">
      <ContractQuantity contract={contract} quantity={contract.quantityPriced} />
    </CardRow>
    <CardRow help="Create new Marketing Crops in the Marketing feature" title="Marketing Crop">
      {contract.marketedCrop ? <MarketedCropLink marketedCrop={contract.marketedCrop} /> : "--"}
    </CardRow>
  </>
);
