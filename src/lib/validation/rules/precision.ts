/*
 * Limits a number's decimal places; the bounds themselves are checked at each test, not when the
 * schema is built.
 */
import { countDecimals } from "@/lib/decimal";
import type { Rule } from "./Rule";

/** The most and the fewest decimal places. */
export interface PrecisionConfig {
  max?: number;
  min?: number;
}

const checkBound = (config: PrecisionConfig, bound: keyof PrecisionConfig) => {
  const places = config[bound];
  // A bound may be left out, but 0 is refused like a fraction or a negative number.
  if (places === undefined || (Number.isInteger(places) && places > 0)) return;
  throw new Error(`Invalid ${bound} value in precision validation`);
};

export const precision = (config: PrecisionConfig): Rule<number> => ({
  name: "precision",
  test(value) {
    if (value === null || value === undefined) return true;
    if (!config) throw new Error("Config value required");
    checkBound(config, "max");
    checkBound(config, "min");

    // With { max: 2 } alone, min becomes 0, which no count falls below, so just the upper limit
    // can fail.
    const { max = Number.POSITIVE_INFINITY, min = 0 } = config;
    const places = countDecimals(value);
    const fail = (limit: string) =>
      this.createError({ message: `\${path} must be ${limit} decimal place(s)` });
    if (places < min) return fail(`more than ${min}`);
    if (places > max) return fail(`less than ${max}`);
    return true;
  },
});
