/** Patterns that a rule may name. */
export const patterns = {
  digits: /^\d+$/,
  email: /^[^\s@]+@[^\s@]+\.[^\s@]+$/,
  integers: /^(-)?\d+$/,
  number: /^[-+]?[0-9]*\.?[0-9]+([eE][-+]?[0-9]+)?$/,
  password: /.(?:[A-z]).*(?:\d)|.(?:\d).*(?:[A-z])/,
  phone: /^(\+\d{1,2}\s?)?\(?\d{3}\)?[\s.-]?\d{3}[\s.-]?\d{4}$/,
  positiveNumbers: /^(?:[1-9]\d*(?:\.\d+)?|0\.0*[1-9]\d*)$/,
  url: /^https?:\/\/[^\s/?#]+\S*$/i,
} as const;

/**
 * `rules.pattern` uses the name as the message name too, except for "password", so a new pattern
 * needs a message of the same name.
 */
export type PatternName = keyof typeof patterns;
