/*
 * Edits the list of terms that make up a lease's rent. `LeaseTermsFieldset` draws a box for each
 * term, in which the chosen type decides through `TermRows` which other controls appear. The types
 * already in use are gathered from the live form values; they limit what the type lists offer and
 * determine the type of an added term. The last remaining term has no remove button, so a lease
 * can't be emptied here.
 */
import { useFieldArray, useFormContext, useWatch } from "react-hook-form";
import { useCommodities } from "@/collection/graphql/commodities";
import type { AgreementLeaseTermType } from "@/collection/graphql/generated";
import { CommodityChooser } from "@/components/commodity";
import { Button } from "@/components/ro-ru/button";
import { ControlledFormGroup } from "@/components/ro-ru/form";
import { NumericInput } from "@/components/ro-ru/input";
import { kitStyleSheet } from "@/components/ro-ru/styles/kitStyleSheet";
import { phone } from "@/components/ro-ru/styles/mediaQueries";
import { CommodityYieldUnit } from "@/components/units";
import { leaseTermTypes } from "../../leaseTermTypes";
import { createLeaseTerm, isFree } from "../leaseTermSchema";
import { Amount } from "./Amount";
import { Choice } from "./Choice";
import { Pair } from "./Pair";
import { Box, Section } from "./Section";

/**
 * `findRentGap` multiplies a "PER_ACRE" amount by the acres and takes another as it stands: 200
 * per acre on 150 acres counts as 30,000, a total of 200 as 200.
 */
const rates = [
  { label: "per acre", value: "PER_ACRE" },
  { label: "total", value: "TOTAL" },
];

const categories = [
  { label: "All expenses", value: "ALL" },
  { label: "Inputs only", value: "INPUTS" },
  { label: "Fertilizer only", value: "FERTILIZER" },
];

/** Half of a phone is too narrow for the longest kind. */
const { wide } = kitStyleSheet.create({ wide: { [phone]: { gridColumn: "span 2" } } });

/**
 * The rows put their own value's name behind this one, so "terms.0" leads to "terms.0.amount". It
 * has to follow the term's current position in the list.
 */
interface TermProps {
  /** Where the form keeps the term, as "terms.0". */
  name: string;
}

/**
 * The control sets just the lower bound. Further limits, such as 100 for the yield share, come
 * from the schema.
 */
const Percentage = ({ label, name }: TermProps & { label: string }) => (
  <ControlledFormGroup
    label={label}
    name={name}
    optional={false}
    render={({ field }) => <NumericInput {...field} display="block" min={0} suffix="%" />}
  />
);

/**
 * Needs the other terms as well as its own, since a lease may hold several adjustments and a crop
 * should be picked for one of them.
 */
const YieldAdjustment = ({ name }: TermProps) => {
  const { control } = useFormContext();
  const { getCommodityById } = useCommodities();
  const terms: { commodity: number | null }[] = useWatch({ control, name: "terms" });
  // The term's own crop decides the unit shown behind the yield. Before a choice it is null, and
  // the unit is then drawn without looking up a commodity.
  const commodityId: number | null = useWatch({ control, name: `${name}.commodity` });
  // Terms without a crop add null, which matches no commodity's id: crops 3, none and 7 give [3,
  // null, 7], and the chooser disables 3 and 7. This term's own crop is in the list too.
  const taken = terms.map(({ commodity }) => commodity);
  const unit = (
    <CommodityYieldUnit commodity={commodityId ? getCommodityById(commodityId) : null} per="acre" />
  );
  return (
    <>
      <ControlledFormGroup
        label="Yield ≥"
        name={`${name}.yieldTrigger`}
        optional={false}
        render={({ field }) => (
          <NumericInput {...field} display="block" min={0} suffix={unit} type="integer" />
        )}
      />
      <Amount label="Adjustment amount" name={`${name}.amount`} />
      <ControlledFormGroup
        label="Commodity"
        name={`${name}.commodity`}
        optional={false}
        render={({ field }) => (
          <CommodityChooser
            commodityId={field.value}
            onChange={({ id }) => field.onChange(id)}
            placeholder="Select a commodity"
            sanitizer={(commodity) => ({ ...commodity, isDisabled: taken.includes(commodity.id) })}
          />
        )}
      />
    </>
  );
};

/** What the chosen kind of term asks for. */
const TermRows = ({ name }: TermProps) => {
  // Watched, so that a new choice in the type list swaps the rows at once. A type added to the
  // generated union needs a case here, a schema in `termSchemas` and a place in `termTypes`.
  const type: AgreementLeaseTermType = useWatch({ name: `${name}.termType` });
  switch (type) {
    case "BASE_RENT":
      return (
        <Pair label="Base rent amount">
          <Amount name={`${name}.amount`} />
          <Choice aria-label="Rate" name={`${name}.baseRentRate`} options={rates} />
        </Pair>
      );
    case "CROP_SHARE":
      return <Percentage label="Grower yield share" name={`${name}.tenantRevenueAllocation`} />;
    case "EXPENSE_SHARE":
      return (
        <>
          <Choice label="Category" name={`${name}.expenseCategory`} options={categories} />
          <Percentage label="Grower expense share" name={`${name}.tenantCostAllocation`} />
        </>
      );
    // The one type that may occur more than once, hence the extra check of crops in its rows.
    case "YIELD_ADJUSTMENT":
      return <YieldAdjustment name={name} />;
  }
};

/** What the rent is made of. */
export const LeaseTermsFieldset = () => {
  const { control } = useFormContext();
  // The terms have ids of their own.
  const { append, fields, remove } = useFieldArray({ control, keyName: "key", name: "terms" });
  // Read from the form rather than from `fields`, which gives the keys and positions but doesn't
  // follow what is chosen inside a term.
  const terms: { termType: AgreementLeaseTermType }[] = useWatch({ control, name: "terms" });
  // Has the same order as `fields`, so `used[position]` is the term's own type, which must stay
  // among its options. With base rent and crop share in use, the first term offers base rent,
  // expense share and yield adjustment, and the button adds an expense share. Once all three
  // single types are taken, it adds a yield adjustment.
  const used = terms.map(({ termType }) => termType);
  return (
    <Section title="Lease terms">
      {fields.map(({ key }, position) => (
        <Box
          key={key}
          onRemove={fields.length > 1 ? () => remove(position) : undefined}
          title={`Term ${position + 1} of ${fields.length}`}
        >
          <Choice
            className={kitStyleSheet.css(wide)}
            label="Type"
            name={`terms.${position}.termType`}
            options={leaseTermTypes.filter(
              ({ value }) => isFree(value, used) || value === used[position],
            )}
          />
          <TermRows name={`terms.${position}`} />
        </Box>
      ))}
      <div>
        <Button onClick={() => append(createLeaseTerm(used))}>Add lease term</Button>
      </div>
    </Section>
  );
};
