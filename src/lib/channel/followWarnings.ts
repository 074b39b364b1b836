import { EventChannel } from "./EventChannel";
import type { PayloadOf } from "./EventPayloads";

type Notice = PayloadOf<"warn">;

/**
 * Knows the warnings that are raised from now on, so that whoever they belong to can take them along.
 * `onWarning` hears of each.
 */
export const followWarnings = (onWarning: () => void) => {
  const channel = EventChannel.getChannel("toast");
  const standing = new Set<Notice>();
  const add = (notice: Notice) => {
    standing.add(notice);
    onWarning();
  };
  const stops = [channel.on("warn", add), channel.on("error", add)];
  return {
    hasAny: () => standing.size > 0,
    /** Lets go of the warnings so far. Returns the function that takes them back. */
    release: () => {
      const released = [...standing];
      standing.clear();
      return () => {
        for (const notice of released) void channel.fire("settled", notice);
      };
    },
    stop: () => {
      for (const stop of stops) stop();
    },
  };
};
