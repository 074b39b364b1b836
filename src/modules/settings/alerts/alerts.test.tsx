/*
 * Tests the alert settings against a test farm, from the clicks to the stored subscriptions. The
 * first test makes a save fail and repeats it; the second makes two saves overlap. Both look at
 * the farm's records at the end, because the screen alone would also show choices that were never
 * stored.
 */
import { openFarm } from "@test/farm";
import { renderScreen } from "@test/render";
import { screen, waitFor, within } from "@testing-library/react";
import { afterEach, expect, it } from "vitest";
import { notificationsClient } from "@/collection/graphql/clients";
import { Notifications } from "./Notifications";

// The client is imported from a module and so outlives a single test. Without this, settings
// cached by one test could show up in the next.
afterEach(() => notificationsClient.clearStore());

it("saves what was changed, and keeps what could not be saved for another try", async () => {
  const farm = await openFarm();
  await farm.signIn();
  const { user } = renderScreen(<Notifications />);
  const save = await screen.findByRole("button", { name: "Save Changes" });
  const rain = within(screen.getByRole("group", { name: /rainfall is detected/ }));
  const email = rain.getByRole<HTMLInputElement>("checkbox", { name: "Email" });
  // Market prices offer `push` alone, hence one checkbox.
  expect(
    within(screen.getByRole("group", { name: /market price/ })).getAllByRole("checkbox"),
  ).toHaveLength(1);

  await user.click(email);
  await user.click(screen.getByRole("radio", { name: "Year-round" }));
  const recover = farm.fail("setUserNotification");
  await user.click(save);
  await waitFor(() => expect(save).toHaveProperty("disabled", false));
  // After the failed save the choice is still on the screen although nothing was stored, so the
  // next click can send it again without new input.
  expect(email.checked).toBe(true);
  expect(farm.records().list("Subscription")).toEqual([]);
  recover();
  // The expected record joins both edits, email and season, in one subscription. `push` was not
  // touched, but is stored too because the whole subscription is sent.
  await user.click(save);
  await waitFor(() =>
    expect(farm.records().list("Subscription")).toMatchObject([
      { email: true, notificationType: "rainfall", options: { winter: true }, push: true },
    ]),
  );
});

it("stores the last of several choices, also when the first one travels longest", async () => {
  const farm = await openFarm();
  await farm.signIn();
  const { user } = renderScreen(<Notifications />);
  const save = await screen.findByRole("button", { name: "Save Changes" });
  const choose = async (name: string) => {
    await user.click(screen.getByRole("radio", { name }));
    await user.click(save);
  };
  // Holds back the answer to the first save, so that the second choice is made while the first is
  // still under way.
  const release = farm.hold("setUserNotification");
  await choose("Year-round");
  const countSent = () =>
    farm.requests.filter(({ operation }) => operation === "setUserNotification").length;
  // The first request must have left before the second choice is made; otherwise there would be no
  // overlap to test.
  await waitFor(() => expect(countSent()).toBe(1));
  farm.hold("setUserNotification")();
  await choose("In-season only");
  release();
  await screen.findByRole("button", { name: "Save Changes" });
  await waitFor(() => expect(countSent()).toBe(2));
  // One record must remain, with the later choice, whatever the order in which the two requests
  // end.
  await waitFor(() =>
    expect(farm.records().list("Subscription")).toMatchObject([{ options: { winter: false } }]),
  );
});
