/*
 * Draws the controls for a note's date, field, crop, people and images over a draft that its
 * parent owns. Values come down in data, and a change goes up through onChange as a partial draft
 * holding just the key that was touched, so the parent must merge it into what it has. The field
 * and people lists may come from the cache, and both readings hand their loading state and retry
 * props to the chooser they feed. The crop row is drawn once a field is set.
 */
import { getBasicFieldsData, useFieldOptions } from "@/collection/graphql/fields";
import type { NoteDraft } from "@/collection/graphql/notes";
import { getAllPeople } from "@/collection/graphql/people";
import { useReading } from "@/collection/graphql/useReading";
import { chooserStyles, getRetryProps } from "@/components/chooser";
import { DatePicker } from "@/components/ra-di";
import { FileAttachmentsAdapter } from "@/components/ro-ru/attachments";
import { Spacing } from "@/components/ro-ru/constants";
import { FormGroup } from "@/components/ro-ru/form";
import { Stack } from "@/components/ro-ru/page";
import { Chooser } from "@/components/ro-ru/picker";
import { isNative } from "@/mobile";
import { CropRow } from "./CropRow";
import { FormRow } from "./FormRow";
import { toNoteFiles } from "./toNoteFiles";

/** What is wrong with each value, by its name. */
export type NoteErrors = Partial<Record<string, string>>;

interface NotePrimaryAttributesProps {
  data: NoteDraft;
  /**
   * The keys looked up here are date, fieldId, cropId, people and images, the same names as in the
   * draft.
   */
  errors: NoteErrors;
  onChange: (changes: NoteDraft) => void;
  /** Hears when files are on their way, and when they have arrived. */
  onUploading: (isUploading: boolean) => void;
}

/** When, where and by whom something was seen, and the pictures of it. */
export const NotePrimaryAttributes = ({
  data,
  errors,
  onChange,
  onUploading,
}: NotePrimaryAttributesProps) => {
  const staff = useReading(getAllPeople, { fetchPolicy: "cache-first" });
  // Empty until the reading has data. Chosen ids stay in the draft meanwhile and are just not
  // shown, because the chooser's value is found by filtering this list.
  const people = staff.data?.people ?? [];
  // Gives the field chooser its loading state and retry props; the options themselves come from
  // useFieldOptions.
  const farm = useReading(getBasicFieldsData, { fetchPolicy: "cache-first" });
  const fieldOptions = useFieldOptions();
  // A draft may lack people, and the includes call below needs an array. images may stay undefined
  // here and gets its empty list where toNoteFiles is called.
  const { cropId, date, fieldId, images, people: chosen = [] } = data;

  // Cleared values are reported explicitly: an emptied date as an empty string, a cleared field as
  // null. The field options come in groups, so these are flattened to find the option whose value
  // equals fieldId; without a match, null leaves the chooser blank.
  return (
    <Stack space={Spacing.medium}>
      <FormRow error={errors.date} label="date">
        <DatePicker
          display="block"
          id="date"
          onChange={(day = "") => onChange({ date: day })}
          outputFormat="yyyy-MM-dd"
          value={date}
        />
      </FormRow>
      <FormRow error={errors.fieldId} label="field">
        <Chooser
          formatGroupLabel={({ name }) => name}
          getOptionLabel={({ name }) => name}
          getOptionValue={({ value }) => String(value)}
          inputId="field"
          isClearable
          isLoading={farm.isLoading}
          isSearchable={!isNative()}
          onChange={(field) => onChange({ fieldId: field?.value ?? null })}
          options={fieldOptions}
          placeholder="Choose field․"
          styles={chooserStyles}
          value={
            fieldOptions.flatMap(({ options }) => options).find(({ value }) => value === fieldId) ??
            null
          }
          {...getRetryProps(farm)}
        />
      </FormRow>
      {fieldId && (
        <CropRow
          cropId={cropId}
          error={errors.cropId}
          fieldId={fieldId}
          onChange={(id) => onChange({ cropId: id })}
        />
      )}
      <FormRow error={errors.people} label="people">
        <Chooser
          getOptionLabel={({ firstName, lastName }) => `${firstName} ${lastName}`}
          getOptionValue={({ id }) => String(id)}
          inputId="people"
          isLoading={staff.isLoading}
          isMulti
          isSearchable={!isNative()}
          onChange={(present) => onChange({ people: present.map(({ id }) => id) })}
          options={people}
          placeholder="Choose people…"
          styles={chooserStyles}
          value={people.filter(({ id }) => chosen.includes(id))}
          {...getRetryProps(staff)}
        />
      </FormRow>
      <FormGroup error={errors.images}>
        <FileAttachmentsAdapter
          carousel
          files={images}
          maxFiles={10}
          onChange={(files) => onChange({ images: toNoteFiles(files, images ?? []) })}
          onUploading={onUploading}
        />
      </FormGroup>
    </Stack>
  );
};
