import { createContext } from "react";

/** The element id by which a modal's heading names the modal to screen readers. */
export const modalTitleIdContext = createContext<string | undefined>(undefined);
