/*
 * Holds the form for one pricing and delivery line, new or existing. createReader turns the record
 * into form values, PriceLinesFormSchema checks what was typed, and createRequests turns the two
 * days into moments before the line is sent. Estimated prices are kept out of the values on the
 * way in, so that saving doesn't send them back as prices somebody entered. Closing and a finished
 * save both end in onClose.
 */
import { useEffect, useEffectEvent } from "react";
import type { InferType } from "yup";
import { createPricelineRequests, getContractUnderlyings } from "@/collection/graphql/contracts";
import type {
  MinimalCashContractFragment,
  PricelineFragment,
} from "@/collection/graphql/generated";
import { useReading } from "@/collection/graphql/useReading";
import { getRetryProps, ValueChooser } from "@/components/chooser";
import { ControlledFormGroup } from "@/components/ro-ru/form";
import { NumericInput } from "@/components/ro-ru/input";
import { DayRow, FormModal, useRecordForm } from "@/components/ro-ru/record-form";
import { ContractUnit } from "@/components/units";
import { formatCurrency } from "@/lib/format";
import type { RecordRequests } from "@/lib/saving";
import { toLocalDay } from "@/lib/toLocalDay";
import { PRICELINE_STATUSES } from "../cells/priceStyles";
import { PricelineLocationsDropdown } from "./PricelineLocationsDropdown";
import { getCashPricePlaceholderText, PriceLinesFormSchema } from "./priceLinesSchema";

interface PricingAndDeliveryModalProps {
  contract: MinimalCashContractFragment;
  onClose: () => void;
  /** Without one the modal adds a line. */
  priceline?: PricelineFragment;
}

/**
 * The line as it leaves the schema: both days are present and are Date objects, which toMoment
 * relies on.
 */
type CheckedLine = InferType<typeof PriceLinesFormSchema>;

/** Days travel as moments. East of Greenwich the local midnight is still the day before. */
const toMoment = (day: Date) =>
  toLocalDay(day) === day.toISOString().slice(0, 10)
    ? day.toISOString()
    : `${toLocalDay(day)}T00:00:00.000Z`;

/**
 * The days come after the spread, so that they replace the Date objects. At two hours east of
 * Greenwich, local midnight of 5 March is 22:00 on 4 March in UTC, so midnight UTC of 5 March is
 * sent instead. Five hours west it is 05:00 on 5 March, already the right day, and goes out
 * unchanged.
 */
const toInput = (line: CheckedLine) => ({
  ...line,
  deliveryEndDate: toMoment(line.deliveryEndDate),
  deliveryStartDate: toMoment(line.deliveryStartDate),
});

/**
 * Only create and update carry a line, so only these are wrapped; the other requests pass through
 * as they are.
 */
const createRequests = (contractId: number): RecordRequests<CheckedLine, PricelineFragment> => {
  const requests = createPricelineRequests(contractId);
  return {
    ...requests,
    create: (line, change) => requests.create(toInput(line), change),
    update: (id, line, change) => requests.update(id, toInput(line), change),
  };
};

const { estimated, final } = PRICELINE_STATUSES;

/** An estimate is nobody's word: sent back, it would be final. */
const getFinal = (price?: number | null, status?: string) =>
  status === final ? (price ?? null) : null;

/**
 * Takes the contract first and then the line, which is undefined when one is added. A new line
 * starts with nulls and the contract's unit; an existing one keeps its own unit. The schema
 * requires the unit but no box here asks for it, so it has to be filled in at this point. Because
 * of the ?? a stored 0 stays 0.
 */
const createReader =
  ({ quantityUnit }: MinimalCashContractFragment) =>
  (line?: PricelineFragment) => ({
    additionalAdjustments: line?.additionalAdjustments ?? null,
    adjustments: line?.adjustments ?? null,
    basis: getFinal(line?.basis, line?.basisStatus),
    cashPrice: getFinal(line?.cashPrice, line?.cashPriceStatus),
    deliveryEndDate: line?.deliveryEndDate ?? null,
    deliveryLocationId: line?.deliveryLocation?.id ?? null,
    deliveryStartDate: line?.deliveryStartDate ?? null,
    futuresPrice: getFinal(line?.futuresPrice, line?.futuresPriceStatus),
    notes: line?.notes ?? null,
    quantityDelivered: line?.quantityDelivered ?? null,
    quantityPriced: line?.quantityPriced ?? null,
    quantityUnit: line?.quantityUnit ?? quantityUnit,
    underlying: line?.underlying ?? null,
  });

