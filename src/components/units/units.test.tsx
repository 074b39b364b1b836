/*
 * Renders each element against a signed-in test farm and compares the whole text it ends up with.
 * The units come from the server, so the text is waited for and not read at once.
 */
import { openFarm } from "@test/farm";
import { renderScreen } from "@test/render";
import { waitFor } from "@testing-library/react";
import type { ReactElement } from "react";
import { expect, it } from "vitest";
import { ContractStatusCopy, ContractSubtypeCopy } from "@/components/copy";
import { CommodityYieldUnit, ContractUnit, LandAreaUnit, Unit } from ".";

const rice = { defaultYieldUnit: "HUNDREDWEIGHT" };

// Gaps between the parts are styling, so no spaces appear in the expected text. Case 2 shows that
// an amount of zero is drawn, case 3 that null isn't. In case 12 the square meter has no text of
// its own and falls back to the acre.
it.each<[ReactElement, string]>([
  [<Unit key="1" amount="$4.50" per="unit" unit="bu" />, "$4.50/bu"],
  [<Unit key="2" amount={0} per="acre" unit="bu" />, "0bu/ac"],
  [<Unit key="3" amount={null} per="unit" unit="bu" />, "/bu"],
  [
    <Unit key="4" amount={5} unit="t" components={{ Unit: ({ unit }) => <b>[{unit}]</b> }} />,
    "5[t]",
  ],
  [<CommodityYieldUnit key="5" amount={75} commodity={rice} />, "75cwt"],
  [<CommodityYieldUnit key="6" />, "bu"],
  [<ContractUnit key="7" contract={{ quantityUnit: "POUND" }} />, "lb"],
  [<ContractUnit key="8" amount={9} contract={{ marketedCrop: { commodity: rice } }} />, "9cwt"],
  [
    <ContractUnit key="9" contract={{ __typename: "UnderlyingContract", commodity: rice }} />,
    "cwt",
  ],
  [<ContractUnit key="10" defaultUnit="t" />, "t"],
  [<LandAreaUnit key="11" value="HECTARE" />, "ha"],
  [<LandAreaUnit key="12" value="SQUARE_METER" />, "ac"],
  [<ContractStatusCopy key="13" status="UNFILLED" />, "Filled"],
  [<ContractSubtypeCopy key="14" subtype="CASH" product="Harvest" />, "Forward Cash - Harvest"],
  [<ContractSubtypeCopy key="15" subtype="LONG_PUT" product="" />, "Long Put"],
])("%#: reads %j", async (element, text) => {
  const farm = await openFarm();
  await farm.signIn();
  const { container } = renderScreen(element);
  await waitFor(() => expect(container.textContent).toBe(text));
});
