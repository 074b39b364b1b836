/*
 * Checks how a newly created account or contract reaches the lists in the cache of
 * `marketingClient`. Each test starts on a freshly signed-in farm, reads a list with or without a
 * watcher, creates a record and then reads the cache directly. Failures and lost answers are set
 * on the farm by the name of the query or mutation.
 */
import type { Farm } from "@test/farm";
import { openSignedInFarm } from "@test/openSignedInFarm";
import { watch } from "@test/watch";
import { waitFor } from "@testing-library/react";
import { beforeEach, expect, it, vi } from "vitest";
import { patience } from "@/lib/ajax";
import { EventChannel } from "@/lib/channel";
import { marketingClient } from "./clients";
import { cashContractRequests, listCashContracts } from "./contracts";
import { accountRequests, GET_FINANCIAL_ACCOUNTS } from "./profit_and_loss";

const change = { headers: {}, signal: new AbortController().signal, topic: "record" };
const warn = vi.fn();

let farm: Farm;
beforeEach(async () => {
  farm = await openSignedInFarm();
  warn.mockReset();
  EventChannel.getChannel("toast").on("warn", warn);
});

const findCorn = () => farm.records().list("Commodity", { name: "Corn" })[0]!.id;

it("forgets a list that no screen shows, so that none opens without the new record", async () => {
  const list = { query: GET_FINANCIAL_ACCOUNTS };
  // A single query fills the cache but leaves no watcher behind, so the list counts as not shown.
  await marketingClient.query(list);
  await accountRequests.create({ accountType: "EXPENSE", name: "Colo Elevator" }, change);
  expect(marketingClient.readQuery(list)).toBeNull();
});

it.each([
  [
    "contract",
    listCashContracts,
    () =>
      cashContractRequests.create(
        {
          buyer: "Colo Elevator",
          commodityId: findCorn(),
          contractDate: "2024-05-01",
          contractType: "CASH",
          cropYear: 2024,
          quantity: 400,
        },
        change,
      ),
  ],
  [
    "account",
    GET_FINANCIAL_ACCOUNTS,
    () => accountRequests.create({ accountType: "EXPENSE", name: "Colo Elevator" }, change),
  ],
])(
  "lists a new %s, and tells no failure, while its list can't be read anew",
  async (_, query, create) => {
    const list = watch({ query });
    await waitFor(() => expect(list.getCurrentResult().data).toBeDefined());
    farm.fail(String(list.queryName));
    await create();
    // This read fails as ordered above. The rejection is swallowed, because only what the cache
    // still holds afterwards matters.
    await list.refetch().catch(() => {});
    expect(JSON.stringify(marketingClient.readQuery({ query }))).toContain("Colo Elevator");
    expect(JSON.stringify(warn.mock.calls)).not.toMatch(/error|problem/);
  },
);

it("lists a record once that the list has shown before its answer came", async () => {
  patience.pauses = [200, 200];
  const list = watch({ query: GET_FINANCIAL_ACCOUNTS });
  await waitFor(() => expect(list.getCurrentResult().data).toBeDefined());
  const relent = farm.loseAnswer("CreateAccount");
  const creating = accountRequests.create(
    { accountType: "EXPENSE", name: "Colo Elevator" },
    change,
  );
  // Splitting at the name gives one part more than there are occurrences: a record listed twice
  // makes 3 parts, so 2.
  const countListed = () =>
    JSON.stringify(marketingClient.readQuery({ query: GET_FINANCIAL_ACCOUNTS })).split(
      "Colo Elevator",
    ).length - 1;
  // The record is stored although its answer is lost, so reading the list again brings it in while
  // `creating` is still pending.
  await waitFor(async () => {
    await list.refetch();
    expect(countListed()).toBe(1);
  });
  // From here on no fresh read can put the list right: a second entry added with the late answer
  // would stay and be counted.
  farm.fail(String(list.queryName));
  relent();
  patience.pauses = [0, 0];
  await creating;
  expect(countListed()).toBe(1);
});
