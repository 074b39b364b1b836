import { contactSettings } from "@/lib/settings";

/** How users reach the company. */
export const useContactInfo = () => ({ ...contactSettings });
