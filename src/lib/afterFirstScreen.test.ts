/*
 * Without "ready" nothing comes within 700 ms, which is far below the 10 seconds after which the
 * wait for the screen ends by itself.
 */
import { expect, it, vi } from "vitest";
import { EventChannel } from "@/lib/channel";
import { afterFirstScreen } from "./afterFirstScreen";

it("comes once the shell has something to show", async () => {
  const come = vi.fn();
  void afterFirstScreen().then(come);
  await new Promise((resolve) => setTimeout(resolve, 700));
  expect(come).not.toHaveBeenCalled();
  void EventChannel.getChannel("app").fire("ready");
  await vi.waitFor(() => expect(come).toHaveBeenCalledOnce());
});
