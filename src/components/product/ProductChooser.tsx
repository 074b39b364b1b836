/*
 * Edits one product row: the product, its amount, unit and rate, with a cost for purchases and an
 * area for activities. The row lives with the parent, and each edit goes up through onChange as a
 * full copy of it; the component itself keeps only which fields were touched. The inputType picks
 * an entry of modes, which settles the schema, the rate field, its options and the default unit.
 * The schema checks the row at each draw, but a field shows its error only once it has been
 * touched.
 */
import { useState } from "react";
import type { AnyObjectSchema } from "yup";
import type { DetailedProductFragment } from "@/collection/graphql/generated";
import { useProductById } from "@/collection/graphql/products";
import { unitsByType, useUnitsOfMeasure } from "@/collection/graphql/units";
import { Button } from "@/components/ro-ru/button";
import { BorderRadius, Borders, Spacing } from "@/components/ro-ru/constants";
import { FormGroup } from "@/components/ro-ru/form";
import { NumericInput } from "@/components/ro-ru/input";
import { kitStyleSheet } from "@/components/ro-ru/styles/kitStyleSheet";
import { LandAreaUnit } from "@/components/units";
import { useViewType } from "@/hooks/useViewType";
import { validateSchema } from "@/lib/validation";
import { getUnitType } from "./input/getUnitType";
import { controlSize } from "./input/PlainSelect";
import { ProductInputChooser } from "./input/ProductInputChooser";
import { ProductUnitChooser } from "./input/ProductUnitChooser";
import { RateChooser, type RateOption } from "./input/RateChooser";
import { ActivityInputSchema, IngredientSchema, PurchaseInputSchema } from "./schemas";

/**
 * Stays a string while it is being typed, so that an unfinished number such as a lone point
 * survives the next draw.
 */
type Amount = number | string | null;

/** A product with its amounts as they are typed. What else stands in the row is left alone. */
export interface ProductRow {
  product?: number | null;
  amount?: Amount;
  amountUnit?: string | null;
  /** The rate's name depends on what the row belongs to. */
  amountRate?: string | null;
  rateUnit?: string | null;
  costRate?: string | null;
  cost?: Amount;
  /**
   * Set and cleared together with areaUnit, so an edit here never leaves a unit without an area.
   */
  area?: Amount;
  areaUnit?: string | null;
}

interface Mode {
  schema: AnyObjectSchema;
  /**
   * Names the row field that holds the rate. The same name serves to read the value, write it,
   * mark it as touched and find its error.
   */
  rate: "amountRate" | "costRate" | "rateUnit";
  rates: RateOption[];
  /**
   * The field of a commodity from which a newly chosen product gets its unit.
   */
  defaultUnit: "defaultSeedApplyUnit" | "defaultSeedPurchaseUnit";
}

const total = { label: "total", value: "TOTAL" };
const perAcre = { label: "/ ac", value: "PER_ACRE" };
const perUnit = { label: "/ unit", value: "PER_UNIT" };

/**
 * Checking with satisfies keeps the three keys as literal types, and inputType is derived from
 * them.
 */
const modes = {
  ACTIVITY: {
    schema: ActivityInputSchema,
    rate: "amountRate",
    rates: [perAcre, total],
    defaultUnit: "defaultSeedApplyUnit",
  },
  INGREDIENT: {
    schema: IngredientSchema,
    rate: "rateUnit",
    rates: [perAcre, total],
    defaultUnit: "defaultSeedApplyUnit",
  },
  PURCHASE: {
    schema: PurchaseInputSchema,
    rate: "costRate",
    rates: [perUnit, total],
    defaultUnit: "defaultSeedPurchaseUnit",
  },
} satisfies Record<string, Mode>;

/**
 * Being generic, it hands back the caller's own row type, so fields it doesn't know, such as the
 * id of a PurchaseRow, come through an edit.
 */
interface ProductChooserProps<Row extends ProductRow> {
  input: Row;
  inputType: keyof typeof modes;
  onChange: (row: Row) => void;
  onRemove?: () => void;
  /** Whether a row without a product takes the focus. */
  autoFocus?: boolean;
  /** Work on several fields covers each of them whole. */
  disableArea?: boolean;
}

/**
 * The frame is positioned so that the Remove button can sit in its top right corner. The product
 * spans the full width, and the other fields share two columns, or one on a phone.
 */
const styles = kitStyleSheet.create({
  frame: {
    border: Borders.dark,
    borderRadius: BorderRadius.medium,
    columnGap: Spacing.regular,
    display: "grid",
    gridTemplateColumns: "repeat(2, minmax(0, 1fr))",
    padding: `${Spacing.regular} ${Spacing.regular} 0`,
    position: "relative",
  },
  phone: { gridTemplateColumns: "minmax(0, 1fr)" },
  input: { gridColumn: "1 / -1" },
  remove: {
    position: "absolute",
    right: Spacing.regular,
    textTransform: "uppercase",
    top: Spacing.regular,
  },
});

const { css } = kitStyleSheet;

