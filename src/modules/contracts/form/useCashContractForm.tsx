/*
 * Prepares the state and the rows of the cash contract form, which a modal and an inline form both
 * lay out in their own way. The given contract is turned into form values, checked by a schema
 * chosen by its source, and sent through the shared requests. The rows watch the values being
 * entered, so commodity, crop year and quantity decide which other fields are open. After a save
 * the caller is told first, then the save is tracked.
 */
import { useEffect, useEffectEvent, useState } from "react";
import { useCommodities } from "@/collection/graphql/commodities";
import { type CashContractRecord, cashContractRequests } from "@/collection/graphql/contracts";
import {
  ContractBuyerDropdown,
  ContractCommodityDropdown,
  ContractMarketedCropDropdown,
  ContractStatusDropdown,
  ContractSubtypeDropdown,
  CropYearDropdown,
} from "@/components/contract";
import { ControlledFormGroup, FormGroup } from "@/components/ro-ru/form";
import { Input, NumericInput } from "@/components/ro-ru/input";
import { DayRow, useRecordForm } from "@/components/ro-ru/record-form";
import { ContractUnit } from "@/components/units";
import { trackCashContractSave } from "@/lib/metrics";
import type { RecordRequests } from "@/lib/saving";
import {
  ImportedCashContractSchema,
  isTypeAllowed,
  ManualCashContractSchema,
} from "./cashContractSchemas";
import { type ListedContract, toCashContractValues } from "./cashContractValues";

interface CashContractFormOptions {
  /** Without one the form adds a contract. */
  contract?: ListedContract;
  /**
   * Gets the contract as the save returned it, not the values of the form.
   */
  onSave: (contract: ListedContract) => void;
  /** Where the form stands, for those who ask how contracts are edited. */
  source: "edit_contract" | "kebab_menu";
}

const requests: RecordRequests<CashContractRecord, ListedContract> = cashContractRequests;

