/*
 * Bundles checks of single values into one object, wrapping those that work on text alone.
 */
import isDecimal from "validator/es/lib/isDecimal";
import isFloat from "validator/es/lib/isFloat";
import isInt from "validator/es/lib/isInt";
import isLength from "validator/es/lib/isLength";
import { isEmail } from "./isEmail";
import { isValidDate } from "./isValidDate";

/** Lets a check of texts take any value: 12 is tested as "12". */
const ofText =
  <Options>(check: (text: string, options?: Options) => boolean) =>
  (value: unknown, options?: Options): boolean =>
    check(String(value), options);

/**
 * The functions from validator throw a TypeError for anything but a string, hence the wrapping;
 * isEmail and isValidDate go in as they are.
 */
export const utils = {
  isDecimal: ofText(isDecimal),
  isEmail,
  isFloat: ofText(isFloat),
  isInt: ofText(isInt),
  isLength: ofText(isLength),
  isValidDate,
};
