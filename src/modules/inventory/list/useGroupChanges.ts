import { BinsCollection } from "@/collection/bins";
import { useBusy } from "@/hooks/useBusy";
import { notify } from "@/lib/channel";

/** Moves all bins of a group to another, or out of any. */
export const useGroupChanges = (group: string) => {
  const [isBusy, run] = useBusy();

  /** Rejects when a bin stays where it was, which the user has been told by then. */
  const moveBins = (target: string) =>
    run(async () => {
      const bins = BinsCollection.models.filter((bin) => bin.get("group") === group);
      const moves = bins.map((bin) => BinsCollection.store(bin, { group: target.trim() }));
      const failures = (await Promise.allSettled(moves)).filter(
        ({ status }) => status === "rejected",
      );
      if (!failures.length) return;
      notify(`${failures.length} of ${bins.length} bins could not be changed. Please try again.`);
      throw new Error("Some bins are still in their group");
    });

  return { isBusy, moveBins };
};