/** The form that adds a cash contract or changes one, wherever it stands, and its rows. */
export const useCashContractForm = ({ contract, onSave, source }: CashContractFormOptions) => {
  // Serves both the schema, through the context, and the rows, so the two judge contract types by
  // the same commodity.
  const { getCommodityById } = useCommodities();
  // False when adding, as there is no contract. For a partner's contract the marketing crop is the
  // only field that can still be changed.
  const isPartner = contract?.dataSource === "PARTNER";
  // Keeps the contract of the first render, even if the list later passes a newer one. The
  // quantity rules compare with it: opened with 1000 sold and 1010 delivered, the contract can be
  // saved with those numbers untouched, but changing delivered to 1020 fails, since 1020 is above
  // 1000.
  const [opened] = useState(contract);
  const form = useRecordForm({
    context: { getCommodityById, opened },
    // The contract here is still the one from before the save, so comparing ids shows whether the
    // crop changed. A new contract counts as changed only if it was given a crop.
    onSaved: (saved) => {
      onSave(saved);
      const isCropModified = saved.marketedCrop?.id !== contract?.marketedCrop?.id;
      trackCashContractSave(isCropModified, contract ? source : "add_contract");
    },
    record: contract,
    requests,
    schema: isPartner ? ImportedCashContractSchema : ManualCashContractSchema,
    toValues: toCashContractValues,
  });

  // What was wrong before it was opened keeps the form from being saved, so it must be seen.
  const showErrors = useEffectEvent(() => contract && form.trigger());
  // Runs on mount alone; the effect event reads the current form and contract without being a
  // dependency. A new contract is skipped, so an empty form doesn't open full of errors. The
  // braces keep the result of the check from being returned as a cleanup.
  useEffect(() => {
    showErrors();
  }, []);

  const { commodityId, cropYear, quantity } = form.watch();
  // Undefined until a commodity is picked and known. Until then no contract type is greyed out,
  // just as checkType lets a type pass while a picked commodity is still unknown.
  const commodity = getCommodityById(commodityId);
  // Written as a negation so that a missing quantity counts as empty, too: Number(undefined) is
  // NaN, and NaN > 0 is false. With 500 sold, delivered and canceled open up.
  const isEmpty = !(Number(quantity) > 0);
  // A new contract has no unit of its own, so ContractUnit then gets only the commodity picked in
  // the form.
  const { quantityUnit } = contract ?? {};
  const unit = <ContractUnit contract={{ marketedCrop: { commodity }, quantityUnit }} />;

  // Directly in the form, as it counts its rows.
  const rows = [
    <ControlledFormGroup
      key="buyer"
      name="buyer"
      render={({ field }) => (
        <ContractBuyerDropdown {...field} disabled={isPartner} placeholder="Enter buyer name" />
      )}
    />,
    <ControlledFormGroup
      key="contractNumber"
      name="contractNumber"
      render={({ field }) => (
        <Input
          {...field}
          controlled
          disabled={isPartner}
          maxLength={50}
          placeholder="Enter contract #"
        />
      )}
    />,
    <ControlledFormGroup
      key="commodityId"
      name="commodityId"
      render={({ field }) => (
        <ContractCommodityDropdown
          {...field}
          disabled={Boolean(contract)}
          placeholder="Select a commodity"
        />
      )}
    />,
    <ControlledFormGroup
      key="cropYear"
      name="cropYear"
      render={({ field }) => (
        <CropYearDropdown {...field} disabled={isPartner} placeholder="Select crop year" />
      )}
    />,
    <ControlledFormGroup
      key="marketedCropId"
      label="Marketing Crop"
      name="marketedCropId"
      tip="Create new Marketing Crops in the Marketing feature"
      render={({ field }) => (
        <ContractMarketedCropDropdown
          {...field}
          commodityId={commodityId}
          cropYear={cropYear}
          disabled={!commodityId || !cropYear}
          placeholder="Assign to a marketing crop"
        />
      )}
    />,
    <DayRow key="contractDate" name="contractDate" disabled={isPartner} />,
    <ControlledFormGroup
      key="contractType"
      name="contractType"
      render={({ field }) => (
        <ContractSubtypeDropdown
          {...field}
          contractType="CashContract"
          disabled={isPartner || !commodityId}
          isOptionDisabled={({ value }) => Boolean(commodity) && !isTypeAllowed(value, commodity)}
          placeholder="Select contract type"
        />
      )}
    />,
    <ControlledFormGroup
      key="contractStatus"
      name="contractStatus"
      render={({ field }) => (
        <ContractStatusDropdown
          {...field}
          disabled={isPartner}
          isPartner={isPartner}
          placeholder="Select status"
        />
      )}
    />,
    contract && (
      <FormGroup key="netPrice" label="Pricing">
        <NumericInput disabled type="currency" value={contract.netPrice} />
      </FormGroup>
    ),
    <ControlledFormGroup
      key="quantity"
      name="quantity"
      render={({ field }) => <NumericInput {...field} disabled={isPartner} min={1} suffix={unit} />}
    />,
    <ControlledFormGroup
      key="quantityDelivered"
      name="quantityDelivered"
      render={({ field }) => (
        <NumericInput {...field} disabled={isPartner || isEmpty} min={0} suffix={unit} />
      )}
    />,
    <ControlledFormGroup
      key="quantityCanceled"
      name="quantityCanceled"
      render={({ field }) => (
        <NumericInput {...field} disabled={isPartner || isEmpty} min={0} suffix={unit} />
      )}
    />,
    contract && (
      <FormGroup key="quantityPriced" label="Quantity Priced">
        <NumericInput disabled suffix={unit} value={contract.quantityPriced} />
      </FormGroup>
    ),
  ];
  // When adding, the entries for net price and priced quantity are undefined, so whoever lays out
  // the rows must accept gaps.
  return { form, rows };
};
