/*
 * Defines the book that holds a crop's money and the sums drawn from it. The keys of expenses and
 * revenue drive both the types and the loops, so a new category enters blank books, totals and
 * sums by itself.
 */
import mapValues from "lodash-es/mapValues.js";

/** What a crop's money is spent on, in the order in which it is shown. */
export const expenses = {
  seed: "Seed",
  fertilizer: "Fertilizer",
  chemical: "Chemicals",
  water: "Water",
  operational_costs: "Activity costs",
  land_costs: "Land costs",
  other_expenses: "Other expenses",
} as const;

/** What a crop brings in. */
export const revenue = {
  crop_sales: "Crop sales",
  land_revenue: "Land revenue",
  other_revenue: "Other revenue",
} as const;

export type Expense = keyof typeof expenses;
export type Revenue = keyof typeof revenue;

/** Cents by category. */
export type Book = Record<Expense | Revenue, number>;

const names = { ...expenses, ...revenue };

/**
 * Gives a new object each time, since callers add to their book in place.
 */
export const blankBook = (): Book => mapValues(names, () => 0);

/**
 * Leaves the given books as they are; an empty list gives a blank book.
 */
export const addUp = (books: readonly Book[]) => {
  const total = blankBook();
  for (const book of books) {
    for (const name of Object.keys(names) as (keyof Book)[]) total[name] += book[name];
  }
  return total;
};

const sumOf = (book: Book, categories: object) =>
  (Object.keys(categories) as (keyof Book)[]).reduce((sum, name) => sum + book[name], 0);

export const costIn = (book: Book) => sumOf(book, expenses);
export const revenueIn = (book: Book) => sumOf(book, revenue);
/**
 * Costs and revenue are tested apart, so 500 of each is not blank.
 */
export const isBlank = (book: Book) => costIn(book) === 0 && revenueIn(book) === 0;
