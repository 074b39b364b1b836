/*
 * Compares the crop colour rules in the style sheet with the colours in the code, one for one and
 * in the same order.
 */
import { readFileSync } from "node:fs";
import { expect, it } from "vitest";
import { CropColors } from "@/components/ro-ru/colors";

const ruleOf = ([id, { background, color }]: [string, { background: string; color: string }]) =>
  `.crop-color-${id} { background-color: ${background}; color: ${color}; }`;

it("gives every crop colour the class that older views and map badges set", () => {
  const sheet = readFileSync("src/components/ro-ru/styles/cropColors.css", "utf8");
  const rules = sheet.replaceAll(/\s+/g, " ").match(/\.crop-color[^}]*}/g);
  // Applied to both sides, so that letter case and spacing don't count as differences.
  const spaceless = (rule: string) => rule.toLowerCase().replaceAll(" ", "");
  expect(rules?.map(spaceless)).toEqual(
    Object.entries(CropColors.styles).map(ruleOf).map(spaceless),
  );
});
