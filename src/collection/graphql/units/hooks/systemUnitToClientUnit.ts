/*
 * Turns a server unit into the client's form: `data` becomes `value` and `display` becomes `name`.
 */
import type { UnitFragment } from "@/collection/graphql/generated";
import type { UnitOfMeasure } from "../UnitOfMeasure";

export const systemUnitToClientUnit = ({
  abbr,
  data,
  display,
  type,
}: UnitFragment): UnitOfMeasure => ({ abbr, name: display, type, value: data });
