import { useEffect, useState } from "react";
import type { Collection } from "@/model/base";

const events = "change read reset sort sync update";

/**
 * Draws the component again after each change of the older collections. The number that it returns
 * grows with them: a dependency for what is made of their records.
 */
export const useCollectionChanges = (collections: readonly Collection[]): number => {
  const [version, setVersion] = useState(0);
  useEffect(() => {
    const count = () => setVersion((current) => current + 1);
    for (const collection of collections) collection.on(events, count);
    // Something may have changed since the component was drawn.
    count();
    return () => {
      for (const collection of collections) collection.off(events, count);
    };
  }, [collections]);
  return version;
};
