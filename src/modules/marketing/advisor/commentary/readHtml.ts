import { escape as escapeHtml } from "lodash-es";

/** A part of a drawn text, as the Markdown library holds it. */
interface TextNode {
  type: string;
  children?: TextNode[];
  properties?: { href?: unknown };
  tagName?: string;
  value?: string;
}

const write = ({ children = [], properties, tagName, type, value = "" }: TextNode): string => {
  // Tags that stand in the text come as they were written, their ends apart from their beginnings.
  if (type === "raw") return value;
  if (type === "text") return escapeHtml(value);
  const content = children.map(write).join("");
  if (!tagName) return content;
  const link = properties?.href ? ` href="${escapeHtml(String(properties.href))}"` : "";
  return tagName === "br" ? "<br>" : `<${tagName}${link}>${content}</${tagName}>`;
};

/** Keeps the names of elements and where links lead, and nothing else. */
const read = (node: Node): TextNode[] => {
  if (node.nodeType === Node.TEXT_NODE) return [{ type: "text", value: node.nodeValue ?? "" }];
  if (!(node instanceof Element)) return [];
  const href = node.getAttribute("href");
  return [
    {
      type: "element",
      children: [...node.childNodes].flatMap(read),
      properties: href ? { href } : {},
      tagName: node.localName,
    },
  ];
};

/** Makes elements of the tags in a text. The document that reads them runs no script and loads nothing. */
export const readHtml = () => (tree: TextNode) => {
  const { body } = new DOMParser().parseFromString(write(tree), "text/html");
  return { ...tree, children: [...body.childNodes].flatMap(read) };
};
