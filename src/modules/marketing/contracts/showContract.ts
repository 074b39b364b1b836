import { AppInstance as App, loadScreen } from "@/layout/display";
import { addressOf } from "@/lib/addressOf";
import { History } from "@/lib/history";
import { isRecordId } from "@/lib/isRecordId";
import { ensureValidYear } from "../ensureValidYear";
import { withMarketingCheck, withZipCodeProtection } from "../guards";

const ContractDetails = loadScreen(async () => {
  const { ContractDetails: Page } = await import("./ContractDetails");
  return withZipCodeProtection(withMarketingCheck(Page));
});

const ScaleDetails = loadScreen(async () => {
  const { ScaleDetails: Page } = await import("./scale/ScaleDetails");
  return withZipCodeProtection(withMarketingCheck(Page));
});

/** A marketed crop, as an address names it. */
interface CropAddress {
  crop: string;
  year: string;
}

const kinds = ["cash", "futures", "options"] as const;

/** An id that no record can have is none. */
const readId = (text?: string) => {
  const id = Number(text);
  return isRecordId(id) ? id : undefined;
};

/** Shows the contracts of a crop, in place of a page that there is not. */
export const goToContracts = ({ crop, year }: CropAddress) =>
  History.navigate(addressOf.marketedCropContracts(ensureValidYear(year), crop), {
    replace: true,
    trigger: true,
  });

const readCrop = ({ crop, year }: CropAddress) => ({
  cropId: Number(crop),
  screenName: "Marketing",
  year: ensureValidYear(year),
});

/** Shows the form of a new contract, or of the given one. */
export const showContract = (address: CropAddress & { contract?: string; type: string }) => {
  const kind = kinds.find((each) => each === address.type.toLowerCase());
  const contractId = readId(address.contract);
  if (!kind || (address.contract && !contractId)) return goToContracts(address);
  App.display(ContractDetails, { ...readCrop(address), contractId, kind });
};

/** Shows the form of a new scale ticket, or of the given one. */
export const showScaleTicket = (address: CropAddress & { contract: string; ticket?: string }) => {
  const contractId = readId(address.contract);
  const scaleTicketId = readId(address.ticket);
  if (!contractId || (address.ticket && !scaleTicketId)) return goToContracts(address);
  App.display(ScaleDetails, { ...readCrop(address), contractId, scaleTicketId });
};
