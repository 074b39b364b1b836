/*
 * Asks the server about rain, heat and forecasts as a signed-in person, partly through GraphQL
 * with `ask`, partly through plain GET addresses with `read`. The days it expects are reckoned
 * from today, so the tests hold on whatever day they run, and amounts are checked against ranges
 * or against each other instead of fixed figures. `read` adds one and the same point to its
 * addresses; the refusals at the end call `fetch` themselves, because there the geometry can be
 * what is wrong.
 */
import dayjs from "dayjs";
import { expect, it } from "vitest";
import { openFarm } from "../../test/farm.ts";
import { ask } from "../../test/requests.ts";
import { fromHour, toHour } from "../calendar.ts";

interface Rain {
  id: number;
  last24: { total: number; hourly: { amount: number; startTime: string; endTime: string }[] };
  recent: { amount: number; startTime: string; endTime: string; state: string };
}

const open = async () => {
  const farm = await openFarm();
  await farm.signIn();
  return farm;
};

const askForRain = async (): Promise<Rain[]> => {
  const { data } = await ask(
    `{ getFieldRain {
      id
      last24 { hourly { amount startTime endTime } total }
      recent { amount startTime endTime state }
    } }`,
    {},
    "rain",
  );
  return data.getFieldRain;
};

const place = encodeURIComponent('{"type":"Point","coordinates":[-93.45,42.0]}');
/**
 * Joins the geometry with "&", so the path must already contain a "?". That is why the averages
 * are read with a bare "?" at the end.
 */
const read = async (path: string) => (await fetch(`/v2.0${path}&geometry=${place}`)).json();
const total = (days: { amount: number }[]) => days.reduce((sum, { amount }) => sum + amount, 0);

it("tells the rain of every field whose place is known, one shower falling right now", async () => {
  const farm = await open();
  // Fields whose geometry is null have nowhere to measure, so the answer has to skip them. The
  // comparison of ids also fixes their order.
  const placed = farm.records().list("Field", { geometry: (value: unknown) => value !== null });
  const rain = await askForRain();
  expect(rain.map(({ id }) => id)).toEqual(placed.map(({ id }) => id));
  for (const { last24, recent } of rain) {
    expect(last24.hourly).toHaveLength(24);
    // Adding 24 fractions can miss the total by a rounding error, so a difference below 0.000005
    // is let through.
    expect(total(last24.hourly)).toBeCloseTo(last24.total, 5);
    if (last24.total) expect(recent).toMatchObject({ state: "recent", amount: last24.total });
    else expect(recent.state).not.toBe("recent");
  }
  const now = fromHour(toHour(dayjs())).toISOString();
  const falling = rain.filter(({ recent }) => recent.endTime === now);
  expect(falling.length).toBeGreaterThan(3);
  expect(new Set(falling.map(({ recent }) => recent.amount)).size).toBeGreaterThan(3);
});

it("forecasts the rain that falls already, and knows the weather of a day long gone", async () => {
  const farm = await open();
  const [field] = farm.records().list("Field", { name: "Larson South" });
  const forecast = async (args: string) => {
    const { data } = await ask(
      `{ getWeatherForecast(${args}) {
        dailyForecast { rainStartTime rainEndTime temperatureMaxF }
        weeklyForecast { date }
      } }`,
      {},
      "forecast",
    );
    return data.getWeatherForecast;
  };
  const { dailyForecast, weeklyForecast } = await forecast(`fieldId: ${field.id}`);
  expect(dayjs().isAfter(dailyForecast.rainStartTime)).toBe(true);
  expect(dayjs().isBefore(dailyForecast.rainEndTime)).toBe(true);
  expect(weeklyForecast.map(({ date }: { date: string }) => date)).toEqual(
    Array.from({ length: 7 }, (_, index) => dayjs().add(index, "day").format("YYYY-MM-DD")),
  );
  const july = await forecast(`fieldId: ${field.id}, startDateTime: "2024-07-15T12:00:00Z"`);
  expect(july.dailyForecast.temperatureMaxF).toBeGreaterThan(65);
});

it("measures every day up to today, and always the same", async () => {
  await open();
  // Counting both ends, 400 days ago up to today makes 401 dates.
  const [first, today] = [dayjs().subtract(400, "day"), dayjs()].map((day) =>
    day.format("YYYY-MM-DD"),
  );
  // The period asked for spans 460 days, which is within the 800 the server takes, but the answer
  // has to stop at today.
  const path = `/rain/observations?start=${first}&end=${dayjs().add(60, "day").format("YYYY-MM-DD")}`;
  const days = await read(path);
  expect(days).toHaveLength(401);
  expect([days[0].date, days.at(-1).date]).toEqual([first, today]);
  expect(await read(path)).toEqual(days);

  const heat = await read(`/heat/gdd?start=${first}&end=${today}&tbase=50&tceil=86`);
  expect(heat).toHaveLength(400);
});

it("has the seasons of Iowa", async () => {
  await open();
  const rain = await read("/rain/averages?");
  const heat = await read("/heat/gdd/averages?tbase=50&tceil=86");
  const inMonth = (days: { month: number; amount: number }[], month: number) =>
    total(days.filter((day) => day.month === month));

  expect(rain).toHaveLength(366);
  // January's 31 and February's first 28 days come before it, so index 59 is the leap day.
  expect(rain[59]).toMatchObject({ month: 2, day: 29, amount: expect.any(Number) });
  expect(total(rain)).toBeGreaterThan(28);
  expect(total(rain)).toBeLessThan(45);
  expect(inMonth(rain, 6)).toBeGreaterThan(2 * inMonth(rain, 1));

  expect(inMonth(heat, 1)).toBeLessThan(5);
  expect(inMonth(heat, 7)).toBeGreaterThan(600);
  const warmer = await read("/heat/gdd/averages?tbase=40");
  // A base 10 degrees lower adds 10 for a day that stays above both bases, or 310 over July's 31
  // days. Leaving out `tceil` takes away the cap as well, so more than 300 can be expected.
  expect(inMonth(warmer, 7)).toBeGreaterThan(inMonth(heat, 7) + 300);
});

it.each([
  "/rain/averages?geometry=1",
  `/rain/observations?start=2024-02-31&end=2024-03-01&geometry=${place}`,
  `/rain/observations?end=2024-03-01&geometry=${place}`,
  `/rain/observations?start=1900-01-01&end=2024-03-01&geometry=${place}`,
  `/heat/gdd/averages?tbase=warm&geometry=${place}`,
])("refuses %s", async (path) => {
  await open();
  expect((await fetch(`/v2.0${path}`)).status).toBe(400);
});
