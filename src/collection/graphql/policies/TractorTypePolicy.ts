/*
 * Reads the equipment type as "Tractor", whatever the record holds.
 */
import type { TypePolicy } from "@apollo/client";

export const TractorTypePolicy: TypePolicy = {
  fields: {
    equipmentType: () => ({ name: "Tractor" }),
  },
};
