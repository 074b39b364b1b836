import { History } from "@/lib/history";

/** Goes from an agreement's page to the list. */
export const leave = () => History.navigate("land_costs", { trigger: true });
