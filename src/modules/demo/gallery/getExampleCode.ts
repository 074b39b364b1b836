import { escapeRegExp } from "lodash-es";

const withoutIndent = (code: string) => {
  const lines = code.split("\n").filter((line, position) => position > 0 || line.trim());
  const indents = lines.filter((line) => line.trim()).map((line) => line.search(/\S/));
  const indent = Math.min(...indents);
  return lines.map((line) => line.slice(indent)).join("\n");
};

/** The file's own components that the code draws. */
const componentsUsedIn = (code: string, source: string) => {
  const names = new Set([...code.matchAll(/<([A-Z]\w*)/g)].map(([, name]) => name));
  const definitions = [...names].map((name) =>
    source.match(new RegExp(`^const ${name} = [^]*?^[})]+;$`, "m")),
  );
  return definitions.flatMap((definition) => definition?.[0] ?? []);
};

/** What stands inside the example of that title, in a source file formatted as this project's. */
export const getExampleCode = (source: string, title: string): string => {
  const example = new RegExp(
    `<Example\\s+title="${escapeRegExp(title)}"[^>]*>([^]*?)\\s*</Example>`,
  ).exec(source);
  const code = withoutIndent(example?.[1] ?? "");
  return [...componentsUsedIn(code, source), code].join("\n\n");
};
