import { useState } from "react";

/** Values that start from defaults, and start anew when other defaults arrive. */
export const useStatefulValues = <Values extends object>(defaults?: Partial<Values>) => {
  const [values, setValues] = useState<Partial<Values>>(defaults ?? {});
  const [knownDefaults, setKnownDefaults] = useState(defaults);
  if (defaults !== knownDefaults) {
    setKnownDefaults(defaults);
    if (defaults) setValues(defaults);
  }

  const mergeValues = (changes: Partial<Values>) =>
    setValues((current) => ({ ...current, ...changes }));
  return { values, mergeValues };
};
