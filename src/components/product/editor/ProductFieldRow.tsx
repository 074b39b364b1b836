/*
 * Draws one labelled row of the product form and turns each edit in it into a partial change of
 * the record. The row keeps no state of its own: it reads the value under field.name from data,
 * sends only the changed attributes through onChange, and shows the result when new data comes
 * down. The field's control decides which element is drawn and how its text is stored.
 */
import { Select, TextArea } from "@/components/ro-ru/choice";
import { FormGroup } from "@/components/ro-ru/form";
import { Input } from "@/components/ro-ru/input";
import type { ProductAttributes } from "@/model/product";
import type { ProductField } from "./productFields";
import { SeedCommodityChooser } from "./SeedCommodityChooser";

interface ProductFieldRowProps {
  data: Partial<ProductAttributes>;
  error?: string | true;
  field: ProductField;
  isDisabled: boolean;
  onChange: (changes: Partial<ProductAttributes>) => void;
}

type Changes = Partial<ProductAttributes>;

const FieldSelect = ({ data, field, isDisabled, onChange }: ProductFieldRowProps) => {
  const { choices = [], name, placeholder } = field;
  const entries = placeholder ? [placeholder, ...choices] : choices;
  // Entries are told by their place: two may store the same value.
  const chosen = choices.findIndex(({ value }) => value === data[name]);
  // Counts past the placeholder, if there is one. For restricted_use, a stored false is choice 1
  // of 2 among 3 entries, so 3 - 2 + 1 = 2; a value that fits no choice gives 0, the first entry.
  const position = chosen < 0 ? 0 : entries.length - choices.length + chosen;
  return (
    <Select
      block
      disabled={isDisabled}
      onChange={({ target }) => onChange({ [name]: entries[Number(target.value)]?.value })}
      options={entries.map(({ label }, value) => ({ label, value }))}
      value={position}
    />
  );
};

/** "1,250.50" is 1250.50. A comma that separates no thousands stays, and is told to be wrong. */
const readAmount = (text: string) =>
  /^\s*-?\d{1,3}(,\d{3})+(\.\d*)?\s*$/.test(text) ? text.replaceAll(",", "") : text;

const Control = (props: ProductFieldRowProps) => {
  const { data, field, isDisabled, onChange } = props;
  const { control, name } = field;
  const text = String(data[name] ?? "");
  switch (control) {
    case "select":
      return <FieldSelect {...props} />;
    // One choice changes two attributes in a single call, since a seed's form has no row for
    // unit_type. A seedUnitType of "SOME_UNIT" would be stored as "some-unit".
    case "commodity":
      return (
        <SeedCommodityChooser
          commodityId={data.commodity_id}
          onChange={({ id, seedUnitType }) =>
            onChange({
              commodity_id: id,
              unit_type: seedUnitType.toLowerCase().replaceAll("_", "-"),
            })
          }
        />
      );
    // Takes its text from data only when it is mounted; later changes to data do not reach it. The
    // row's key holds the kind, so another kind mounts it anew with the current text.
    case "textarea":
      return (
        <TextArea
          defaultValue={text}
          onChange={({ target }) => onChange({ [name]: target.value } as Changes)}
          style={{ width: "100%" }}
        />
      );
    // Numbers and percents are stored as text, never parsed here, so a half-typed "1." survives
    // the next drawing.
    default:
      return (
        <Input
          disabled={isDisabled}
          display="block"
          inputMode={control === "text" ? undefined : "decimal"}
          onChange={({ target }) =>
            onChange({ [name]: control === "text" ? target.value : readAmount(target.value) })
          }
          suffix={control === "percent" ? "%" : undefined}
          value={text}
        />
      );
  }
};

/** One entry of the product editor. */
export const ProductFieldRow = (props: ProductFieldRowProps) => (
  <FormGroup error={props.error} horizontal label={props.field.label}>
    <Control {...props} />
  </FormGroup>
);
