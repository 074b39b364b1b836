/*
 * Draws the fields of a bin and keeps no state of its own. The values come in through bin, and
 * each edit goes out through onChange as an object with just the attribute that changed, which the
 * owner has to merge and hand back. Submitting calls onSubmit without any values, since the owner
 * already holds them.
 */
import { BinsCollection } from "@/collection/bins";
import { Radio, TextArea } from "@/components/ro-ru/choice";
import { Form, FormGroup } from "@/components/ro-ru/form";
import { Input, NumericInput } from "@/components/ro-ru/input";
import { AutoComplete } from "@/components/ui/autocomplete";
import type { BinAttributes } from "@/model/bin";

interface BinFormProps {
  /**
   * Attributes may be unset, as in a new bin: a missing group or note shows as empty text, and a
   * missing rented counts as owned.
   */
  bin: Partial<BinAttributes>;
  /** Messages by attribute. */
  errors: { [attribute: string]: string | true };
  /**
   * Leaves out the field alone; a group that the bin already has is neither changed nor reported.
   */
  hidesGroup?: boolean;
  /** The button that saves the bin stands elsewhere, and names the form. */
  id: string;
  /**
   * Gets a part to merge, such as { rented: true }, and not the whole bin.
   */
  onChange: (changes: Partial<BinAttributes>) => void;
  onSubmit: () => void;
}

/** What a bin is called, what it holds and whose it is. */
export const BinForm = ({ bin, errors, hidesGroup, id, onChange, onSubmit }: BinFormProps) => {
  // Groups have no record of their own here, so the name doubles as the id that an option needs.
  const groups = BinsCollection.getGroups().map((name) => ({ id: name, name }));
  // Serves both a new group and a chosen one. " North " is stored as "North", and a cleared choice
  // as an empty text.
  const setGroup = (name: string) => onChange({ group: name.trim() });
  return (
    <Form id={id} onSubmit={onSubmit}>
      <FormGroup label="Name" error={errors.name}>
        <Input
          display="block"
          name="name"
          onChange={({ target }) => onChange({ name: target.value })}
          value={bin.name}
        />
      </FormGroup>
      <FormGroup label="Capacity" error={errors.capacity}>
        <NumericInput
          display="block"
          min={0}
          name="capacity"
          onChange={({ target }) => onChange({ capacity: target.value })}
          suffix="bushels"
          type="integer"
          value={bin.capacity}
        />
      </FormGroup>
      {!hidesGroup && (
        <FormGroup label="Group">
          <AutoComplete
            name="group"
            onCreate={setGroup}
            onSelect={(group) => setGroup(group ? group.name : "")}
            options={groups}
            value={bin.group ?? ""}
          />
        </FormGroup>
      )}
      <FormGroup role="radiogroup" aria-label="Rent or own?" label="Rent or own?">
        <div>
          {[
            { isRented: false, label: "I own this storage" },
            { isRented: true, label: "I rent this storage" },
          ].map(({ isRented, label }) => (
            <Radio
              key={label}
              checked={Boolean(bin.rented) === isRented}
              label={label}
              name="rented"
              onChange={() => onChange({ rented: isRented })}
              value={String(isRented)}
            />
          ))}
        </div>
      </FormGroup>
      <FormGroup label="Notes">
        <TextArea
          name="notes"
          defaultValue={bin.notes ?? ""}
          onChange={({ target }) => onChange({ notes: target.value })}
        />
      </FormGroup>
    </Form>
  );
};
