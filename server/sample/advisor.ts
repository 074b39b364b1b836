import { today } from "../calendar.ts";
import type { Chart } from "../domains/advisor/commentaries.ts";
import { keepFile } from "../domains/files.ts";
import { commodityOf } from "../domains/prices/underlyings.ts";
import { drawPrices } from "../pictures/drawPrices.ts";
import { hashToken } from "../session/tokens.ts";
import { getContinuousBars } from "../simulation/market/bars.ts";
import type { Sample } from "./sample.ts";

/** From the link by which the advisors once asked for access to the sample farm. It can be opened again. */
export const sampleConsentToken = "harvest";

/** The pictures of the advisors' weekly report, and their request for access. */
export const plantAdvisor = ({ records, store }: Sample) => {
  records.create("ConsentRequest", { token: hashToken(sampleConsentToken) });
  for (const market of ["ZC", "ZS"]) {
    const commodity = commodityOf(market, records);
    if (!commodity) continue;
    const bars = getContinuousBars(market, today() - 90, today());
    const content = drawPrices(bars.map(({ close }) => close));
    const name = `${commodity.name} prices.png`;
    const { handle } = keepFile(store, records.farm, { content, name, type: "image/png" });
    const chart: Chart = { commodity: commodity.id, filepickerId: handle };
    records.create("AdvisorChart", chart);
  }
};
