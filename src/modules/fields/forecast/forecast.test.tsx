/*
 * Checks the forecast texts and the moment a forecast is asked for, with the clock faked to a
 * fixed noon. The summary cases render plain data and compare the value beside a label. The
 * container cases sign in to a test farm, move a card in and out of view and let time pass by
 * hand.
 */
import { openFarm } from "@test/farm";
import { renderScreen } from "@test/render";
import { openViewport } from "@test/viewport";
import { act, render, screen } from "@testing-library/react";
import { afterEach, beforeEach, expect, it, vi } from "vitest";
import { LazyForecastContainer, WeatherAttributionFooter } from ".";
import { ForecastSummary } from "./ForecastSummary";

beforeEach(() => {
  vi.useFakeTimers({
    toFake: ["Date", "setTimeout", "clearTimeout"],
    now: new Date("2024-06-05T12:00:00"),
  });
});

afterEach(async () => {
  // Twenty minutes run out the timeouts that a test has left, as long as they are still faked;
  // after useRealTimers they could no longer be advanced.
  await vi.advanceTimersByTimeAsync(1_200_000);
  vi.useRealTimers();
});

/**
 * Seen from the faked noon this rain is still to come, and its rate sits on the upper bound of
 * "Light".
 */
const daily = {
  isBeforeSunset: false,
  rainStartIntensity: 0.098,
  rainStartProbability: 40,
  rainStartTime: new Date("2024-06-05T16:00:00").toISOString(),
  rainEndTime: new Date("2024-06-05T21:00:00").toISOString(),
  temperatureMaxF: 80,
  temperatureMinF: 60,
  windDirection: "NW",
  windGust: 31,
  windGustTime: new Date("2024-06-05T15:00:00").toISOString(),
};
/**
 * A time without a zone is read as local, so 13:00 comes back as "1 pm" wherever the tests run.
 */
const toDay = (date: string, windGust: number) => ({
  date,
  windGust,
  windGustTime: new Date(`${date}T13:00:00`).toISOString(),
});
const weekly = [toDay("2024-06-05", 31), toDay("2024-06-06", 18)];
/**
 * Began an hour before the faked noon; with the end at 21:00 from daily, it is raining now.
 */
const soon = { rainStartTime: new Date("2024-06-05T11:00:00").toISOString() };
const over = { ...soon, rainEndTime: new Date("2024-06-05T11:30:00").toISOString() };
const dry = { rainStartTime: null, rainEndTime: null, rainStartIntensity: null };

it.each([
  [{}, "Rainfall", "Light rain at 4 pm (40%)"],
  [{ rainStartIntensity: 0.099 }, "Rainfall", "Moderate rain at 4 pm (40%)"],
  [{ ...soon, rainStartIntensity: 0.3 }, "Raining now", "Heavy rain until 9 pm (40%)"],
  [over, "Rainfall", "0%"],
  [dry, "Rainfall", "0%"],
])("forecasts %o", (changes, label, value) => {
  render(<ForecastSummary dailyForecast={{ ...daily, ...changes }} weeklyForecast={weekly} />);
  expect(screen.getByText(label).nextSibling?.textContent).toBe(value);
});

// The last case leaves one day in the week, so there is no second entry to take and the day's own
// 31 mph stays.
it.each([
  [false, weekly, "31 mph at 3 pm"],
  [true, weekly, "18 mph at 1 pm"],
  [true, weekly.slice(1), "31 mph at 3 pm"],
])("tells the strongest gust (before sunset: %s)", (isBeforeSunset, weeklyForecast, value) => {
  render(
    <ForecastSummary
      dailyForecast={{ ...daily, isBeforeSunset }}
      weeklyForecast={weeklyForecast}
    />,
  );
  expect(screen.getByText("Wind gusts").nextSibling?.textContent).toBe(value);
});

const open = async (isEnabled = true) => {
  const viewport = openViewport();
  const farm = await openFarm();
  await farm.signIn();
  const show = async (name: string) => {
    const [field] = farm.records().list("Field", { name });
    renderScreen(<LazyForecastContainer fieldId={field.id} />, {
      flags: { "forecast-api-access": isEnabled },
    });
    // Matches both the loading text and the maintenance notice, so it serves with the flag on or
    // off.
    await vi.waitFor(() => expect(document.body.textContent).toMatch(/forecast/));
  };
  // act lets React apply the state that a fired timeout sets before the test goes on.
  const wait = (time: number) => act(() => vi.advanceTimersByTimeAsync(time));
  const isAsked = () => farm.requests.some(({ operation }) => operation === "getWeatherForecast");
  return { viewport, show, wait, isAsked };
};

it("asks for the forecast of a card that stays in view", async () => {
  const { viewport, show, wait, isAsked } = await open();
  await show("North Pivot");
  await viewport.show();
  await wait(1000);
  await viewport.hide();
  await wait(1000);
  expect(isAsked()).toBe(false);
  await viewport.show();
  // The earlier second in view doesn't count any more: 1249 ms are one short, and the next one
  // makes the 1250.
  await wait(1249);
  expect(isAsked()).toBe(false);
  await wait(1);
  await vi.waitFor(() => expect(screen.getByText("Forecast for the next 24 hours")).toBeDefined());
});

it("has none for a field whose place isn't known", async () => {
  const { viewport, show, wait } = await open();
  await show("Aunt Ida's");
  expect(screen.getByText("Loading forecast data…")).toBeDefined();
  await viewport.show();
  await wait(1250);
  await vi.waitFor(() => expect(screen.getByText("No forecast data is available")).toBeDefined());
});

it("says so while there are no forecasts at all", async () => {
  const { viewport, show, wait, isAsked } = await open(false);
  await show("North Pivot");
  await viewport.show();
  // Longer than the 1250 ms that suffice elsewhere, so a request would have been seen.
  await wait(2000);
  expect(
    screen.getByText("Field weather forecasts are temporarily under maintenance."),
  ).toBeDefined();
  expect(isAsked()).toBe(false);
});

it.each([
  [true, "Forecasts provided by WeatherKit"],
  [false, "Forecasts provided by DarkSky"],
])("names the provider (weather kit: %s)", async (isWeatherKit, text) => {
  const farm = await openFarm();
  await farm.signIn();
  renderScreen(<WeatherAttributionFooter />, {
    flags: { "weather-kit-attribution": isWeatherKit },
  });
  await vi.waitFor(() => expect(screen.getByText(text)).toBeDefined());
});
