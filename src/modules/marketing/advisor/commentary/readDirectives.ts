interface MarkdownNode {
  type: string;
  children?: MarkdownNode[];
  data?: object;
  name?: string;
  position?: { start: { offset?: number }; end: { offset?: number } };
  value?: string;
}

const isDirective = ({ type }: MarkdownNode) => type.endsWith("Directive");

/**
 * Makes elements of directives, ":b[corn]" for instance. To their reader every colon begins one: what
 * names no element, as in "the Dec:Mar spread", stays as it was written.
 */
export const readDirectives =
  (elements: readonly string[]) => () => (tree: MarkdownNode, file: object) => {
    const source = String(file);
    const read = (node: MarkdownNode): MarkdownNode => {
      const { name = "", position } = node;
      if (isDirective(node) && !elements.includes(name)) {
        const value = source.slice(position?.start.offset, position?.end.offset);
        return { type: "text", value };
      }
      const data = isDirective(node) ? { data: { hName: name } } : undefined;
      return { ...node, ...data, ...(node.children && { children: node.children.map(read) }) };
    };
    return read(tree);
  };
