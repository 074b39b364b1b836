import { addMethod, date, number, setLocale, string } from "yup";
import { before } from "./rules/before";
import { currency } from "./rules/currency";
import { inArray } from "./rules/inArray";
import { inEnum } from "./rules/inEnum";
import { precision } from "./rules/precision";

declare module "yup" {
  interface DateSchema {
    /** The value must be earlier than a date or another field. */
    before(...args: Parameters<typeof before>): this;
  }
  interface NumberSchema {
    /** At most two decimals. */
    currency(...args: Parameters<typeof currency>): this;
    precision(...args: Parameters<typeof precision>): this;
  }
  interface StringSchema {
    /** The value must stand in a list, often one of the validation context: `ref("$names")`. */
    inArray(...args: Parameters<typeof inArray>): this;
    /** The value must be one of a server enumeration's identifiers. */
    inEnum(...args: Parameters<typeof inEnum>): this;
  }
}

// The library's own words are for programmers.
setLocale({
  mixed: {
    notType: ({ path, type }) =>
      type === "number" ? `${path} must be a number` : `${path} is invalid`,
  },
});

addMethod(date, "before", function (...args: Parameters<typeof before>) {
  return this.test(before(...args));
});
addMethod(number, "currency", function (...args: Parameters<typeof currency>) {
  return this.test(currency(...args));
});
addMethod(number, "precision", function (...args: Parameters<typeof precision>) {
  return this.test(precision(...args));
});
addMethod(string, "inArray", function (...args: Parameters<typeof inArray>) {
  return this.test(inArray(...args));
});
addMethod(string, "inEnum", function (...args: Parameters<typeof inEnum>) {
  return this.test(inEnum(...args));
});
