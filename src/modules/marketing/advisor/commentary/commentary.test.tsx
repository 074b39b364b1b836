/*
 * Renders commentaries through the real component and compares the HTML and the link addresses
 * that come out.
 */
import { renderScreen } from "@test/render";
import { screen } from "@testing-library/react";
import { expect, it } from "vitest";
import { CommentaryMarkdown } from "./CommentaryMarkdown";

/**
 * The leading "Corn." gives the search below something to find even where all the rest is dropped.
 * It also keeps a tag from opening the text, which Markdown can take for a block of HTML.
 */
const draw = async (text: string) => {
  const { container } = renderScreen(
    <main>
      <CommentaryMarkdown>{`Corn. ${text}`}</CommentaryMarkdown>
    </main>,
  );
  await screen.findByText(/Corn/);
  return container.querySelector("main")!;
};

// `:b[again]` ends as `strong` because both names share one component; names that aren't allowed
// keep their colon and brackets.
it.each([
  ["the Dec:Mar spread, at 10:30pm", "<p>Corn. the Dec:Mar spread, at 10:30pm</p>"],
  ["NOTE:sell[now]{a=b}", "<p>Corn. NOTE:sell[now]{a=b}</p>"],
  [
    "**Up** <i>today</i> :b[again]",
    "<p>Corn. <strong>Up</strong> <em>today</em> <strong>again</strong></p>",
  ],
  ['<b style="position:fixed;inset:0" onclick="x()">All</b>', "<p>Corn. <strong>All</strong></p>"],
  ["<script>alert(1)</script>![](x.png)<iframe src=x></iframe>`code`", "<p>Corn. </p>"],
])("draws %s", async (text, html) => {
  expect((await draw(text)).innerHTML).toBe(html);
});

// An address without http or https gets https in front, so "javascript:" no longer acts as a
// scheme.
it.each([
  ["www.example.com/a", "https://www.example.com/a"],
  ["http://example.com", "http://example.com"],
  ["javascript:alert(1)", "https://javascript:alert(1)"],
  ["mailto:a@example.com", "https://mailto:a@example.com"],
])("a link to %s leads to %s", async (address, expected) => {
  const page = await draw(`[more](${address})`);
  expect(page.querySelector("a")?.getAttribute("href")).toBe(expected);
});
