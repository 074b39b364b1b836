/** Behind the section that is open. */
export const highlight = "#e9f2fc";
