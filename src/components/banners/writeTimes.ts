import { formatTimeUntil } from "./formatTimeUntil";

interface MarkdownNode {
  type: string;
  name?: string;
  attributes?: Record<string, string> | null;
  children?: MarkdownNode[];
  value?: string;
}

const resolve = (node: MarkdownNode, config: Record<string, unknown>): MarkdownNode => {
  if (node.type === "textDirective" && node.name === "time-until") {
    const key = node.attributes?.configKey ?? "";
    const time = Object.hasOwn(config, key) ? config[key] : undefined;
    return { type: "text", value: formatTimeUntil(time) };
  }
  // To the reader of directives a time of day, as "10:30pm", holds one too.
  const isPlain = !node.children?.length && !Object.keys(node.attributes ?? {}).length;
  if (node.type === "textDirective" && isPlain) return { type: "text", value: `:${node.name}` };
  return node.children
    ? { ...node, children: node.children.map((child) => resolve(child, config)) }
    : node;
};

/** Writes the configured moments into a message: ":time-until{configKey=startTimestamp}". */
export const writeTimes = (config: Record<string, unknown>) => () => (tree: MarkdownNode) =>
  resolve(tree, config);
