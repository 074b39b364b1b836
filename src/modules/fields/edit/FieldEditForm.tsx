import { isEmpty, omit } from "lodash-es";
import { useEffect, useId, useState } from "react";
import { useFieldMutations } from "@/collection/graphql/fields";
import type { FieldDetailFragment } from "@/collection/graphql/generated";
import { Button } from "@/components/ro-ru/button";
import { ModalActionButtonGroup, ModalBody, ModalFooter } from "@/components/ro-ru/modal";
import { useAsyncFn, usePermissions } from "@/hooks";
import { FieldAttributes } from "./FieldAttributes";
import { type ChosenGroup, type FieldForm, openFieldForm, toFieldInput } from "./FieldForm";
import { type FieldFormErrors, validate } from "./fieldEditFormValidator";

interface FieldEditFormProps {
  field: FieldDetailFragment;
  createGroup: (name: string) => Promise<{ id: number; name: string } | undefined>;
  onClose: () => void;
  onDelete: () => void;
}

/** Who can't read them got none, and would wipe them. */
const landValues = ["landValue", "landValueRate"] as const;

export const FieldEditForm = ({ field, createGroup, onClose, onDelete }: FieldEditFormProps) => {
  const formId = useId();
  const { updateField } = useFieldMutations();
  const { canRead } = usePermissions();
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
    const input = toFieldInput(field, form, await getGroupId(form.group));
    await updateField(canRead("is_financial") ? input : omit(input, landValues));
    onClose();
  }, [form]);

  useEffect(() => {
    if (isEmpty(errors)) return;
    // On a phone, the first wrong entry may stand far above the button.
    const entry = document.getElementById(formId)?.querySelector('[aria-invalid="true"]');
    entry?.scrollIntoView?.({ block: "center" });
  }, [errors, formId]);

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
