import { useRef } from "react";
import { BinsCollection } from "@/collection/bins";
import { useBusy } from "@/hooks/useBusy";
import { notify } from "@/lib/channel";
import { describeFailure } from "@/lib/saving";

/** Moves all bins of a group to another, or out of any. */
export const useGroupChanges = (group: string) => {
  const [isBusy, run] = useBusy();
  const giveUp = useRef(() => {});

  /** Rejects when a bin stays where it was, which the user has been told by then. */
  const moveBins = (target: string) =>
    run(async () => {
      const bins = BinsCollection.models.filter((bin) => bin.get("group") === group);
      const savings = bins.map((bin) => BinsCollection.openSaving(bin));
      giveUp.current = () => {
        for (const saving of savings) saving.giveUp();
      };
      const moves = savings.map(({ save }) => save({ group: target.trim() }));
      const failures = (await Promise.allSettled(moves)).flatMap((move) =>
        move.status === "rejected" ? [move.reason] : [],
      );
      if (!failures.length) return;
      if (!failures.some(({ isGivenUp }) => isGivenUp)) {
        const usual = `${failures.length} of ${bins.length} bins could not be changed. Please try again.`;
        notify(failures.reduce((text, failure) => describeFailure(failure, text), usual));
      }
      throw new Error("Some bins are still in their group");
    });

  return {
    /** What is on its way shall not be changed any more. */
    giveUp: () => giveUp.current(),
    isBusy,
    moveBins,
  };
};
