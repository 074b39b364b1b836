/** Whether somebody has followed a link, and now waits for a page or a file. */
export const isPageVisit = ({ headers, method }: Request) =>
  method === "GET" && headers.get("Sec-Fetch-Mode") === "navigate";

const page = `<!doctype html>
<html lang="en">
<meta charset="utf-8">
<meta name="viewport" content="width=device-width">
<title>Graindel Zuvu</title>
<style>body { color: #23262d; font: 1rem/1.5 system-ui, sans-serif; margin: 4rem auto; max-width: 24rem; padding: 0 1rem }</style>
<h1>This can't be opened</h1>
<p>There may be nothing to show, or you may have been signed out or have no access to it.</p>
<p><a href="/">Go to your farm</a></p>
</html>`;

/** Says so in words, where an answer for programs would stand in the window. */
export const showRefusal = (status: number) =>
  new Response(page, { status, headers: { "Content-Type": "text/html; charset=utf-8" } });
