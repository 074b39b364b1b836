/*
 * Edits one cash contract of a crop, new or stored. Stored records come in two shapes, which are
 * brought to one set of form values before the form opens. The form's live values then decide
 * which fields are shown, how they are labelled and what the summary tells. `ContractEditor`
 * frames the fields, the schema checks them, and a successful save leaves the page.
 */
import { type CashContractRecord, cashContractRequests } from "@/collection/graphql/contracts";
import type {
  CashContractFragment,
  LegacyEditableCashContractFragment,
} from "@/collection/graphql/generated";
import { ContractBuyerDropdown } from "@/components/contract";
import { BasisInput } from "@/components/marketing";
import { ControlledFormGroup } from "@/components/ro-ru/form";
import { useRecordForm } from "@/components/ro-ru/record-form";
import { ContractUnit } from "@/components/units";
import { currency } from "@/lib/marketing-format";
import type { RecordRequests } from "@/lib/saving";
import { ContractEditor } from "./ContractEditor";
import {
  AmountField,
  DayField,
  NotesField,
  QuantityField,
  StatusField,
  TypeFields,
} from "./contractFields";
import { type ContractCrop, isPricedByFarm } from "./contractKinds";
import {
  CashContractSchema,
  hasPriceRange,
  hasPricingWindow,
  isPricedLater,
} from "./contractSchemas";
import { leaveContract } from "./leaveContract";
import { readContract } from "./readContract";
import { CashSummary } from "./summary/CashSummary";

interface CashContractFormProps {
  /**
   * Left out for a new contract. Its presence marks the form as an edit when leaving after a save.
   */
  contract?: LegacyEditableCashContractFragment;
  crop: ContractCrop;
  year: number;
}

/** The older editable form tells price and fees under names of their own. */
type StoredContract = CashContractFragment | LegacyEditableCashContractFragment;

/**
 * Widens the type of the stored record to both shapes, so that the form accepts the older one as
 * its `record`.
 */
const requests: RecordRequests<CashContractRecord, StoredContract> = cashContractRequests;

/**
 * The field name tells the two shapes apart: a record with `cashContractPrice` is read by its cash
 * names, and any other by `contractPrice` and `premium`. A new contract starts with null for both.
 */
const readPrices = (stored?: StoredContract) => {
  if (!stored) return { contractPrice: null, premium: null };
  return "cashContractPrice" in stored
    ? { contractPrice: stored.cashContractPrice, premium: stored.cashPremium }
    : { contractPrice: stored.contractPrice, premium: stored.premium };
};

interface PricedContract {
  contractStatus?: string | null;
  contractSubtype?: string | null;
}

/**
 * The order of the tests matters, as pricing later is asked before the basis case. An open "BASIS"
 * contract that is not priced later reads "Futures price (optional)", and "Futures price" once
 * closed. The last line never adds "(optional)", whatever the status, and says plain "Price" for a
 * commodity without a market symbol.
 */
const namePrice = ({ contractStatus, contractSubtype }: PricedContract, crop: ContractCrop) => {
  const optional = contractStatus === "CLOSED" ? "" : " (optional)";
  if (isPricedLater(contractSubtype)) return `Final avg. futures price${optional}`;
  if (contractSubtype === "BASIS") return `Futures price${optional}`;
  return crop.commodity.marketSymbol ? "Futures price" : "Price";
};

