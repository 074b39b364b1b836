/*
 * Tests the postal code form against a farm with stored records: which typed text it takes, what
 * it saves, and what remains after a refusal. Both tests start with `open`, then type and click as
 * a user would.
 */
import { openFarm } from "@test/farm";
import { renderScreen } from "@test/render";
import { screen, waitFor } from "@testing-library/react";
import { expect, test, vi } from "vitest";
import { EventChannel } from "@/lib/channel";
import { ZipCodeInput } from "./ZipCodeInput";

/**
 * The stored values are written before signing in and drawing, so that the form meets them from
 * its first query on.
 */
const open = async (stored: Record<string, unknown> = {}) => {
  const farm = await openFarm();
  const [enterprise] = farm.records().list("Enterprise");
  farm.records().update("Enterprise", enterprise!.id, stored);
  await farm.signIn();
  const { user } = renderScreen(<ZipCodeInput />);
  return { farm, user, field: await screen.findByRole<HTMLInputElement>("textbox") };
};

const save = () => screen.getByRole<HTMLButtonElement>("button", { name: "Save" });

test("the code is saved with the farm, without stored values that would be refused", async () => {
  const { farm, user, field } = await open({ acreage: -5, city: "Ames" });
  expect(save().disabled).toBe(true);
  // Letter by letter: "50a" is refused and leaves "50", then come "500", "5001" and "50010", and
  // the sixth digit is refused.
  await user.type(field, "50a0101");
  expect(field.value).toBe("50010");
  await waitFor(() => expect(save().disabled).toBe(false));
  await user.click(save());

  const [enterprise] = farm.records().list("Enterprise");
  await waitFor(() => expect(farm.records().list("Enterprise")[0]?.postalCode).toBe("50010"));
  expect(enterprise).toMatchObject({ acreage: -5, city: "Ames" });
});

test("a refused save says so and keeps the text", async () => {
  const { farm, user, field } = await open();
  farm.refuse("updateEnterprise");
  const warn = vi.fn();
  // The form hands the failed mutation to `console.error`, which would clutter the test's output.
  vi.spyOn(console, "error").mockImplementation(() => {});
  EventChannel.getChannel("toast").on("warn", warn);
  // A single digit is enough to enable the button.
  await user.type(field, "5");
  await waitFor(() => expect(save().disabled).toBe(false));
  await user.click(save());
  await waitFor(() =>
    expect(warn).toHaveBeenCalledWith({ message: "Update failed, please try again" }),
  );
  expect(field.value).toBe("5");
});
