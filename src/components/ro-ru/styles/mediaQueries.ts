import { screenWidths } from "@/lib/screenWidths";

export const phone = `@media ${screenWidths.phone}` as const;
export const narrow = `@media ${screenWidths.narrow}` as const;
/** A phone whose text is set to be much larger: what else stands side by side needs a row each. */
export const largeText = `@media ${screenWidths.largeText}` as const;
export const wide = `@media ${screenWidths.wide}` as const;
