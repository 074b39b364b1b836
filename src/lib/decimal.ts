/** Moves the decimal point by rewriting the number's text, so that no binary rounding creeps in. */
const movePoint = (value: number, places: number): number => {
  const [digits, exponent = "0"] = String(value).split("e");
  return Number(`${digits}e${Number(exponent) + places}`);
};

/** The places after the point: 2 for 1.25, 7 for 1e-7. */
export const countDecimals = (value: number): number => {
  const [digits = "", exponent = "0"] = String(value).split("e");
  return Math.max(0, (digits.split(".")[1]?.length ?? 0) - Number(exponent));
};

/** A product of decimals may fall short by a hair: 168.7 times 165 is 27835.499999999996 to a computer. */
const withoutHairs = (value: number): number => Number(value.toPrecision(15));

/** Rounds as people do on paper: 1.005 to two places is 1.01, and -1.005 is -1.01. */
export const roundDecimal = (value: number, places: number): number =>
  movePoint(
    Math.sign(value) * Math.round(movePoint(withoutHairs(Math.abs(value)), places)),
    -places,
  );

/** Writes a number with just so many decimals: 2.5 with two is "2.50", and 1.005 is "1.01". */
export const writeDecimals = (value: number, places: number): string =>
  roundDecimal(value, places).toFixed(places);

/** Subtracts exactly: 0.3 less 0.1 is 0.2. */
export const subtractDecimals = (value: number, less: number): number => {
  const places = Math.max(countDecimals(value), countDecimals(less));
  return movePoint(
    Math.round(movePoint(value, places)) - Math.round(movePoint(less, places)),
    -places,
  );
};

/** Adds exactly: 0.1 and 0.2 are 0.3. */
export const sumDecimals = (values: readonly number[]): number => {
  const places = values.reduce((most, value) => Math.max(most, countDecimals(value)), 0);
  const sum = values.reduce((total, value) => total + Math.round(movePoint(value, places)), 0);
  return movePoint(sum, -places);
};
