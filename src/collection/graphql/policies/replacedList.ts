import type { FieldPolicy } from "@apollo/client";

/** A list takes the place of the former one, also when it is shorter. */
export const replacedList: FieldPolicy = { merge: false };
