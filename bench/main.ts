/**
 * Measures the built program on a large farm and prints the figures. They fail nothing. Names of
 * measures as arguments take only those.
 */
import "../server/registerProduction.ts";
import { activityForm } from "./activityForm.ts";
import { activityList } from "./activityList.ts";
import { activityOrders } from "./activityOrders.ts";
import { busyTime } from "./busyTime.ts";
import { contractList } from "./contractList.ts";
import { farmMap } from "./farmMap.ts";
import { fieldListTime } from "./fieldListTime.ts";
import { fieldPage } from "./fieldPage.ts";
import { fieldQuestion } from "./fieldQuestion.ts";
import { fieldScroll } from "./fieldScroll.ts";
import { fieldSearch } from "./fieldSearch.ts";
import { imagery } from "./imagery.ts";
import { layerExplorer } from "./layerExplorer.ts";
import { menu } from "./menu.ts";
import { phone } from "./phone.ts";
import { priceRefresh } from "./priceRefresh.ts";
import { profitAndLoss } from "./profitAndLoss.ts";
import { rainRefresh } from "./rainRefresh.ts";
import { refreshes } from "./refreshes.ts";
import { reports } from "./reports.ts";
import { screenScripts } from "./screenScripts.ts";
import { signInScripts } from "./signInScripts.ts";
import { type Measure, openBench } from "./support/openBench.ts";

/** One after the other, so that none disturbs the next. */
const measures: Measure[] = [
  signInScripts,
  screenScripts,
  phone,
  menu,
  busyTime,
  fieldListTime,
  fieldSearch,
  fieldScroll,
  rainRefresh,
  priceRefresh,
  fieldQuestion,
  fieldPage,
  activityList,
  activityOrders,
  activityForm,
  contractList,
  farmMap,
  layerExplorer,
  imagery,
  profitAndLoss,
  reports,
  refreshes,
];

/**
 * The first two entries are the path of Node.js and that of the script.
 */
const wanted = process.argv.slice(2);

const run = async () => {
  // Opened outside the try, since there is nothing to close when this fails.
  const bench = await openBench("large");
  try {
    for (const measure of measures) {
      // A measure's name is that of the constant its function was assigned to, so an argument must
      // match it to the letter, as "fieldSearch" does. Those wanted run in the order of the list
      // above and not of the arguments, and a name that matches none is passed over silently.
      if (wanted.length && !wanted.includes(measure.name)) continue;
      // Figures are printed once their measure has returned, so one that throws prints none of its
      // own.
      for (const { name, value, aim } of await measure(bench)) {
        console.log(`${name.padEnd(50)}${value.padStart(14)}${aim ? `   (aim: ${aim})` : ""}`);
      }
    }
  } finally {
    // Runs after a failure too. The error then goes on to the catch below, and the remaining
    // measures are not run.
    await bench.close();
  }
};

run().catch((error) => {
  console.error(error);
  // Sets the code without ending the process at once, so output still under way can be written.
  process.exitCode = 1;
});
