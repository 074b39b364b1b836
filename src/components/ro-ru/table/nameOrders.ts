/** The words for a rising and a falling order, and whether the falling one is the more usual. */
const getWords = (values: readonly unknown[]) => {
  const given = values.filter((value) => value !== null && value !== undefined && value !== "");
  if (given.every((value) => /^\d{4}-\d\d-\d\d/.test(String(value)))) {
    return { down: "New to Old", isDownFirst: true, up: "Old to New" };
  }
  if (given.some((value) => Number.isNaN(Number(value)))) {
    return { down: "Z to A", isDownFirst: false, up: "A to Z" };
  }
  return { down: "High to Low", isDownFirst: true, up: "Low to High" };
};

/** Both orders of a column, named by what it holds: days, texts or numbers. */
export const nameOrders = (heading: string, values: readonly unknown[]) => {
  const { down, isDownFirst, up } = getWords(values);
  const orders = [
    { heading, isAscending: true, label: `${heading} (${up})` },
    { heading, isAscending: false, label: `${heading} (${down})` },
  ];
  return isDownFirst ? orders.reverse() : orders;
};
