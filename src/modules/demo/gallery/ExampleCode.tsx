/*
 * Shows the source of one gallery example as a code block. The component waits for the text of a
 * whole example file, and getExampleCode then cuts out the part under the given title.
 */
import { use } from "react";
import { GreyColors } from "@/components/ro-ru/colors";
import { BorderRadius, Borders, Spacing, Typography } from "@/components/ro-ru/constants";
import { kitStyleSheet } from "@/components/ro-ru/styles/kitStyleSheet";
import { getExampleCode } from "./getExampleCode";

const { code } = kitStyleSheet.create({
  code: {
    margin: 0,
    padding: Spacing.regular,
    overflow: "auto",
    borderTop: Borders.regular,
    borderRadius: `0 0 ${BorderRadius.large} ${BorderRadius.large}`,
    backgroundColor: GreyColors.smoke98,
    fontSize: Typography.sizes.sm,
    lineHeight: 1.6,
  },
});

type ExampleCodeProps = { source: Promise<string>; title: string };

/**
 * `use` suspends until the promise settles, so a Suspense boundary must stand above. The caller
 * should pass the same promise at each render, since a new one would suspend again.
 */
export const ExampleCode = ({ source, title }: ExampleCodeProps) => (
  <pre className={kitStyleSheet.css(code)}>
    <code>{getExampleCode(use(source), title)}</code>
  </pre>
);
