/*
 * Checks how the crop year is validated, kept in session storage and shared between components.
 * Each test starts with empty storage, an unset shared variable and a clock fixed in 2022, so
 * years from 1970 to 2024 may be chosen.
 */
import { act, renderHook } from "@testing-library/react";
import { afterEach, beforeEach, expect, it, vi } from "vitest";
import { getCurrentCropYear, isValidYear, readCurrentCropYear, useCurrentCropYear } from "./index";
import { selectedCropYear } from "./selectedCropYear";

beforeEach(() => {
  vi.useFakeTimers({ now: new Date(2022, 0, 1) });
  sessionStorage.clear();
  // The variable belongs to the module and outlives a test; a year left in it would keep the hook
  // from reading storage.
  selectedCropYear(undefined);
});

afterEach(() => {
  vi.useRealTimers();
});

it.each([
  [1969, false],
  [1970, true],
  [2024, true],
  [2025, false],
  ["2023", true],
  ["", false],
  ["abc", false],
  [undefined, false],
])("%j may be chosen: %s", (year, expected) => {
  expect(isValidYear(year)).toBe(expected);
});

it.each([
  ["2020", 2020],
  ["1969", 2022],
  ["abc", 2022],
])("a tab that kept %j starts with %i", (stored, expected) => {
  sessionStorage.setItem("currentCropYear", stored);
  // Reading does not fill the variable; the hook's first use does.
  expect(readCurrentCropYear()).toBeUndefined();
  expect(getCurrentCropYear()).toBe(expected);
  expect(sessionStorage.getItem("currentCropYear")).toBe(String(expected));
});

it("is one year for every screen, and ignores years that can't be chosen", () => {
  const list = renderHook(useCurrentCropYear).result;
  const map = renderHook(useCurrentCropYear).result;
  const choose = (year: number | string) => act(() => list.current[1](year));
  choose("2023");
  expect([list.current[0], map.current[0], readCurrentCropYear()]).toEqual([2023, 2023, 2023]);
  expect(sessionStorage.getItem("currentCropYear")).toBe("2023");
  choose(2025);
  expect(map.current[0]).toBe(2023);
});
