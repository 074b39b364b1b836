/*
 * Switches between a single cost and a list of itemized costs, both held by the form and changed
 * through `onChange`. The radio buttons change just the flag, so the values of the hidden variant
 * are left untouched. Items have no id: a line is known by its position, and adding, editing or
 * removing one builds a new array that replaces the whole list.
 */
import { Button } from "@/components/ro-ru/button";
import { Radio, RadioGroup } from "@/components/ro-ru/choice";
import { FormGroup } from "@/components/ro-ru/form";
import { kitStyleSheet } from "@/components/ro-ru/styles/kitStyleSheet";
import { type ChangeCrop, type CostItem, type CropFormValues, emptyCost } from "../cropValues";
import { AmountInput } from "./AmountInput";
import { costStyles } from "./costStyles";
import { ItemizedProductionCosts } from "./ItemizedProductionCosts";
import { RateSelect } from "./RateSelect";

/**
 * The names are those of the form's values, which lets the caller spread a whole plan into the
 * props and lets `onChange` take the same names.
 */
type CostValues = Pick<
  CropFormValues,
  "itemizedProductionCosts" | "productionCost" | "productionCostUnit" | "useItemizedProductionCosts"
>;

interface ProductionCostsProps extends CostValues {
  /**
   * The message for the list belongs to no single item and is repeated on each line.
   */
  errors: Partial<Record<keyof CostValues, { message?: string }>>;
  onChange: ChangeCrop;
}

/** What it costs to grow the crop: one sum, or one for each purpose. Both stay while the other is used. */
export const ProductionCosts = ({
  errors,
  itemizedProductionCosts,
  onChange,
  productionCost,
  productionCostUnit,
  useItemizedProductionCosts: isItemized,
}: ProductionCostsProps) => {
  // The blank line is just shown and is not in the form yet, so validation still sees an empty
  // list. The first edit stores it as a list of one; removing the last remaining item stores an
  // empty list, and the blank line is back.
  const items = itemizedProductionCosts.length ? itemizedProductionCosts : [emptyCost];
  // Pass a new array with new items. `emptyCost` is one object shared by each line that was just
  // added, so changing an item in place would change the others too.
  const setItems = (changed: CostItem[]) => onChange("itemizedProductionCosts", changed);
  const { css } = kitStyleSheet;
  return (
    <div className={css(costStyles.costs)}>
      <RadioGroup
        className={css(costStyles.choice)}
        label="Production costs"
        name="useItemizedProductionCosts"
        onChange={({ value }) => onChange("useItemizedProductionCosts", value === "true")}
      >
        <Radio checked={isItemized} label="Itemize costs" value="true" />
        <Radio checked={!isItemized} label="Enter a single cost" value="false" />
      </RadioGroup>
      {isItemized ? (
        <>
          {items.map((item, position) => (
            <ItemizedProductionCosts
              key={position}
              editItem={(edited) =>
                setItems(items.map((other, index) => (index === position ? edited : other)))
              }
              error={errors.itemizedProductionCosts?.message}
              isFirst={position === 0}
              item={item}
              removeItem={() => setItems(items.filter((_, index) => index !== position))}
            />
          ))}
          <Button color="primary" hollow onClick={() => setItems([...items, emptyCost])}>
            Add itemized cost
          </Button>
        </>
      ) : (
        <FormGroup error={errors.productionCost?.message}>
          <div className={css(costStyles.line)}>
            <AmountInput
              hasError={Boolean(errors.productionCost)}
              onChange={(cost) => onChange("productionCost", cost)}
              value={productionCost}
            />
            <RateSelect
              onChange={(unit) => onChange("productionCostUnit", unit)}
              value={productionCostUnit}
            />
          </div>
        </FormGroup>
      )}
    </div>
  );
};
