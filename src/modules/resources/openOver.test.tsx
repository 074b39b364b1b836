/*
 * Checks that an editor opened over the page disappears once the session is refused, after
 * somebody else has signed in elsewhere.
 */
import { openSignedInFarm } from "@test/openSignedInFarm";
import { act, screen, waitFor } from "@testing-library/react";
import { expect, it } from "vitest";
import { EventChannel } from "@/lib/channel";
import { openOver } from "./openOver";

it("doesn't cover the notice that another tab has signed somebody else in", async () => {
  const farm = await openSignedInFarm();
  // openOver draws into a root of its own, hence the act around it.
  act(() => openOver(() => <p>A bin</p>));
  expect(await screen.findByText("A bin")).toBeDefined();
  farm.signInElsewhere("manager");
  await act(() => EventChannel.getChannel("app").fire("refused"));
  await waitFor(() => expect(screen.queryByText("A bin")).toBeNull());
});
