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
  return node.children
    ? { ...node, children: node.children.map((child) => resolve(child, config)) }
    : node;
};

/** Writes the configured moments into a message: ":time-until{configKey=startTimestamp}". */
export const writeTimes = (config: Record<string, unknown>) => () => (tree: MarkdownNode) =>
  resolve(tree, config);
