import { useReleaseFlags } from "./useReleaseFlags";

/**
 * The value of a release flag by the flag service's own key, or undefined where there is none.
 * It comes from outside: test it, or cast it through a schema, before relying on its shape.
 */
export const useReleaseFeature = (featureId: string): unknown => {
  const flags = useReleaseFlags();
  return Object.hasOwn(flags, featureId) ? flags[featureId] : undefined;
};
