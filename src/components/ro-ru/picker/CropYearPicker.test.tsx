/*
 * Opens the year picker on a signed-in test farm, checks how its list begins, and picks a year
 * marked as having no crops.
 */
import { openFarm } from "@test/farm";
import { renderScreen } from "@test/render";
import { screen, waitFor } from "@testing-library/react";
import { expect, test } from "vitest";
import { readCurrentCropYear } from "@/hooks/cropYear";
import { CropYearPicker } from "./CropYearPicker";

test("every year can be picked, and those without crops are marked", async () => {
  const farm = await openFarm();
  await farm.signIn();
  const { user } = renderScreen(<CropYearPicker />);
  const thisYear = new Date().getFullYear();
  await user.click(await screen.findByRole("button", { name: String(thisYear) }));

  // A function, because the buttons must be read afresh after the list changes.
  const years = () =>
    screen.getAllByRole("button").filter(({ className }) => /^year/.test(className));
  // The list runs two years ahead, latest first: in 2030 it begins with 2032 and 2031.
  expect(
    years()
      .map(({ textContent }) => Number(textContent))
      .slice(0, 2),
  ).toEqual([thisYear + 2, thisYear + 1]);
  // Waits until some year is unmarked, so that the marks tell years apart before one is chosen by
  // them.
  await waitFor(() => expect(years().filter((year) => !year.matches(".disabled"))).not.toEqual([]));
  const [unused] = years()
    .filter((year) => year.matches(".disabled"))
    .slice(-1);
  // The mark is a class only: the year can still be picked and becomes the current one.
  await user.click(unused!);
  expect(readCurrentCropYear()).toBe(Number(unused!.textContent));
});
