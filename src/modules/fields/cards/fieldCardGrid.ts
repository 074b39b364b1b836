import { Variables } from "@/components/ro-ru/constants";
import { kitStyleSheet } from "@/components/ro-ru/styles/kitStyleSheet";

const { breakpoints, mediaQuery } = Variables.gridTheme;

const columns = (count: number) => ({ gridTemplateColumns: `repeat(${count}, minmax(0, 1fr))` });

/** How the cards and rows of the list are laid out: one, two or three beside each other. */
export const fieldCardGrid = kitStyleSheet.create({
  grid: { display: "grid", gap: "0.5rem", ...columns(1) },
  cards: {
    [`@media ${mediaQuery} and (min-width: ${breakpoints.sm}em)`]: columns(2),
    [`@media ${mediaQuery} and (min-width: ${breakpoints.lg}em)`]: columns(3),
  },
});
