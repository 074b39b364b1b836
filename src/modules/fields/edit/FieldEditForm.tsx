import { isEmpty } from "lodash-es";
import { useId, useState } from "react";
import { useFieldMutations } from "@/collection/graphql/fields";
import type { FieldDetailFragment } from "@/collection/graphql/generated";
import { Button } from "@/components/ro-ru/button";
import { ModalActionButtonGroup, ModalBody, ModalFooter } from "@/components/ro-ru/modal";
import { useAsyncFn } from "@/hooks";
import { FieldAttributes } from "./FieldAttributes";
import { type ChosenGroup, type FieldForm, openFieldForm, toFieldInput } from "./FieldForm";
import { type FieldFormErrors, validate } from "./fieldEditFormValidator";

interface FieldEditFormProps {
  field: FieldDetailFragment;
  createGroup: (name: string) => Promise<{ id: number; name: string } | undefined>;
  onClose: () => void;
  onDelete: () => void;
}

export const FieldEditForm = ({ field, createGroup, onClose, onDelete }: FieldEditFormProps) => {
  const formId = useId();
  const { updateField } = useFieldMutations();
  const [form, setForm] = useState(() => openFieldForm(field));
  const [errors, setErrors] = useState<FieldFormErrors>({});
  const change = (changes: Partial<FieldForm>) =>
    setForm((current) => ({ ...current, ...changes }));

  /** A group that was created stays in the form: another try must not create it again. */
  const getGroupId = async (group: ChosenGroup | null) => {
    if (!group || group.id) return group?.id ?? null;
    const created = await createGroup(group.name);
    if (!created) throw new Error("The server answered without the group");
    change({ group: created });
    return created.id;
  };

  const [{ loading: isSaving }, save] = useAsyncFn(async () => {
    await updateField(toFieldInput(field, form, await getGroupId(form.group)));
    onClose();
  }, [form]);

  const submit = () => {
    const found = validate(form);
    setErrors(found);
    if (isEmpty(found) && !isSaving) save();
  };

  return (
    <>
      <ModalBody>
        <FieldAttributes
          errors={errors}
          form={form}
          id={formId}
          onChange={change}
          onSubmit={submit}
        />
      </ModalBody>
      <ModalFooter>
        <ModalActionButtonGroup>
          <Button color="primary" disabled={isSaving} form={formId} type="submit">
            {isSaving ? "Saving..." : "Save field details"}
          </Button>
          <Button color="secondary" onClick={onClose}>
            Cancel
          </Button>
          <Button color="danger" disabled={isSaving} hollow onClick={onDelete}>
            Delete
          </Button>
        </ModalActionButtonGroup>
      </ModalFooter>
    </>
  );
};