/** An emptied field holds no amount. */
const readAmount = (text: string) => (text === "" ? undefined : text);

/** One product of an activity, a mix or a purchase. */
export const ProductChooser = <Row extends ProductRow>({
  autoFocus,
  disableArea = false,
  input,
  inputType,
  onChange,
  onRemove,
}: ProductChooserProps<Row>) => {
  const { defaultUnit, rate, rates, schema }: Mode = modes[inputType];
  const { product } = useProductById(input.product);
  // Serves both the query for the server's units and the local list that stands in while the
  // server's list is empty.
  const unitType = getUnitType(product);
  // The server begins with the units that inputs are bought and applied in.
  const serverUnits = useUnitsOfMeasure(unitType);
  const isPhone = useViewType() === "mobile";
  const [touched, setTouched] = useState<ReadonlySet<string>>(new Set());
  // Covers the whole row, untouched fields included: each obstacle gets its error at once, while
  // the visible error waits for errorOf.
  const { errors } = validateSchema(schema, input);

  // Builds on the row of the current draw. Two calls in one handler would both start from that row
  // and the second would undo the first, so fields that change together must go into one call.
  const change = (changes: ProductRow) => onChange({ ...input, ...changes });
  // Returns a handler for the given field. The set is copied because React skips the redraw when
  // it gets the same object again.
  const touch = (field: string) => () => setTouched((fields) => new Set(fields).add(field));
  const errorOf = (field: string) => (touched.has(field) ? errors[field] : undefined);

  const chooseProduct = (chosen: DetailedProductFragment | null) => {
    const commodity = chosen && "commodity" in chosen ? chosen.commodity : null;
    // The unit always changes with the product, since the former one may not suit it. Without a
    // commodity or a default it becomes empty, and clearing the product stores null.
    change({ amountUnit: commodity?.[defaultUnit] ?? "", product: chosen?.id ?? null });
  };
  // Text that fails the area rule is not kept: it clears area and unit, just as an emptied field
  // does. Typing 5 into an empty field stores "5" with ACRE, provided that the schema accepts it,
  // and a unit already in the row stays.
  const changeArea = (text: string) => {
    // A lone point begins a number.
    const isArea =
      text === "." ||
      (text !== "" && validateSchema(ActivityInputSchema.pick(["area"]), { area: text }).isValid);
    change(
      isArea ? { area: text, areaUnit: input.areaUnit ?? "ACRE" } : { area: null, areaUnit: null },
    );
  };

  return (
    <div className={css(styles.frame, isPhone && styles.phone)}>
      <FormGroup
        className={css(styles.input)}
        error={errorOf("product")}
        label="Input"
        obstacle={errors.product}
      >
        <ProductInputChooser
          autoFocus={autoFocus}
          onBlur={touch("product")}
          onChange={chooseProduct}
          value={input.product}
        />
      </FormGroup>
      <FormGroup error={errorOf("amount")} label="Amount" obstacle={errors.amount}>
        <NumericInput
          onBlur={touch("amount")}
          onChange={({ target }) => change({ amount: readAmount(target.value) })}
          step={1}
          style={controlSize}
          value={input.amount ?? ""}
        />
      </FormGroup>
      <FormGroup error={errorOf("amountUnit")} label="Unit" obstacle={errors.amountUnit}>
        <ProductUnitChooser
          onChange={(amountUnit) => change({ amountUnit })}
          onMenuClose={touch("amountUnit")}
          options={serverUnits.length ? serverUnits : unitsByType(unitType)}
          productId={input.product}
          value={input.amountUnit}
        />
      </FormGroup>
      {inputType === "PURCHASE" && (
        <FormGroup error={errorOf("cost")} label="Cost" obstacle={errors.cost}>
          <NumericInput
            min={0}
            onBlur={touch("cost")}
            onChange={({ target }) => change({ cost: readAmount(target.value) })}
            prefix="$"
            step={1}
            style={controlSize}
            value={input.cost ?? ""}
          />
        </FormGroup>
      )}
      <FormGroup error={errorOf(rate)} label="Rate" obstacle={errors[rate]}>
        <RateChooser
          onChange={(value) => change({ [rate]: value })}
          onMenuClose={touch(rate)}
          options={rates}
          value={input[rate]}
        />
      </FormGroup>
      {inputType === "ACTIVITY" && (
        <FormGroup
          label="Application area"
          optional
          tip={
            disableArea ? "Only available when logging an activity on a single field." : undefined
          }
        >
          <NumericInput
            disabled={disableArea}
            maxPrecision={2}
            min={0}
            onChange={({ target }) => changeArea(target.value)}
            style={controlSize}
            suffix={<LandAreaUnit value={input.areaUnit === "HECTARE" ? "HECTARE" : "ACRE"} />}
            value={disableArea ? "" : (input.area ?? "")}
          />
        </FormGroup>
      )}
      {/* The keys reach it last: after the product comes the amount. */}
      {onRemove && (
        <Button className={css(styles.remove)} color="danger" link onClick={onRemove} size="sm">
          Remove
        </Button>
      )}
    </div>
  );
};
