/** Usual figures of central Iowa: inches a month, days with rain, degrees Fahrenheit, miles per hour. */
interface Climate {
  rain: number;
  rainyDays: number;
  high: number;
  low: number;
  gust: number;
}

const toClimate = ([rain, rainyDays, high, low, gust]: number[]): Climate => ({
  rain,
  rainyDays,
  high,
  low,
  gust,
});

const months = [
  [0.9, 7, 28, 11, 25],
  [1.1, 7, 33, 15, 26],
  [2.1, 9, 47, 27, 29],
  [3.8, 11, 61, 38, 31],
  [5.0, 12, 72, 50, 27],
  [5.1, 11, 82, 61, 23],
  [4.4, 9, 85, 65, 20],
  [4.6, 9, 83, 63, 19],
  [3.3, 8, 75, 52, 21],
  [2.7, 8, 62, 40, 25],
  [2.0, 7, 46, 28, 27],
  [1.4, 7, 33, 16, 25],
].map(toClimate);

/** What is usual on a day, counted since 1970: it moves evenly from the middle of a month to the next. */
export const getClimate = (day: number): Climate => {
  const date = new Date(day * 86_400_000);
  const time = date.getUTCMonth() + 12 + (date.getUTCDate() - 15) / 31;
  const share = time % 1;
  const [from, to] = [0, 1].map((step) => months[(Math.floor(time) + step) % 12]);
  const between = (name: keyof Climate) => from[name] + (to[name] - from[name]) * share;
  return {
    rain: between("rain"),
    rainyDays: between("rainyDays"),
    high: between("high"),
    low: between("low"),
    gust: between("gust"),
  };
};
