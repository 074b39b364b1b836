/*
 * Frames a sample with a title, an optional note and a button that shows its code. The loader
 * comes from a context, is called on the click, and its promise goes through state to ExampleCode
 * inside a Suspense boundary.
 */
import { type ReactNode, Suspense, useContext, useId, useState } from "react";
import { Button } from "@/components/ro-ru/button";
import { BorderRadius, Borders, Spacing, Typography } from "@/components/ro-ru/constants";
import { kitStyleSheet } from "@/components/ro-ru/styles/kitStyleSheet";
import { ExampleCode } from "./ExampleCode";
import { GallerySourceContext } from "./GallerySourceContext";

const styles = kitStyleSheet.create({
  head: {
    display: "flex",
    alignItems: "baseline",
    justifyContent: "space-between",
    gap: Spacing.regular,
    marginBottom: Spacing.xsmall,
  },
  note: { color: Typography.colors.secondary, marginBottom: Spacing.small },
  box: { border: Borders.regular, borderRadius: BorderRadius.large },
  stage: { padding: Spacing.large, "@media (max-width: 30em)": { padding: Spacing.regular } },
});

/**
 * The title names the section for screen readers and is also passed on to ExampleCode.
 */
type ExampleProps = { title: string; note?: ReactNode; children: ReactNode };

/** One component in one situation, and the code that draws it. */
export const Example = ({ title, note, children }: ExampleProps) => {
  const loadSource = useContext(GallerySourceContext);
  // One state holds both whether the code is open and what it shows: null is closed. Keeping the
  // promise here hands the same one to every render; a new one made while rendering could suspend
  // again and again. Opening after a close calls the loader anew.
  const [source, setSource] = useState<Promise<string> | null>(null);
  // Unique for each example on the page, so that a section is labelled by its own heading.
  const titleId = useId();
  const { css } = kitStyleSheet;

  return (
    <section aria-labelledby={titleId}>
      <div className={css(styles.head)}>
        <h3 id={titleId}>{title}</h3>
        <Button
          link
          color="primary"
          lightWeight
          size="sm"
          aria-expanded={Boolean(source)}
          onClick={() => setSource(source ? null : loadSource())}
        >
          {source ? "Hide code" : "Code"}
        </Button>
      </div>
      {note && <p className={css(styles.note)}>{note}</p>}
      <div className={css(styles.box)}>
        <div className={css(styles.stage)}>{children}</div>
        {source && (
          <Suspense>
            <ExampleCode source={source} title={title} />
          </Suspense>
        )}
      </div>
    </section>
  );
};
