/*
 * Checks the simulated market from futures symbols up to an elevator's bids. Most expectations are
 * rules that tie the modules together, such as a bid being the futures price plus a basis, rather
 * than fixed prices. Tests that depend on the day of the week or the season set the clock first;
 * the others run at the real time and have to hold on any day.
 */
import { afterEach, describe, expect, it, vi } from "vitest";
import { toDay } from "../../calendar.ts";
import { getBars, getContinuousBars, getSnapshot } from "./bars.ts";
import { listBids } from "./bids.ts";
import { elevators } from "./elevators.ts";
import { markets } from "./markets.ts";
import { findMonth, getFrontMonth, listMonths } from "./months.ts";
import { getFuturesPrice, thisMinute } from "./prices.ts";

/**
 * Only Date is replaced, and it stands still, so that prices read at different points of a test
 * belong to the same minute.
 */
const setNow = (moment: Date) => vi.useFakeTimers({ now: moment, toFake: ["Date"] });

// Otherwise a clock set in one test would carry over into the next.
afterEach(() => {
  vi.useRealTimers();
});

describe("a futures month", () => {
  it.each([
    ["ZCZ25", { market: "ZC", month: 12, year: 2025 }],
    ["MWEN31", { market: "MWE", month: 7, year: 2031 }],
  ])("%s is found by its symbol", (symbol, expected) => {
    expect(findMonth(symbol)).toMatchObject(expected);
  });

  // Among these are a missing letter, a wrong case and a year of four digits; "constructor" would
  // be found by a careless lookup in a plain object.
  it.each(["", "ZCF25", "XXZ25", "ZC25", "constructorZ25", "zcz25", "ZCZ2025"])(
    '"%s" is none',
    (symbol) => {
      expect(findMonth(symbol)).toBeUndefined();
    },
  );

  it("makes way for the next when its trade ends", () => {
    const { lastDay, symbol } = getFrontMonth("ZC", toDay("2025-11-03"));
    expect(symbol).toBe("ZCZ25");
    // The last day still belongs to the old month; the change comes the day after.
    expect(getFrontMonth("ZC", lastDay).symbol).toBe("ZCZ25");
    expect(getFrontMonth("ZC", lastDay + 1).symbol).toBe("ZCH26");
    const next = listMonths("ZC", lastDay + 1, toDay("2026-08-31"));
    expect(next.map((month) => month.symbol)).toEqual(["ZCH26", "ZCK26", "ZCN26"]);
  });
});

describe("prices", () => {
  it("move with the minutes, are the same for everybody, and stay when the month is over", () => {
    const month = getFrontMonth("ZC");
    const minutes = Array.from({ length: 60 }, (_, index) => thisMinute() - index);
    const hour = minutes.map((minute) => getFuturesPrice(month, minute));
    expect(new Set(hour).size).toBeGreaterThan(3);
    expect(minutes.map((minute) => getFuturesPrice(month, minute))).toEqual(hour);

    const past = findMonth("ZCZ20")!;
    // 500,000 minutes are about 347 days, and both moments lie after the end of this month's
    // trade.
    expect(getFuturesPrice(past)).toBe(getFuturesPrice(past, thisMinute() - 500_000));
  });

  it.each(Object.keys(markets))("of %s stay within reason for thirty years", (market) => {
    const { usualPrice } = markets[market];
    for (let year = 2010; year < 2040; year++) {
      const month = getFrontMonth(market, toDay(`${year}-05-05`));
      const price = getFuturesPrice(month, toDay(`${year}-05-05`) * 1440);
      expect(price / usualPrice).toBeGreaterThan(0.6);
      expect(price / usualPrice).toBeLessThan(1.6);
    }
  });
});

describe("trading days", () => {
  it("are weekdays that join, up to the latest price, which moves at weekends too", () => {
    // A Saturday.
    setNow(new Date(2025, 5, 14, 15));
    // The range runs to the end of June, but days that have not come yet get no bar.
    const bars = getContinuousBars("ZS", toDay("2025-06-02"), toDay("2025-06-30"));
    expect(bars.map(({ date }) => date.slice(8))).toEqual([
      "02",
      "03",
      "04",
      "05",
      "06",
      "09",
      "10",
      "11",
      "12",
      "13",
    ]);
    for (const [index, { close, high, low, open }] of bars.entries()) {
      expect(low).toBeLessThanOrEqual(Math.min(open, close));
      expect(high).toBeGreaterThanOrEqual(Math.max(open, close));
      // A bar ends at the minute in which the next one opens, so Friday's close is Monday's open.
      // This holds while the front month stays the same.
      if (index) expect(open).toBe(bars[index - 1].close);
    }
    const latest = bars.at(-1)!;
    // Friday's bar is still running on Saturday, so it closes at the price of this very minute.
    expect(latest.close).toBe(getFuturesPrice(getFrontMonth("ZS")));
    expect(new Date(latest.priceTimestamp)).toEqual(new Date());
  });

  it("are set against the average of the last twenty", () => {
    // The last twenty closes are 10 to 29, with an average of 19.5, and 29 lies 9.5 above it.
    const closes = Array.from({ length: 30 }, (_, index) => index);
    const bar = { ...getBars(() => 1, toDay("2025-06-02"), toDay("2025-06-02"))[0] };
    const snapshot = getSnapshot(closes.map((close) => ({ ...bar, close })));
    expect(snapshot).toMatchObject({
      current: 29,
      currentOverMovingAverage20Day: 9.5,
      movingAverage20Day: 19.5,
    });
  });
});

it("bids are the futures price with the buyer's basis, for the next harvest too", () => {
  setNow(new Date(2025, 9, 2, 12));
  for (const { basis, bidType, delivery, month, price } of listBids(elevators[0], "ZC")) {
    expect(price).toBeCloseTo(getFuturesPrice(month) + basis, 4);
    if (bidType === "SPOT") expect([delivery, month.symbol]).toEqual(["Oct 2025", "ZCZ25"]);
    // This October's harvest is less than a month away, so the new crop is that of 2026.
    if (bidType === "NEW_CROP") expect([delivery, month.symbol]).toEqual(["Oct 2026", "ZCZ26"]);
  }
  expect(listBids(elevators[0], "KE")).toEqual([]);
});