/** Adds a pricing and delivery line to a contract, or changes the given one. */
export const PricingAndDeliveryModal = ({
  contract,
  onClose,
  priceline,
}: PricingAndDeliveryModalProps) => {
  const { buyer, contractNumber, dataSource, id, quantityUnit } = contract;
  // The futures months on offer depend on the contract. Until they are read the chooser has no
  // options and is disabled.
  const months = useReading(getContractUnderlyings, { variables: { id } });
  const form = useRecordForm({
    onSaved: onClose,
    record: priceline,
    requests: createRequests(id),
    schema: PriceLinesFormSchema,
    toValues: createReader(contract),
  });
  // These four are watched because other parts of the form depend on them: the days check each
  // other, and the two prices make the cash price's placeholder. A basis of -0.35 and a futures
  // price of 4.50 suggest $4.15.
  const { basis, deliveryEndDate, deliveryStartDate, futuresPrice } = form.watch();

  // Each of the days is right or wrong by the other.
  const checkDays = useEffectEvent(() => form.trigger(["deliveryStartDate", "deliveryEndDate"]));
  // With start 10 May and end 1 May both fields are wrong; moving the end to 12 May must clear the
  // message at the start as well. Nothing is checked until both days are set, or the one still
  // empty would be reported as missing too early.
  useEffect(() => {
    if (deliveryStartDate && deliveryEndDate) checkDays();
  }, [deliveryEndDate, deliveryStartDate]);

  const disabled = dataSource === "PARTNER";
  // For futures and cash price, which can't be negative. One step is a quarter of a cent, within
  // the four decimal places the schema accepts. The const assertion keeps "large" a literal type
  // when this is spread into the input.
  const price = { disabled, min: 0, prefix: "$", size: "large", step: 0.0025 } as const;
  // For the basis and the adjustments, which have no min because they may lower the price.
  const addition = {
    disabled,
    // Only the whole keyboard of a phone has a minus.
    inputMode: "text",
    placeholder: "0.00",
    step: 0.01,
    suffix: <ContractUnit contract={{ quantityUnit }} per="unit" />,
    type: "currency",
  } as const;
  // An estimated basis was left out of the values by getFinal, so its box is empty. The
  // placeholder shows it without making it part of what is saved.
  const isEstimated = priceline?.basisStatus === estimated && priceline.basis !== null;
  // Without a contract number the title is just "Pricing Details", with no dash left hanging.
  const title = priceline
    ? ["Pricing Details", contractNumber].filter(Boolean).join(" - ")
    : "Add Pricing & Delivery";
  return (
    <FormModal
      cancelText={priceline ? "Cancel" : "Not now"}
      form={form}
      onClose={onClose}
      title={title}
      width={600}
    >
      <DayRow name="deliveryStartDate" disabled={disabled} />
      <DayRow name="deliveryEndDate" disabled={disabled} />
      <ControlledFormGroup
        name="deliveryLocationId"
        render={({ field }) => (
          <PricelineLocationsDropdown
            {...field}
            disabled={disabled}
            placeholder="Enter location name"
          />
        )}
      />
      <ControlledFormGroup
        name="quantityPriced"
        render={({ field }) => (
          <NumericInput
            {...field}
            disabled={disabled}
            min={1}
            size="large"
            suffix={<ContractUnit contract={{ quantityUnit }} />}
          />
        )}
      />
      <ControlledFormGroup
        name="futuresPrice"
        render={({ field }) => <NumericInput {...price} {...field} placeholder="0.00" />}
      />
      <ControlledFormGroup
        name="adjustments"
        render={({ field }) => <NumericInput {...addition} {...field} />}
      />
      {buyer === "Brantwick" && (
        <ControlledFormGroup
          name="additionalAdjustments"
          render={({ field }) => <NumericInput {...addition} {...field} />}
        />
      )}
      <ControlledFormGroup
        name="basis"
        render={({ field }) => (
          <NumericInput
            {...addition}
            {...field}
            placeholder={
              isEstimated ? `Estimated Basis: ${formatCurrency(priceline.basis)}` : "0.00"
            }
          />
        )}
      />
      <ControlledFormGroup
        name="cashPrice"
        render={({ field }) => (
          <NumericInput
            {...price}
            {...field}
            placeholder={getCashPricePlaceholderText({ basis, futuresPrice })}
          />
        )}
      />
      <ControlledFormGroup
        name="underlying"
        render={({ field }) => (
          <ValueChooser
            {...field}
            {...getRetryProps(months)}
            disabled={months.isLoading}
            isClearable
            isLoading={months.isLoading}
            options={(months.data?.underlyings?.symbols ?? []).map((symbol) => ({
              label: symbol,
              value: symbol,
            }))}
            placeholder="Select a futures month"
          />
        )}
      />
    </FormModal>
  );
};
