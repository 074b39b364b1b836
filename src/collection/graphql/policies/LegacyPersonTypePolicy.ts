/*
 * Joins first and last name; a missing one leaves no stray space.
 */
import type { TypePolicy } from "@apollo/client";

export const LegacyPersonTypePolicy: TypePolicy = {
  fields: {
    fullName: (_, { readField }) =>
      `${readField<string>("firstName") ?? ""} ${readField<string>("lastName") ?? ""}`.trim(),
  },
};
