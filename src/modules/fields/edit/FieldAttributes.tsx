/*
 * Lays out the inputs for a field's details without keeping any state. Values come in through
 * form, and each input reports just the key it changed through onChange, so the owner has to merge
 * that into the rest. Error marks are looked up by path: plain keys such as "acreage", and for the
 * production history a path built from row and key, so the third row starts with
 * "productionHistory[2]". Submitting is handed to the owner too, which decides whether the values
 * may be saved.
 */
import { Form, FormGroup } from "@/components/ro-ru/form";
import { Input, NumericInput, RateSelector } from "@/components/ro-ru/input";
import { Link } from "@/components/ro-ru/link";
import { usePermissions } from "@/hooks";
import { EitherOr } from "./EitherOr";
import { FieldGroupChooser } from "./FieldGroupChooser";
import type { FieldFormValues } from "./fieldFormValues";
import { ProductionHistory } from "./ProductionHistory";

interface FieldAttributesProps {
  /**
   * Becomes the id of the form element. The save button stands outside the form, in the footer,
   * and submits it through this id, so both must be given the same one.
   */
  id: string;
  /**
   * Holds what is being typed, which may be invalid for the moment.
   */
  form: FieldFormValues;
  /** Whether the value at a path of the form is marked as wrong. */
  isWrong: (path: string) => boolean | undefined;
  /**
   * Gets only the changed keys. Replacing the whole form with them would lose the other entries.
   */
  onChange: (changes: Partial<FieldFormValues>) => void;
  onSubmit: () => void;
}

/** The rows of the form in which a field is edited. */
export const FieldAttributes = ({
  id,
  form,
  isWrong,
  onChange,
  onSubmit,
}: FieldAttributesProps) => {
  // Without the financial permission, the land value and the production history are not rendered
  // at all. FieldEditForm asks for the same permission when saving and then leaves the land value
  // and its rate out of the input, so the two checks must stay in step.
  const { canRead } = usePermissions();
  return (
    <Form id={id} layout="flow-horizontal" onSubmit={onSubmit}>
      <FormGroup label="Name">
        <Input
          hasError={isWrong("name")}
          onChange={({ target }) => onChange({ name: target.value })}
          value={form.name}
        />
      </FormGroup>
      <FormGroup label="Group (optional)">
        <FieldGroupChooser value={form.group} onChange={(group) => onChange({ group })} />
      </FormGroup>
      <FormGroup label="Acreage">
        <NumericInput
          hasError={isWrong("acreage")}
          min={0}
          onChange={({ target }) => onChange({ acreage: target.value })}
          suffix="ac"
          value={form.acreage}
        />
      </FormGroup>
      <EitherOr
        label="Is this field irrigated?"
        no="Not irrigated"
        onChange={(isIrrigated) => onChange({ isIrrigated })}
        value={form.isIrrigated}
        yes="Irrigated"
      />
      <EitherOr
        label="Does this field have drainage tile?"
        no="No drainage tile"
        onChange={(isTiled) => onChange({ isTiled })}
        value={form.isTiled}
        yes="Drainage tile"
      />
      <FormGroup label="FSA tract (optional)">
        <Input
          onChange={({ target }) => onChange({ fsaTract: target.value })}
          value={form.fsaTract}
        />
      </FormGroup>
      <FormGroup label="FSA farm (optional)">
        <Input
          onChange={({ target }) => onChange({ fsaZuvu: target.value })}
          value={form.fsaZuvu}
        />
      </FormGroup>
      <div>
        <EitherOr
          label="Ownership"
          no="Owned"
          onChange={(isRented) => onChange({ isRented })}
          value={form.isRented}
          yes="Rented"
        />
        <Link href="#land_costs" rel="noopener" target="_blank">
          Add more details with land costs
        </Link>
      </div>
      {canRead("is_financial") && (
        <>
          <FormGroup label="Estimated land value (optional)" stretch>
            <NumericInput
              hasError={isWrong("landValue")}
              min={0}
              onChange={({ target }) => onChange({ landValue: target.value })}
              suffix={
                <RateSelector
                  onClick={(landValueRate) => onChange({ landValueRate })}
                  selected={form.landValueRate}
                />
              }
              type="currency"
              value={form.landValue}
            />
          </FormGroup>
          <ProductionHistory
            isWrong={(position, key) => Boolean(isWrong(`productionHistory[${position}].${key}`))}
            onChange={(productionHistory) => onChange({ productionHistory })}
            rows={form.productionHistory}
          />
        </>
      )}
    </Form>
  );
};
