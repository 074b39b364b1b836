import type { ReactNode } from "react";
import Markdown, { type Components } from "react-markdown";
import remarkDirective from "remark-directive";
import { Link } from "@/components/ro-ru/link";
import { kitStyleSheet } from "@/components/ro-ru/styles/kitStyleSheet";
import { readDirectives } from "./readDirectives";
import { readHtml } from "./readHtml";

const allowedElements = ["a", "b", "br", "em", "i", "li", "ol", "p", "strong", "ul"];

const styles = kitStyleSheet.create({
  bulletList: { paddingLeft: "1.5em", listStyle: "disc outside" },
  numberList: { paddingLeft: "1.5em", listStyle: "decimal outside" },
});

interface Part {
  children?: ReactNode;
}

const Strong = ({ children }: Part) => <strong>{children}</strong>;
const Emphasis = ({ children }: Part) => <em>{children}</em>;

/** What the text says of an element beside its name is dropped: a style could cover the page. */
const components: Components = {
  a: ({ children, href }) => (
    <Link href={href} rel="noopener noreferrer" target="_blank">
      {children}
    </Link>
  ),
  b: Strong,
  br: () => <br />,
  em: Emphasis,
  i: Emphasis,
  li: ({ children }) => <li>{children}</li>,
  ol: ({ children }) => <ol className={kitStyleSheet.css(styles.numberList)}>{children}</ol>,
  p: ({ children }) => <p>{children}</p>,
  strong: Strong,
  ul: ({ children }) => <ul className={kitStyleSheet.css(styles.bulletList)}>{children}</ul>,
};

/** Links in commentaries lead outside, also where nobody wrote so. */
const toOutsideAddress = (address: string) =>
  /^https?:\/\/./i.test(address) ? address : `https://${address}`;

/** Draws the few elements that a commentary may have, and nothing that could run or hide anything. */
export const CommentaryMarkdown = ({ children }: { children: string }) => (
  <Markdown
    allowedElements={allowedElements}
    components={components}
    rehypePlugins={[readHtml]}
    remarkPlugins={[remarkDirective, readDirectives(allowedElements)]}
    urlTransform={toOutsideAddress}
  >
    {children}
  </Markdown>
);
