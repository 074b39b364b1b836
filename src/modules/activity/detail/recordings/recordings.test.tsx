/*
 * These tests render the recording components and check their text, their drawn path and their use
 * of animation frames. The first three hand a small made-up recording straight to the components,
 * so the hook that loads recordings skips its query. The last one signs in to a test farm and lets
 * the component fetch by id. One triangle of corners serves both as the field's outline and as the
 * machine's way, so the two can be compared.
 */
import { openSignedInFarm } from "@test/openSignedInFarm";
import { act, fireEvent, render, screen } from "@testing-library/react";
import type { Polygon } from "geojson";
import { afterEach, expect, it, vi } from "vitest";
import { getIconPath } from "@/lib/map/features";
import { AARListing } from "./AARListing";
import type { Recording } from "./playback";
import { RecordingPlayback } from "./RecordingPlayback";

const corners = [
  [-93.46, 42.02],
  [-93.45, 42.02],
  [-93.45, 42.03],
];
/**
 * A GeoJSON ring ends on the position it began with, so the first corner is repeated.
 */
const geometry: Polygon = { type: "Polygon", coordinates: [[...corners, corners[0]]] };
const previewUrl = getIconPath({ geometry }, { height: 336, width: 336 });

const start = new Date(2024, 4, 9, 8, 5);
/**
 * The speed is in metres a second: 10 * 3600 / 1609 is about 22.4, hence the "22 MPH" below. The
 * 307 seconds are the 5:07 between start and last.
 */
const recording: Recording = {
  averageSpeed: 10,
  duration: 307,
  frames: corners.map(([lng, lat], index) => ({
    ha: null,
    lat,
    lng,
    speed: 10,
    time: start.getTime() / 1000 + 100 * index,
  })),
  id: 7,
  inProgress: false,
  last: new Date(2024, 4, 9, 8, 10, 7).toISOString(),
  start: start.toISOString(),
};
const nothing: Recording = { ...recording, frames: [] };

const show = (data = recording) =>
  render(<RecordingPlayback previewUrl={previewUrl} recording={data} recordingId={data.id} />);

// Runs after a failed test too, so faked frames can't leak into the next one.
afterEach(() => vi.useRealTimers());

it("lists when a machine recorded its work and how fast it went", () => {
  const { container, rerender } = render(<AARListing recording={recording} />);
  expect(container.textContent).toContain("Automatic Activity Recording");
  expect(container.textContent).toContain("8:05 AM - 8:10 AM (0:05:07)");
  expect(container.textContent).toContain("22 MPH");
  rerender(<AARListing recording={nothing} />);
  expect(container.textContent).toBe("");
});

it("draws the machine's way over the picture of its field", () => {
  const { container } = show();
  const picture = decodeURIComponent(container.querySelector("img")?.src ?? "");
  // Captures everything up to the last "L" before "Z". That drops the repeated closing corner and
  // leaves the three corners the frames pass through.
  const [, outline] = /path d="(M[^Z]+)L[^L]+Z"/.exec(picture) ?? [];
  expect(outline).toBeTruthy();
  expect(container.querySelector(".activity-ghost")?.getAttribute("d")).toBe(outline);
});

it("plays, pauses, is moved by key, and stops with its page", () => {
  // Other timers stay real, so the timer counts below reflect animation frames.
  vi.useFakeTimers({
    toFake: ["cancelAnimationFrame", "performance", "requestAnimationFrame"],
  });
  const { container, unmount } = show();
  const wait = (milliseconds: number) => act(() => vi.advanceTimersByTime(milliseconds));
  const press = (name: string) => fireEvent.click(screen.getByRole("button", { name }));
  expect(container.textContent).toContain("AVG SPEED: 22 MPH");
  expect(container.textContent).toContain("8:05AM");
  expect(container.textContent).toContain("0:00/5:07");

  press("Play");
  wait(2600);
  press("Pause");
  // Pausing ends the effect, whose cleanup cancels the requested frame.
  expect(vi.getTimerCount()).toBe(0);
  // 2:30 after 8:05 is 8:07:30, and the clock shows no seconds.
  expect(container.textContent).toContain("8:07AM");
  expect(container.textContent).toContain("2:30/5:07");

  fireEvent.keyDown(screen.getByRole("slider"), { key: "End" });
  press("Replay");
  // One frame is pending at a time, because each drawn frame requests the next.
  expect(vi.getTimerCount()).toBe(1);
  unmount();
  expect(vi.getTimerCount()).toBe(0);
});

it("asks the server for a recording that isn't at hand", async () => {
  const farm = await openSignedInFarm();
  const [{ id }] = farm.records().list("AARRecording");
  const { container, rerender } = render(
    <RecordingPlayback previewUrl={previewUrl} recordingId={id} />,
  );
  expect(screen.getByText("Loading...")).toBeDefined();
  expect(await screen.findByText("AVG SPEED: 5 MPH")).toBeDefined();

  // No recording has this id, so the component ends up empty once the query has settled.
  rerender(<RecordingPlayback previewUrl={previewUrl} recordingId={0} />);
  await vi.waitFor(() => expect(container.textContent).toBe(""));
});
