/*
 * Declares two settings events; only the product match carries ids.
 */
import { eventFactory } from "../eventFactory";

export const SETTINGS_PRODUCT_MATCH = eventFactory("Product Match Updated", {
  dynamic: ["matchId", "productId"],
});

export const SETTINGS_MOBILE_CONNECT_MODAL = eventFactory(
  "Mobile Integration Connection Modal Shown",
);
