/*
 * Declares the marketing events: two page views, one onboarding step, and opening, saving,
 * deleting and cancelling for cash, futures and options contracts. The contract events share one
 * builder and three property lists, each list extending the one before.
 */
import { eventFactory } from "../eventFactory";

export const MARKETING_TOTAL_ZUVU_VIEW = eventFactory("Total Zuvu Overview", {
  context: "Total Zuvu Overview",
  entity: "Total Zuvu Overview",
});

export const MARKETING_COMMODITY_PRICES_VIEW = eventFactory("Commodity Prices", {
  context: "Commodity Prices",
  entity: "Commodity Prices",
});

export const MARKETING_ONBOARDING_ADD_CROP = eventFactory("Marketing: Create Marketing Crop", {
  context: "Onboarding Info",
  entity: "Add Crop",
  dynamic: ["modal_name", "crop_year"],
});

/**
 * Spread into both lists below, so a property added here reaches every contract event.
 */
const position = ["commodity_id", "commodity_year"];
const contract = ["contract_id", ...position];
/**
 * Only the save events send the terms of the contract; a property left out by the caller goes out
 * as null.
 */
const savedContract = [
  ...contract,
  "contract_type",
  "contract_status",
  "contract_date",
  "contract_quantity",
  "futures_price",
  "contract_basis",
  "reference_contract",
  "contract_delivery",
];

/**
 * Joins action and entity into the name, as in "Modal Save - Cash Contract". It has to stand above
 * the events, which call it while the module loads.
 */
const contractEvent = (action: string, entity: string, dynamic: string[]) =>
  eventFactory(`${action} - ${entity}`, { context: "Commodity Details", entity, dynamic });

export const MARKETING_MODAL_CASH_OPEN = contractEvent("Modal Open", "Cash Contract", position);
export const MARKETING_MODAL_CASH_SAVE = contractEvent(
  "Modal Save",
  "Cash Contract",
  savedContract,
);
export const MARKETING_MODAL_CASH_DELETE = contractEvent("Modal Delete", "Cash Contract", contract);
/**
 * Has no `contract_id`, unlike the cancel events of futures and options; one passed here is
 * dropped.
 */
export const MARKETING_MODAL_CASH_CANCEL = contractEvent("Modal Cancel", "Cash Contract", position);

export const MARKETING_MODAL_FUTURES_OPEN = contractEvent(
  "Modal Open",
  "Futures Contract",
  position,
);
export const MARKETING_MODAL_FUTURES_SAVE = contractEvent(
  "Modal Save",
  "Futures Contract",
  savedContract,
);
export const MARKETING_MODAL_FUTURES_DELETE = contractEvent(
  "Modal Delete",
  "Futures Contract",
  contract,
);
export const MARKETING_MODAL_FUTURES_CANCEL = contractEvent(
  "Modal Cancel",
  "Futures Contract",
  contract,
);

export const MARKETING_MODAL_OPTIONS_OPEN = contractEvent(
  "Modal Open",
  "Options Contract",
  position,
);
export const MARKETING_MODAL_OPTIONS_SAVE = contractEvent(
  "Modal Save",
  "Options Contract",
  savedContract,
);
export const MARKETING_MODAL_OPTIONS_DELETE = contractEvent(
  "Modal Delete",
  "Options Contract",
  contract,
);
export const MARKETING_MODAL_OPTIONS_CANCEL = contractEvent(
  "Modal Cancel",
  "Options Contract",
  contract,
);
