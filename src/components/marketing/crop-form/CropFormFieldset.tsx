/*
 * Lays out the inputs of a marketing plan over form values that the caller owns. The values are
 * read on each render, and edits go back either through the handlers of a form group or through
 * `change`, which also marks and validates them. The chosen field ids are matched with loaded
 * records, which feed the summary line and decide whether creating missing crops is offered. In a
 * new plan the choice of fields also fills in the acres. Commodity and exchange switch decide
 * whether a basis or a budget price is asked for.
 */
import { type KeyboardEvent, useState } from "react";
import { CommodityChooser } from "@/components/commodity";
import { Checkbox } from "@/components/ro-ru/choice";
import { ControlledFormGroup, FormGroup } from "@/components/ro-ru/form";
import { Input, NumericInput } from "@/components/ro-ru/input";
import type { SchemaForm } from "@/components/ro-ru/record-form";
import { kitStyleSheet } from "@/components/ro-ru/styles/kitStyleSheet";
import { CommodityYieldUnit } from "@/components/units";
import { usePermissions } from "@/hooks";
import { BasisInput } from "../basis/BasisInput";
import { formStyles } from "../styles/formStyles";
import { calculateAcreage } from "./calculateAcreage";
import { ProductionCosts } from "./costs/ProductionCosts";
import { isFieldsRequired, isPricedByExchange } from "./cropFormSchema";
import type { ChangeCrop, CropFormValues } from "./cropValues";
import { FieldInfo } from "./FieldInfo";
import { MarketedCropFieldInput } from "./MarketedCropFieldInput";
import type { KnownCrop } from "./OpenedCrop";
import { useFieldRecords } from "./useFieldRecords";

interface CropFormFieldsetProps {
  form: SchemaForm<CropFormValues>;
  /** The edited plan; none for a new one. */
  id?: number;
  /** The farm's plans of the year. Null while they are loading. */
  marketedCrops: readonly KnownCrop[] | null;
}

/**
 * The wrapper exists to hear keys. With `contents` it makes no box of its own, so the form groups
 * are laid out as direct children of whatever surrounds it.
 */
const { rows } = kitStyleSheet.create({ rows: { display: "contents" } });

/** The form is long: a key that was meant for one box must not save all of it. */
const keepEnter = (event: KeyboardEvent) => {
  // Enter in an input would submit the surrounding form by default. Buttons are no
  // HTMLInputElement, so Enter still presses them.
  if (event.key === "Enter" && event.target instanceof HTMLInputElement) event.preventDefault();
};

