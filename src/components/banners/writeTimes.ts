import dayjs, { type Dayjs } from "dayjs";

const DAY = 24 * 60 * 60 * 1000;

const isTimestamp = (value: unknown): value is string =>
  typeof value === "string" && /^\d{4}-\d\d-\d\d/.test(value) && !Number.isNaN(Date.parse(value));

/** For "January 1st": the ordinal comes marked as a plain text. */
const getDayPattern = (time: Dayjs) => `MMMM ${dayjs.Ls.en?.ordinal?.(time.date())}`;

/** The time of day for the next 24 hours, else with its day; nothing for what is no timestamp. */
const formatTimeUntil = (value: unknown): string => {
  if (!isTimestamp(value)) return "";
  const time = dayjs(value);
  const distance = time.valueOf() - Date.now();
  return time.format(
    distance >= 0 && distance <= DAY ? "h:mma" : `h:mma [on] ${getDayPattern(time)}`,
  );
};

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
