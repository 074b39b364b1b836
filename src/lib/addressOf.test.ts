/*
 * Checks the addresses with optional parts: what is left out must leave no bare question mark or
 * trailing slash behind, and what is given must appear in order.
 */
import { expect, it } from "vitest";
import { addressOf } from "./addressOf";

it.each([
  [addressOf.fieldLayers(12), "#map/12/layers"],
  [addressOf.fieldLayers(12, { type: "imagery", id: 7 }), "#map/12/layers?type=imagery&id=7"],
  [addressOf.newNote(), "#scouting/add"],
  [addressOf.newNote(12), "#scouting/add?field_id=12"],
  [addressOf.marketedCropContracts(2027, 5), "#marketing/2027/5/contracts"],
  [
    addressOf.marketedCropContracts(2027, 5, "futures/new"),
    "#marketing/2027/5/contracts/futures/new",
  ],
])("%s", (address, expected) => {
  expect(address).toBe(expected);
});
