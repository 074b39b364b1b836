/*
 * Draws the fields of a load and reports each edit, while the draft itself stays with the caller.
 * Values come in as data, and a change goes out as a small set of attributes, so what is shown
 * next depends on the caller merging it. Some choices reach beyond their own field: another
 * commodity can empty the source, and a destination that is no buyer empties the price. Source
 * stays disabled until there is a commodity, because the crops on offer depend on it.
 */
import type { ComponentProps, ReactNode } from "react";
import type { UnitFragment } from "@/collection/graphql/generated";
import { CheckedOption, checkedOptionStyle } from "@/components/chooser";
import { CommodityChooser } from "@/components/commodity";
import { DatePicker } from "@/components/ra-di";
import { TextArea } from "@/components/ro-ru/choice";
import { Spacing } from "@/components/ro-ru/constants";
import { demandValue, Form, FormGroup } from "@/components/ro-ru/form";
import { Input, NumericInput } from "@/components/ro-ru/input";
import { Chooser } from "@/components/ro-ru/picker";
import { kitStyleSheet } from "@/components/ro-ru/styles/kitStyleSheet";
import { phone } from "@/components/ro-ru/styles/mediaQueries";
import { usePermissions } from "@/hooks";
import { CategorizedChooser } from "./CategorizedChooser";
import { hasAmount, type LoadDraft } from "./LoadDraft";
import type { CategorizedOptions, Category } from "./nodeOptions";

export interface LoadFormProps {
  /**
   * Amount, moisture and price hold the raw text once typed, so a half-typed "15." isn't turned
   * into a number under the user's hands.
   */
  data: LoadDraft;
  /**
   * All three lists must be given, even when empty: the form searches crops and buyers by node to
   * decide what a change clears. The crops must be those of the commodity now in the draft.
   */
  categorizedOptions: Required<CategorizedOptions>;
  /** How it stands with the crops among them. */
  cropReading?: ComponentProps<typeof CategorizedChooser>["reading"];
  /** Messages by attribute. */
  errors: Record<string, string>;
  /**
   * Someone whose id is missing here shows as an empty choice, though the draft keeps the id.
   */
  personList: readonly { id: number; name: string }[];
  /**
   * The abbreviation is what gets stored and what the closed chooser shows; the open list shows
   * the long form. With "bu" and "bushels", the user picks "bushels" and then reads "bu".
   */
  units: readonly Pick<UnitFragment, "abbr" | "display">[];
  /**
   * Asked by the source and the destination chooser alike, so the answer can depend only on the
   * category, not on which of the two is open.
   */
  canAdd: (category: Category) => boolean;
  onAddNewItem: (category: Category) => void;
  /**
   * Gets only the attributes that changed, so they must be merged into the draft and not replace
   * it. A null or undefined among them is meant: it empties that attribute.
   */
  updateData: (changes: LoadDraft) => void;
}

/**
 * The zero minimum lets a column get narrower than its content, so a long name in one chooser
 * can't squeeze its neighbour. On a phone the stacked rows put their fields below each other.
 */
const styles = kitStyleSheet.create({
  row: {
    display: "grid",
    gap: `0 ${Spacing.regular}`,
    gridAutoColumns: "minmax(0, 1fr)",
    gridAutoFlow: "column",
  },
  stacked: { [phone]: { gridAutoFlow: "row" } },
});

/**
 * Each child gets a column of equal width, without a count being given. When the price is left
 * out, the ticket number therefore fills the whole row.
 */
const Row = ({ children, isStacked }: { children: ReactNode; isStacked?: boolean }) => (
  <div className={kitStyleSheet.css(styles.row, isStacked && styles.stacked)}>{children}</div>
);

/** Land left fallow bears nothing to haul. */
const withoutGrain = [-2];

/**
 * Kept outside the component so that the unit and the person chooser get the same object at each
 * render.
 */
const optionStyles = { option: checkedOptionStyle };

