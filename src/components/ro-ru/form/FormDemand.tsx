import { createContext, type ReactNode, useContext, useMemo, useState } from "react";

interface Demand {
  /** Somebody has wanted to save the form while it lacked something. */
  isMade: boolean;
  setMade: (isMade: boolean) => void;
}

const FormDemandContext = createContext<Demand>({ isMade: false, setMade: () => {} });

/** What keeps a form without a schema from being saved, in the words of those that have one. */
export const demandValue = (label: string, value: unknown) =>
  value ? undefined : `${label} is a required field`;

/** Says whether the rows of a form shall mark what is still missing. */
export const useFormDemand = () => useContext(FormDemandContext);

/** Stands around a form and what saves it. Each window is one. */
export const FormDemand = ({ children }: { children: ReactNode }) => {
  const [isMade, setMade] = useState(false);
  const demand = useMemo(() => ({ isMade, setMade }), [isMade]);
  return <FormDemandContext value={demand}>{children}</FormDemandContext>;
};
