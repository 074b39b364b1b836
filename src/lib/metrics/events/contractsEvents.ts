/*
 * Declares two contract clicks; only the connect click carries properties.
 */
import { eventFactory } from "../eventFactory";

export const CONTRACT_NAVIGATION_CLICK = eventFactory("Contract Navigation Click");

export const CONTRACT_CONNECT_CLICK = eventFactory("Contract Connect Click", {
  dynamic: ["source", "variant"],
});
