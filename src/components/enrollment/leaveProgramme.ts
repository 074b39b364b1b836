import { History } from "@/lib/history";

/** Nobody comes back to a form that is done or was given up. */
export const leaveProgramme = () => History.navigate("fields", { replace: true, trigger: true });
