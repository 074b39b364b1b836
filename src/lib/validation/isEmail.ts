import isEmailText from "validator/es/lib/isEmail";

/** Takes any value, as all checks of `utils` do. On its own, as the first screen needs no other. */
export const isEmail = (value: unknown): boolean => isEmailText(String(value));
