import { screenWidths } from "@/lib/screenWidths";

export const phone = `@media ${screenWidths.phone}` as const;
export const narrow = `@media ${screenWidths.narrow}` as const;
export const wide = `@media ${screenWidths.wide}` as const;
