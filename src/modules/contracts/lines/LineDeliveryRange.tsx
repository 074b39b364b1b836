import type {
  MinimalCashContractFragment,
  PricelineFragment,
} from "@/collection/graphql/generated";
import { ContractDeliveryDateRange } from "../cells/ContractDeliveryDateRange";

interface LineDeliveryRangeProps {
  contract: MinimalCashContractFragment;
  priceline: PricelineFragment;
}

/** What is sold on the spot is delivered by the day of the sale, unless the line says otherwise. */
export const LineDeliveryRange = ({ contract, priceline }: LineDeliveryRangeProps) => {
  const lastDay = contract.contractType === "SPOT" ? contract.contractDate : null;
  return (
    <ContractDeliveryDateRange
      endDate={priceline.deliveryEndDate ?? lastDay}
      startDate={priceline.deliveryStartDate}
    />
  );
};
