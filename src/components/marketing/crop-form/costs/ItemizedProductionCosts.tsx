/*
 * Shows one line of the itemized costs and keeps no state of its own. Each edit sends the parent a
 * copy of the item with one part replaced, and the parent puts it into its list.
 */
import { useProductionCostEnums } from "@/collection/graphql/marketing";
import { Button } from "@/components/ro-ru/button";
import { Select } from "@/components/ro-ru/choice";
import { FormGroup, MicroLabel } from "@/components/ro-ru/form";
import { kitStyleSheet } from "@/components/ro-ru/styles/kitStyleSheet";
import { NO_CATEGORY } from "../cropFormSchema";
import type { CostItem } from "../cropValues";
import { AmountInput } from "./AmountInput";
import { costStyles } from "./costStyles";
import { RateSelect } from "./RateSelect";

interface ItemizedProductionCostsProps {
  editItem: (item: CostItem) => void;
  /**
   * Concerns the list as a whole, so it can appear on a line that is itself complete.
   */
  error?: string;
  /**
   * The first line can't be removed while it has no category, since an empty list would be shown
   * as one blank line anyway.
   */
  isFirst: boolean;
  item: CostItem;
  removeItem: () => void;
}

/** One cost of a crop: what it is for, how much, and for an acre or in all. */
export const ItemizedProductionCosts = ({
  editItem,
  error,
  isFirst,
  item,
  removeItem,
}: ItemizedProductionCostsProps) => {
  // Until the choices are known the list is empty, and the select offers just the placeholder.
  const { productionCostCategory: categories = [] } = useProductionCostEnums();
  // The placeholder has a value of its own, which the schema refuses as a category, so a line left
  // on it keeps an itemized plan from passing.
  const options = [
    { label: "Select a category", value: NO_CATEGORY },
    ...categories.map(({ data, display }) => ({ label: display, value: data })),
  ];
  const { css } = kitStyleSheet;
  return (
    <FormGroup className={css(costStyles.item)} error={error}>
      <div className={css(costStyles.line)}>
        <MicroLabel className={css(costStyles.choiceFrame)} label="Category">
          <Select
            minimal
            onChange={({ target }) => editItem({ ...item, category: target.value })}
            options={options}
            value={item.category}
          />
        </MicroLabel>
        <AmountInput
          hasError={false}
          onChange={(cost) => editItem({ ...item, cost })}
          value={item.cost}
        />
        <RateSelect onChange={(unit) => editItem({ ...item, unit })} value={item.unit} />
      </div>
      <Button
        aria-label="Remove cost"
        className={css(costStyles.remove)}
        color="danger"
        disabled={isFirst && item.category === NO_CATEGORY}
        icon="remove"
        link
        onClick={removeItem}
      />
    </FormGroup>
  );
};
