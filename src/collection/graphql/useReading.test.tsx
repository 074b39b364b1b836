/*
 * Tests `useReading` and `joinReadings` through a rendered screen: what it shows while a query
 * fails, and what is asked again afterwards. The tests break `getTractorById` by name and leave
 * the equipment query alone, so that the two readings can be told apart. `farm.requests` records
 * what was asked, and a slice from a remembered length shows what came after a certain moment. The
 * store is cleared after each test, so that the next one has to ask the server again.
 */
import { openFarm } from "@test/farm";
import { renderScreen } from "@test/render";
import { act, screen, waitFor } from "@testing-library/react";
import { afterEach, expect, it } from "vitest";
import { ReadingView } from "@/components/ro-ru/feedback";
import { EventChannel } from "@/lib/channel";
import { marketingClient } from "./clients";
import { getAllEquipment, getTractorById } from "./equipment";
import { joinReadings, useReading } from "./useReading";

afterEach(() => marketingClient.clearStore());

/**
 * Joins a reading that depends on `id` with one that doesn't. The text needs both parts, so a
 * failure of either is visible.
 */
const TractorNames = ({ id }: { id: number }) => {
  const tractor = useReading(getTractorById, { variables: { id } });
  const equipment = useReading(getAllEquipment);
  return (
    <ReadingView of={joinReadings({ equipment, tractor })} subject="Your tractors">
      {(parts) => `${parts.tractor.tractor?.name} of ${parts.equipment.allTractors?.length}`}
    </ReadingView>
  );
};

it("asks again for what failed alone, and never shows another record's answer", async () => {
  const farm = await openFarm();
  await farm.signIn();
  const [first, second] = farm.records().list<{ name: string }>("Tractor");
  const count = farm.records().list("Tractor").length;
  const { rerender, user } = renderScreen(<TractorNames id={first!.id} />);
  await screen.findByText(`${first!.name} of ${count}`);

  // The failure must be in place before the new id is rendered, as that render sends the request.
  const relent = farm.fail("getTractorById");
  rerender(<TractorNames id={second!.id} />);
  // The first tractor is still in the cache, yet its name must not stand in for the second one's.
  await screen.findByText("Your tractors could not be loaded");
  relent();
  // Requests before this point are left out of the comparison, among them the equipment query,
  // which has succeeded and must not be sent again.
  const before = farm.requests.length;
  await user.click(screen.getByRole("button", { name: "Try again" }));
  await screen.findByText(`${second!.name} of ${count}`);
  const asked = farm.requests.slice(before).map(({ operation }) => operation);
  expect(asked).toEqual(["getTractorById"]);
});

it("keeps what it has shown when it can't be read anew", async () => {
  const farm = await openFarm();
  await farm.signIn();
  const [tractor] = farm.records().list<{ name: string }>("Tractor");
  renderScreen(<TractorNames id={tractor!.id} />);
  await screen.findByText(new RegExp(tractor!.name));
  farm.fail("getTractorById");
  // The rejection is expected and swallowed; the screen is what counts.
  await marketingClient.refetchQueries({ include: ["getTractorById"] }).catch(() => {});
  await waitFor(() => expect(farm.requests.at(-1)?.operation).toBe("getTractorById"));
  // The request is recorded before its failure has reached the screen. Without these 20 ms the
  // last check could pass too early, on a text that is about to vanish.
  await act(() => new Promise((resolve) => setTimeout(resolve, 20)));
  expect(screen.getByText(new RegExp(tractor!.name))).toBeTruthy();
});

it("asks by itself once the connection is back, for what got no answer alone", async () => {
  const farm = await openFarm();
  await farm.signIn();
  const [tractor] = farm.records().list<{ name: string }>("Tractor");
  const reconnect = farm.disconnect("getTractorById");
  renderScreen(<TractorNames id={tractor!.id} />);
  await screen.findByText("Your tractors could not be loaded");
  reconnect();
  const before = farm.requests.length;
  // Nobody clicks "Try again" here: the browser's `online` event alone has to set off the new
  // request.
  window.dispatchEvent(new Event("online"));
  await screen.findByText(new RegExp(tractor!.name));
  const asked = farm.requests.slice(before).map(({ operation }) => operation);
  expect(asked).toEqual(["getTractorById"]);
});

it("says what has failed in its own place alone: a notice would cover the way out on a phone", async () => {
  const farm = await openFarm();
  await farm.signIn();
  const [tractor] = farm.records().list<{ name: string }>("Tractor");
  // Holds the notices that are still open: `warn` adds one and `settled` takes the same object out
  // again, so a notice that was withdrawn doesn't count.
  const notices = new Set<unknown>();
  const channel = EventChannel.getChannel("toast");
  channel.on("warn", (notice) => notices.add(notice));
  channel.on("settled", (notice) => notices.delete(notice));
  farm.fail("getTractorById");
  const { user } = renderScreen(<TractorNames id={tractor!.id} />);
  const countAsked = () =>
    farm.requests.filter(({ operation }) => operation === "getTractorById").length;
  const button = await screen.findByRole("button", { name: "Try again" });
  expect(notices.size).toBe(0);
  await user.click(button);
  // The button was there before the click as well. Waiting for the second request first makes sure
  // that the new attempt has really been sent.
  await waitFor(() => expect(countAsked()).toBe(2));
  await screen.findByRole("button", { name: "Try again" });
  expect(notices.size).toBe(0);
  channel.clear();
});
