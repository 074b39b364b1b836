/*
 * Lists the facts of one product as pairs of term and value in a description list. Products of
 * different types carry different fields, so a field is looked for with "in" before it is read.
 * Absent brands, EPA numbers and notes show "--". Types arrive in capitals, and capitalize turns
 * "FERTILIZER" into "Fertilizer".
 */
import { capitalize } from "lodash-es";
import type { DetailedProductFragment } from "@/collection/graphql/generated";
import { SectionHeader } from "@/components/activity/styles";
import { UIColors } from "@/components/ro-ru/colors";
import { Spacing, Typography } from "@/components/ro-ru/constants";
import { kitStyleSheet } from "@/components/ro-ru/styles/kitStyleSheet";

const styles = kitStyleSheet.create({
  list: { fontSize: Typography.sizes.rg, margin: 0 },
  pair: {
    display: "flex",
    gap: Spacing.small,
    justifyContent: "space-between",
    marginBottom: Spacing.small,
  },
  block: { display: "block" },
  term: { color: UIColors.quiet, textTransform: "uppercase" },
  value: { margin: 0, overflowWrap: "anywhere", textAlign: "right" },
  text: { margin: `${Spacing.xxsmall} 0 0 ${Spacing.xsmall}`, whiteSpace: "pre-line" },
});

const { css } = kitStyleSheet;

interface FactProps {
  children: string;
  term: string;
  /** A longer text stands below its term. */
  isText?: boolean;
}

/**
 * Short values stand at the right, opposite their term. With isText the value takes the text style
 * instead, whose pre-line keeps the line breaks that were typed into the notes.
 */
const Fact = ({ children, isText = false, term }: FactProps) => (
  <div className={css(styles.pair, isText && styles.block)}>
    <dt className={css(styles.term)}>{term}</dt>
    <dd className={css(isText ? styles.text : styles.value)}>{children}</dd>
  </div>
);

/**
 * Not every kind of product has notes in its type, so the compiler refuses a plain product.notes.
 * The test narrows the type, and a product without the field gives null.
 */
const notesOf = (product: DetailedProductFragment) => ("notes" in product ? product.notes : null);

/** What is known of a product itself. */
export const ProductInfo = ({ product }: { product: DetailedProductFragment }) => {
  const notes = notesOf(product);
  // A product without the field counts as not restricted and shows "No". The EPA rows below work
  // otherwise: they depend on the field being there, not on its value, so a null epaNumber still
  // gets its row with "--".
  const isRestricted = "restrictedUse" in product && product.restrictedUse;
  return (
    <section>
      <SectionHeader borderless label="Product Information" />
      <dl className={css(styles.list)}>
        <Fact term="Type">{capitalize(product.type)}</Fact>
        <Fact term="Brand">{("brand" in product ? product.brand : null) ?? "--"}</Fact>
        <Fact term="Restricted Use">{isRestricted ? "Yes" : "No"}</Fact>
        {"epaNumber" in product && (
          <>
            <Fact term="Chemical Type">{capitalize(product.chemicalType ?? "")}</Fact>
            <Fact term="EPA Number">{product.epaNumber ?? "--"}</Fact>
          </>
        )}
        <Fact isText={Boolean(notes)} term="Notes">
          {notes ?? "--"}
        </Fact>
      </dl>
    </section>
  );
};
