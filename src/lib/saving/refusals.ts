import { readFieldFaults } from "@/lib/ajax";

/** Gets the reasons of the server by the names of its values, and names those that it marks on the screen. */
type Marker = (faults: Record<string, string>) => readonly string[];

const markers = new Set<Marker>();

/** Whoever shows what is being saved marks which of its values were refused. */
export const followRefusals = (marker: Marker): (() => void) => {
  markers.add(marker);
  return () => {
    markers.delete(marker);
  };
};

/** Has the screen mark what the server has refused. Says whether that tells all that is wrong. */
export const markRefusal = (failure: unknown): boolean => {
  const faults = readFieldFaults(failure);
  const marked = [...markers].flatMap((mark) => mark(faults));
  return marked.length > 0 && Object.keys(faults).every((name) => marked.includes(name));
};
