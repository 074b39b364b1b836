/*
 * Reads the equipment type as "Implement", whatever the record holds.
 */
import type { TypePolicy } from "@apollo/client";

export const ImplementTypePolicy: TypePolicy = {
  fields: {
    equipmentType: () => ({ name: "Implement" }),
  },
};
