import type { BreadCrumbLinkShape } from "@/components/ro-ru/header";
import { contractEnums, titleize } from "@/lib/marketing-format";
import { EDIT, VIEW } from "./constants";

const { ADD_CONTRACT, ADD_MARKETED_CROP, ADD_SCALE_TICKET } = contractEnums;
const { EDIT_CONTRACT, EDIT_MARKETED_CROP, EDIT_SCALE_TICKET } = contractEnums;

/** The page that the trail leads to. */
interface MarketingPage {
  action?: string;
  /** The name of the marketed crop, or of its commodity. */
  commodityName?: string | null;
  /** The section of the crop: "contracts" in the contract editor, "CONTRACTS" on the crop's tab. */
  contentType?: string;
  contractId?: number | string;
  /** "cash", "futures" or "options". */
  contractType?: string;
  cropId?: number | string;
  scaleTicketId?: number | string;
  year?: number | string;
}

const text = (label: string): BreadCrumbLinkShape => ({ enabled: false, label, link: "" });
const link = (label: string, address: string): BreadCrumbLinkShape => ({
  enabled: true,
  label,
  link: address,
});

const nameContract = ({ action, contractId, contractType }: MarketingPage) => {
  if (action === ADD_CONTRACT) return `New ${titleize(contractType)} Contract`;
  const isOfContract = [EDIT_CONTRACT, VIEW, ADD_SCALE_TICKET, EDIT_SCALE_TICKET].some(
    (one) => one === action,
  );
  return isOfContract ? `#${contractId}` : undefined;
};

/** The crumbs below "Contracts" in the contract editor. */
const listContractCrumbs = (page: MarketingPage, contractsAddress: string) => {
  const { action, contractId, contractType, scaleTicketId } = page;
  const isOfTicket = action === ADD_SCALE_TICKET || action === EDIT_SCALE_TICKET;
  const isEdited = action === EDIT_CONTRACT;
  const contract = nameContract(page);
  const ticket =
    action === EDIT_SCALE_TICKET ? `Scale Ticket #${scaleTicketId}` : "Log Scale Ticket";
  return [
    contract && {
      // Only cash contracts have a page of their own.
      enabled: isOfTicket || (isEdited && contractType === "cash"),
      label: contract,
      link: `${contractsAddress}/${contractType}/${contractId ?? ""}`,
    },
    scaleTicketId !== undefined && text(ticket),
    (isEdited || action === EDIT) && text("Edit"),
  ];
};

const listCropCrumbs = ({ action }: MarketingPage) => [
  action === EDIT_MARKETED_CROP && text("Edit crop"),
  action === ADD_MARKETED_CROP && text("Add new crop"),
];

/** The trail above the marketing pages below the overview. Its last crumb, this page, is no link. */
export const getBreadCrumbLinks = (page: MarketingPage): BreadCrumbLinkShape[] => {
  const { action, commodityName, contentType, cropId, year } = page;
  const overview = `#marketing/${year ?? ""}`;
  const crop = `${overview}/${cropId}`;
  const section = `${crop}/${contentType?.toLowerCase()}`;
  const crumbs = [
    link(["Marketing", year].filter(Boolean).join(" "), overview),
    year && commodityName && link(titleize(commodityName), crop),
    contentType && link(titleize(contentType), section),
    ...(action && contentType === "contracts"
      ? listContractCrumbs(page, section)
      : listCropCrumbs(page)),
  ].flatMap((crumb) => crumb || []);
  const last = crumbs.length - 1;
  return crumbs.map((crumb, index) => (index === last ? { ...crumb, enabled: false } : crumb));
};
