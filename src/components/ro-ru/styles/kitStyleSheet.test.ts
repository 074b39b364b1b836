/*
 * Judges class names by their effect: some tests read the computed style of an element drawn with
 * the class, others the rules that have got into the document's style sheets.
 */
import { describe, expect, it } from "vitest";
import { kitStyleSheet } from "./kitStyleSheet";

const draw = (className: string, html = "") => {
  document.body.innerHTML = `<div class="${className}">${html}</div>`;
  return document.body.firstElementChild as HTMLElement;
};

/**
 * Sheets outlive a test, so this may hold rules of earlier ones too; filter by class name to look
 * at a single combination.
 */
const cssText = () =>
  [...document.styleSheets].flatMap((sheet) => [...sheet.cssRules]).map((rule) => rule.cssText);

describe("kitStyleSheet", () => {
  it("lets the later rule win, skips empty ones and leaves out importance", () => {
    const styles = kitStyleSheet.create({
      side: { marginLeft: "1px", color: "red" },
      all: { margin: "2px" },
    });
    const style = getComputedStyle(draw(kitStyleSheet.css(styles.side, false, null, styles.all)));
    expect([style.marginLeft, style.color]).toEqual(["2px", "rgb(255, 0, 0)"]);
    expect(cssText().join()).not.toContain("!important");
  });

  it("keeps a media query over a plain property that a later rule sets", () => {
    const styles = kitStyleSheet.create({
      hidden: { "@media (max-width: 10em)": { display: "none" } },
      block: { display: "block" },
    });
    const name = kitStyleSheet.css(styles.hidden, styles.block);
    // Both rules weigh the same to the browser, so the later one wins. The plain "block" has to
    // stand first for the media query to hide the element on narrow windows.
    const own = cssText().filter((text) => text.includes(name));
    expect(own.map((text) => text.startsWith("@media"))).toEqual([false, true]);
  });

  it("styles direct children only", () => {
    const { list } = kitStyleSheet.create({ list: { "> span": { color: "blue" } } });
    const element = draw(kitStyleSheet.css(list), "<span>near</span><p><span>deep</span></p>");
    const [near, deep] = [...element.querySelectorAll("span")].map(
      (span) => getComputedStyle(span).color,
    );
    expect(near).toBe("rgb(0, 0, 255)");
    expect(deep).not.toBe(near);
  });
});
