/*
 * Sums up a cash contract as price, basis, fees and the net price that they make. Amounts pass
 * through readMoney first, so a field that is empty or half typed counts as 0 instead of turning
 * the result into NaN. Subtypes with a price range show two prices and a net range, the others one
 * of each.
 */
import { DetailsItem } from "@/components/marketing";
import { WellDivider } from "@/components/ro-ru/display";
import { doubleCurrency } from "@/lib/marketing-format";
import type { ContractCrop } from "../contractKinds";
import { hasPriceRange } from "../contractSchemas";
import { readMoney } from "./money";

interface CashSummaryProps {
  contract: {
    basis?: unknown;
    contractPrice?: unknown;
    contractSubtype?: string | null;
    maxPrice?: unknown;
    minPrice?: unknown;
    premium?: unknown;
  };
  crop: ContractCrop;
}

/** The basis as it is typed, else the one that the plan expects. */
const readBasis = (typed: unknown, { harvestBasis }: ContractCrop) =>
  Number.isNaN(Number.parseFloat(String(typed))) ? readMoney(harvestBasis) : readMoney(typed);

/**
 * The sign is put before the formatted absolute amount, so -0.35 reads as a minus and then the
 * 0.35 in dollars. Zero gets no sign.
 */
const tellBasis = (basis: number) =>
  basis ? `${basis > 0 ? "+" : "-"}${doubleCurrency(Math.abs(basis))}` : "$0.00";

/**
 * Zero counts as green.
 */
const colorOf = (amount: number) => (amount >= 0 ? "green" : "red");

/** What a unit of the contract's grain brings. */
export const CashSummary = ({ contract, crop }: CashSummaryProps) => {
  const basis = readBasis(contract.basis, crop);
  const fees = readMoney(contract.premium);
  // Basis is added with its sign and fees are taken off: a price of 5.00 with a basis of -0.30 and
  // fees of 0.10 nets 4.60.
  const getNet = (price: unknown) => readMoney(price) + basis - fees;
  const net = getNet(contract.contractPrice);
  // The lower end also sets the colour of a range, which is thus green only if even the minimum
  // price nets zero or more.
  const low = getNet(contract.minPrice);
  const isRange = hasPriceRange(contract.contractSubtype);
  return (
    <>
      {isRange ? (
        <>
          <DetailsItem
            label="Min price"
            value={doubleCurrency(readMoney(contract.minPrice))}
            valueBold
          />
          <DetailsItem
            label="Max price"
            value={doubleCurrency(readMoney(contract.maxPrice))}
            valueBold
          />
        </>
      ) : (
        <DetailsItem
          label="Contract price"
          value={doubleCurrency(readMoney(contract.contractPrice))}
          valueBold
        />
      )}
      <DetailsItem label="Basis" value={tellBasis(basis)} valueBold />
      <DetailsItem label="Fees and adjustments" value={`-${doubleCurrency(fees)}`} valueBold />
      <WellDivider />
      <DetailsItem
        label="Estimated net price"
        value={
          isRange
            ? `${doubleCurrency(low)} – ${doubleCurrency(getNet(contract.maxPrice))}`
            : doubleCurrency(net)
        }
        valueBold
        valueColor={colorOf(isRange ? low : net)}
      />
    </>
  );
};