/** What was moved, from where to where, and what the scale ticket says. */
export const LoadForm = ({
  data,
  categorizedOptions,
  cropReading,
  errors,
  personList,
  units,
  canAdd,
  onAddNewItem,
  updateData,
}: LoadFormProps) => {
  // Storage is offered on both sides, since grain can leave a bin as well as enter one. Crops can
  // only be a source, and buyers only a destination.
  const { storage, crops, buyers } = categorizedOptions;
  // A load without a node gives false, because null and undefined equal no option's number.
  const isAmong = (options: readonly { value: number }[], node?: number | null) =>
    options.some(({ value }) => value === node);
  // Decides whether a price can be entered at all: a load into a bin has none.
  const hasBuyer = isAmong(buyers, data.destination_id);
  // Hiding the field leaves a stored price in the draft, so someone who may not see it can change
  // the notes without losing it. Only a new destination that is no buyer clears it.
  const maySeePrice = usePermissions().canRead("contracts");

  // Say the commodity is 1 and the source is node 40, a crop. Choosing commodity 2 sends both the
  // new id and an empty source, since node 40 grows something else. Had node 40 been a bin, it
  // would stay, and choosing commodity 1 again changes nothing. The crops compared are still those
  // of the old commodity, as the lists follow only after the draft has changed.
  return (
    <Form>
      <FormGroup
        error={errors.commodity_id}
        label="Commodity"
        obstacle={demandValue("Commodity", data.commodity_id)}
      >
        <CommodityChooser
          commodityId={data.commodity_id}
          onChange={({ id }) =>
            updateData({
              commodity_id: id,
              // The crops to choose from are those of the commodity.
              ...(id !== data.commodity_id &&
                isAmong(crops, data.source_id) && { source_id: null }),
            })
          }
          without={withoutGrain}
        />
      </FormGroup>
      <Row>
        <FormGroup
          error={errors.amount}
          label="Amount"
          obstacle={demandValue("Amount", hasAmount(data))}
        >
          <NumericInput
            display="block"
            min={0}
            name="amount"
            onChange={({ target }) => updateData({ amount: target.value })}
            value={data.amount}
          />
        </FormGroup>
        <FormGroup label="Unit" obstacle={demandValue("Unit", data.amount_unit)}>
          <Chooser<LoadFormProps["units"][number]>
            components={{ Option: CheckedOption }}
            formatOptionLabel={({ abbr, display }, { context }) =>
              context === "value" ? abbr : display
            }
            getOptionLabel={({ display }) => display}
            getOptionValue={({ abbr }) => abbr}
            isSearchable={false}
            onChange={(unit) => updateData({ amount_unit: unit?.abbr })}
            options={units}
            placeholder=""
            styles={optionStyles}
            value={units.find(({ abbr }) => abbr === data.amount_unit) ?? null}
          />
        </FormGroup>
      </Row>
      <Row isStacked>
        <FormGroup label="Source">
          <CategorizedChooser
            canAdd={canAdd}
            categorizedOptions={{ storage, crops }}
            isDisabled={!data.commodity_id}
            onAddNewItem={onAddNewItem}
            onChange={({ value }) => updateData({ source_id: value })}
            placeholder="Choose source"
            reading={cropReading}
            value={data.source_id}
          />
        </FormGroup>
        <FormGroup label="Destination">
          <CategorizedChooser
            canAdd={canAdd}
            categorizedOptions={{ storage, buyers }}
            onAddNewItem={onAddNewItem}
            onChange={({ value }) =>
              updateData({
                destination_id: value,
                ...(!isAmong(buyers, value) && { price: null }),
              })
            }
            placeholder="Choose destination"
            value={data.destination_id}
          />
        </FormGroup>
      </Row>
      <FormGroup label="Person">
        <Chooser<LoadFormProps["personList"][number]>
          components={{ Option: CheckedOption }}
          getOptionLabel={({ name }) => name}
          getOptionValue={({ id }) => String(id)}
          isSearchable={false}
          onChange={(person) => updateData({ person_id: person?.id })}
          options={personList}
          placeholder=""
          styles={optionStyles}
          value={personList.find(({ id }) => id === data.person_id) ?? null}
        />
      </FormGroup>
      <Row isStacked>
        {hasBuyer && maySeePrice && (
          <FormGroup error={errors.price} label="Price (optional)">
            <NumericInput
              display="block"
              min={0}
              name="price"
              onChange={({ target }) => updateData({ price: target.value })}
              prefix="$"
              suffix={data.amount_unit && `/ ${data.amount_unit}`}
              value={data.price}
            />
          </FormGroup>
        )}
        <FormGroup label="Ticket # (optional)">
          <Input
            display="block"
            name="ticket_number"
            onChange={({ target }) => updateData({ ticket_number: target.value })}
            value={data.ticket_number}
          />
        </FormGroup>
      </Row>
      <Row isStacked>
        <FormGroup error={errors.moisture} label="Moisture content (optional)">
          <NumericInput
            display="block"
            min={0}
            name="moisture"
            onChange={({ target }) => updateData({ moisture: target.value })}
            suffix="%"
            value={data.moisture}
          />
        </FormGroup>
        <FormGroup error={errors.date} label="Date" obstacle={demandValue("Date", data.date)}>
          <DatePicker
            display="block"
            name="date"
            onChange={(date) => updateData({ date })}
            value={data.date}
          />
        </FormGroup>
      </Row>
      <FormGroup label="Notes (optional)">
        <TextArea
          name="notes"
          defaultValue={data.notes ?? ""}
          onChange={({ target }) => updateData({ notes: target.value })}
        />
      </FormGroup>
    </Form>
  );
};