/** The rows of a marketing plan. */
export const CropFormFieldset = ({ form, id, marketedCrops }: CropFormFieldsetProps) => {
  // Watching without a name subscribes to the whole form, so the labels, the summary and the
  // conditional rows below follow each change.
  const crop = form.watch();
  const { commodity, disableExchangePricing, year } = crop;
  const isNew = id === undefined;
  // Nothing sets this back to false: once the acres were typed, even if the box is emptied again,
  // choosing fields leaves them alone.
  const [isAcreageTyped, setAcreageTyped] = useState(false);
  const { canWrite } = usePermissions();

  // Empty until the field records have loaded, even if the plan has field ids. The order is that
  // of the loaded records, not that of the choice.
  const records =
    useFieldRecords(year).fields?.filter((field) => crop.fields.includes(field.id)) ?? [];
  // One field without the commodity is enough: with corn on the first of two fields and none on
  // the second, this is true. Without a commodity or any records it is false, and the checkbox is
  // not shown.
  const isMissingCrops =
    commodity !== null &&
    records.some(({ crops }) => !crops.some((other) => other.commodity.id === commodity.id));
  // The same rule that the schema tests, so label and validation agree. While the plans are
  // loading this is false, and the label leaves out "(optional)" because the answer isn't known
  // yet.
  const isSecondPlan = marketedCrops !== null && isFieldsRequired(commodity, { id, marketedCrops });

  // For controls that don't use a form group's own change handler. Setting a value this way
  // neither marks nor validates it by default, hence the three options.
  const change: ChangeCrop = (name, value) =>
    // The library can't follow that the value belongs to the name.
    form.setValue<keyof CropFormValues>(name, value, {
      shouldDirty: true,
      shouldTouch: true,
      shouldValidate: true,
    });

  // Receives whole records because their acreage is needed here, but the form keeps just the ids.
  const chooseFields = (fields: typeof records) => {
    change(
      "fields",
      fields.map((field) => field.id),
    );
    // No commodity is passed, so whole fields are counted: 40 and 25.5 acres give 65.5, whatever
    // grows there. An edited plan keeps its stored acres when its fields change.
    if (isNew && !isAcreageTyped) change("acresPlanted", calculateAcreage(fields));
  };

  const perUnit = <CommodityYieldUnit commodity={commodity} per="unit" />;
  return (
    // biome-ignore lint/a11y/noStaticElementInteractions: it only hears the keys of the boxes inside
    <div className={kitStyleSheet.css(rows)} onKeyDown={keepEnter}>
      <ControlledFormGroup
        name="name"
        optional={false}
        stretch={!isNew}
        render={({ field }) => <Input {...field} controlled size="large" />}
      />
      {isNew && (
        <ControlledFormGroup
          name="commodity"
          render={() => (
            <CommodityChooser
              commodityId={commodity?.id}
              onChange={(chosen) => change("commodity", chosen)}
            />
          )}
        />
      )}
      <ControlledFormGroup
        label={isSecondPlan || !marketedCrops ? "Fields" : "Fields (optional)"}
        name="fields"
        optional={false}
        stretch
        render={({ field }) => (
          <>
            <FieldInfo
              className={kitStyleSheet.css(formStyles.fieldInfo)}
              commodity={commodity}
              cropYear={year}
              fields={records}
            />
            {isSecondPlan && !crop.fields.length && (
              <span className={kitStyleSheet.css(formStyles.fieldInfo)}>
                {`There is another plan for ${commodity?.name}. Choose the fields of this one.`}
              </span>
            )}
            <MarketedCropFieldInput
              commodity={commodity}
              onBlur={field.onBlur}
              onChange={chooseFields}
              value={crop.fields.map((chosen) => ({ id: chosen }))}
              year={year}
            />
          </>
        )}
      />
      {isMissingCrops && canWrite("fields") && (
        <FormGroup stretch>
          <Checkbox
            checked={crop.createFieldCrops}
            label="Create crops on fields"
            onChange={({ target }) => change("createFieldCrops", target.checked)}
          />
        </FormGroup>
      )}
      <ControlledFormGroup
        name="acresPlanted"
        optional={false}
        render={({ field }) => (
          <NumericInput
            {...field}
            min={0}
            onChange={(event) => {
              // Acres filled in by `chooseFields` go straight to the form and don't pass here, so
              // filling them in doesn't count as typing.
              setAcreageTyped(true);
              field.onChange(event);
            }}
            placeholder="0"
            size="large"
            suffix="ac"
          />
        )}
      />
      <ControlledFormGroup
        name="averageYield"
        optional={false}
        render={({ field }) => (
          <NumericInput
            {...field}
            min={0}
            placeholder="0"
            size="large"
            suffix={<CommodityYieldUnit commodity={commodity} per="acre" />}
          />
        )}
      />
      {commodity?.marketSymbol && (
        <FormGroup stretch>
          <Checkbox
            checked={disableExchangePricing}
            label="Use budget price instead of dynamic futures price"
            onChange={({ target }) => change("disableExchangePricing", target.checked)}
          />
        </FormGroup>
      )}
      {commodity &&
        (isPricedByExchange(crop) ? (
          <ControlledFormGroup
            name="harvestBasis"
            optional={false}
            stretch
            render={({ field: { ref, ...field } }) => <BasisInput {...field} suffix={perUnit} />}
          />
        ) : (
          <ControlledFormGroup
            name="harvestPrice"
            optional={false}
            stretch
            tip="The estimated value of unsold crop"
            render={({ field }) => (
              <NumericInput
                {...field}
                min={0}
                placeholder="0"
                size="large"
                suffix={perUnit}
                type="currency"
                value={field.value === 0 ? "" : field.value}
              />
            )}
          />
        ))}
      <FormGroup stretch>
        <ProductionCosts {...crop} errors={form.formState.errors} onChange={change} />
      </FormGroup>
    </div>
  );
};
