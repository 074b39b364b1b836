import { afterEach, expect, it, vi } from "vitest";
import { openFarm } from "../../test/farm.ts";
import type { CashValues, TicketValues } from "../domains/contracts/contractRecords.ts";

afterEach(() => {
  vi.useRealTimers();
});

it.each(["01-04", "04-20", "07-15", "10-14", "12-28"])(
  "on %s the farm has sold what it has, and brought what was due",
  async (day) => {
    const today = `2026-${day}`;
    vi.useFakeTimers({ now: new Date(`${today}T12:00:00`), toFake: ["Date"] });
    const records = (await openFarm()).records();
    const contracts = records.list<CashValues>("CashContract");
    for (const contract of contracts) {
      const { contractDate, contractStatus, cropYear } = contract;
      const [first, last] = [contract.deliveryStartDate ?? "", contract.deliveryEndDate ?? ""];
      expect([`${contractDate}` <= today, contractStatus]).toEqual([
        true,
        last < today ? "CLOSED" : "OPEN",
      ]);
      expect(first >= `${cropYear}-09-20` && first >= `${contractDate}`).toBe(true);

      const tickets = records.related<TicketValues & { date: string }>(
        "ScaleTicket",
        "contractId",
        contract.id,
      );
      expect(tickets.every(({ date }) => first <= date && date <= last && date <= today)).toBe(
        true,
      );
      const delivered = tickets.reduce((sum, { netAmount }) => sum + (netAmount ?? 0), 0);
      if (contractStatus === "CLOSED") expect(delivered).toBe(contract.quantity);
    }
    const statuses = new Set(contracts.map(({ contractStatus }) => contractStatus));
    expect(statuses).toEqual(new Set(["CLOSED", "OPEN"]));
  },
);
