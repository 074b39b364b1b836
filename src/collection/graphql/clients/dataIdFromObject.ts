import type { StoreObject } from "@apollo/client";

/** The type and id of a record; a record without an id is never shared or merged. */
export const dataIdFromObject = ({ __typename, id }: Readonly<StoreObject>): string =>
  `${__typename}${id || Math.random()}`;
