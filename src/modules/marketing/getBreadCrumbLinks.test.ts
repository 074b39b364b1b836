/*
 * Each row of the table gives a page and the trail expected for it, in order. The page goes
 * through getBreadCrumbLinks, its crumbs are flattened to strings, and the whole list is compared,
 * so a missing, extra or misplaced crumb fails the row. The sample pages extend one another by
 * spreading, and the rows share the strings for crumbs that are links.
 */
import { expect, it } from "vitest";
import { contractEnums } from "@/lib/marketing-format";
import { EDIT, VIEW } from "./constants";
import { getBreadCrumbLinks } from "./getBreadCrumbLinks";

const corn = { commodityName: "CORN", cropId: 1234, year: 2018 };
const cash = { ...corn, contentType: "contracts", contractId: 5678, contractType: "cash" };
const futures = { ...cash, contractType: "futures" };
const { ADD_CONTRACT, ADD_MARKETED_CROP, EDIT_CONTRACT, EDIT_SCALE_TICKET } = contractEnums;

const year = "Marketing 2018 (#marketing/2018)";
const crop = "Corn (#marketing/2018/1234)";
const contracts = "Contracts (#marketing/2018/1234/contracts)";
const contract = "#5678 (#marketing/2018/1234/contracts/cash/5678)";

it.each([
  [{}, ["Marketing"]],
  [{ year: 2018 }, ["Marketing 2018"]],
  [{ ...corn, action: VIEW }, [year, "Corn"]],
  [{ ...corn, action: VIEW, contentType: "CONTRACTS" }, [year, crop, "Contracts"]],
  [{ ...corn, action: ADD_MARKETED_CROP }, [year, crop, "Add new crop"]],
  [{ ...futures, action: ADD_CONTRACT }, [year, crop, contracts, "New Futures Contract"]],
  [{ ...cash, action: EDIT_CONTRACT }, [year, crop, contracts, contract, "Edit"]],
  [{ ...futures, action: EDIT_CONTRACT }, [year, crop, contracts, "#5678", "Edit"]],
  [{ ...cash, action: EDIT }, [year, crop, contracts, "Edit"]],
  [
    { ...cash, action: EDIT_SCALE_TICKET, scaleTicketId: 9 },
    [year, crop, contracts, contract, "Scale Ticket #9"],
  ],
])("the trail to %j", (page, trail) => {
  // The address is added only for a crumb that is a link: "Corn" alone means the crop is the
  // current page, "Corn (#marketing/2018/1234)" that it leads there.
  const crumbs = getBreadCrumbLinks(page).map(({ enabled, label, link }) =>
    enabled ? `${label} (${link})` : label,
  );
  expect(crumbs).toEqual(trail);
});