/** Adds a cash contract of a crop, or changes or deletes the given one. */
export const CashContractForm = ({ contract, crop, year }: CashContractFormProps) => {
  const disableExchangePricing = isPricedByFarm(crop);
  // The schema gets the pricing mode and the contract as it was opened through `context`, for
  // rules that the entered values alone cannot settle.
  const form = useRecordForm({
    context: { disableExchangePricing, opened: contract },
    onSaved: () => leaveContract({ crop, isEdited: Boolean(contract), kind: "cash", year }),
    record: contract,
    requests,
    schema: CashContractSchema,
    // `readPrices` is spread after `readContract`, so its price and premium win if both supply
    // them. The argument is undefined for a new contract, which is why each read below allows for
    // that. The buyer falls back to an empty string, the same value the dropdown writes when it is
    // cleared.
    toValues: (stored?: StoredContract) => ({
      ...readContract(crop, stored),
      ...readPrices(stored),
      buyer: stored?.buyer ?? "",
      contractNumber: stored?.contractNumber,
      quantityCanceled: stored?.quantityCanceled,
      quantityDelivered: stored?.quantityDelivered,
    }),
  });
  // When delivery is kept in lines, the contract's own delivery dates are locked. `readDays` then
  // returns nothing, so that a chosen month does not overwrite the delivery end date either.
  const isDeliveredByLines = contract?.isDeliveredByLines ?? false;
  // Watching without a field name re-renders the form on every change. The conditional fields, the
  // labels and the summary rely on that.
  const values = form.watch();
  const { contractStatus, contractSubtype, underlying } = values;
  // The form's underlying is matched by symbol to the crop's own list, whose entry supplies the
  // expiration date. With no match the end of the pricing window has no upper limit.
  const month = crop.underlyings.find(({ symbol }) => symbol === underlying?.symbol);
  // A stored contract keeps the quantity unit it was written in. A new one has none yet, so the
  // unit is left undefined beside the crop.
  const measured = { marketedCrop: crop, quantityUnit: contract?.quantityUnit };
  const perUnit = <ContractUnit contract={measured} per="unit" />;
  // Here this only picks the label: "Basis" for a closed or a basis contract, and "Basis
  // (optional)" for the rest. The field itself is shown only for commodities with a market symbol.
  const isBasisDemanded = contractStatus === "CLOSED" || contractSubtype === "BASIS";
  return (
    <ContractEditor
      crop={crop}
      form={form}
      id={contract?.id}
      kind="cash"
      summary={<CashSummary contract={values} crop={crop} />}
      year={year}
    >
      <TypeFields
        contractType="CashContract"
        crop={crop}
        isWithoutReference={disableExchangePricing}
        readDays={
          isDeliveredByLines
            ? () => ({})
            : ({ expirationDate }) => ({ deliveryEndDate: expirationDate })
        }
      />
      <StatusField />
      {contractSubtype !== "SPOT" && (
        <DayField
          disabled={isDeliveredByLines}
          gridColumn={1}
          help="The first date that you can deliver the commodity."
          label="Delivery Start Date (optional)"
          name="deliveryStartDate"
        />
      )}
      <DayField
        disabled={isDeliveredByLines}
        help={
          isDeliveredByLines
            ? "Its pricing & delivery lines have dates of their own. Change them there."
            : "The last date that you can deliver the commodity."
        }
        label="Delivery"
        name="deliveryEndDate"
      />
      {hasPricingWindow(contractSubtype) && (
        <>
          <DayField gridColumn={1} label="Pricing window" name="pricingWindowStart" />
          <DayField
            label="through"
            max={month?.expirationDate}
            min={values.pricingWindowStart ?? undefined}
            name="pricingWindowEnd"
          />
        </>
      )}
      <DayField gridColumn={1} label="Booked date" name="contractDate" />
      <QuantityField suffix={<ContractUnit contract={measured} />} />
      {hasPriceRange(contractSubtype) && (
        <>
          <AmountField label="Min price" name="minPrice" suffix={perUnit} />
          <AmountField label="Max price" name="maxPrice" suffix={perUnit} />
        </>
      )}
      <AmountField
        help={isPricedLater(contractSubtype) ? "The futures price at contract close." : undefined}
        label={namePrice(values, crop)}
        name="contractPrice"
        suffix={perUnit}
      />
      {crop.commodity.marketSymbol && (
        <ControlledFormGroup
          label={isBasisDemanded ? "Basis" : "Basis (optional)"}
          name="basis"
          optional={false}
          render={({ field: { ref, ...field } }) => (
            <BasisInput
              {...field}
              helpText={`Your estimated basis is ${currency(crop.harvestBasis)}. This value is used when basis is not set.`}
              suffix={perUnit}
            />
          )}
        />
      )}
      <ControlledFormGroup
        gridColumn={1}
        label="Buyer (optional)"
        name="buyer"
        optional={false}
        render={({ field }) => (
          <ContractBuyerDropdown {...field} onChange={(buyer) => field.onChange(buyer ?? "")} />
        )}
      />
      <AmountField label="Fees and adjustments (optional)" name="premium" suffix={perUnit} />
      <NotesField />
    </ContractEditor>
  );
};
