import { omit } from "lodash-es";
import { useEffect, useId, useState } from "react";
import { getFieldGroups } from "@/collection/graphql/fieldGroups";
import { fieldDetailRequests } from "@/collection/graphql/fields";
import type { FieldDetailFragment } from "@/collection/graphql/generated";
import { readCurrent } from "@/collection/graphql/readCurrent";
import { Button, CancelButton } from "@/components/ro-ru/button";
import { ModalActionButtonGroup, ModalBody, ModalFooter } from "@/components/ro-ru/modal";
import { useDraftGuard } from "@/components/ro-ru/record-form";
import { useAsyncFn, usePermissions, useSchemaValidation } from "@/hooks";
import { useChange } from "@/hooks/useChange";
import { useSaving } from "@/hooks/useSaving";
import { useWarning } from "@/hooks/useWarning";
import type { Change } from "@/lib/saving";
import { FieldAttributes } from "./FieldAttributes";
import { FieldFormSchema } from "./FieldFormSchema";
import {
  type ChosenGroup,
  type FieldFormValues,
  toFieldInput,
  toFieldValues,
  toFormValues,
} from "./fieldFormValues";

interface FieldEditFormProps {
  field: FieldDetailFragment;
  createGroup: (name: string, change: Change) => Promise<{ id: number; name: string } | undefined>;
  onClose: () => void;
  onDelete: () => void;
}

/** People who may not read these values got none, and would wipe them by saving. */
const landValues = ["landValue", "landValueRate"] as const;

/** The farm may have a new group already: from a try whose answer was lost, or from somebody else. */
const findGroup = async (name: string) => {
  const { fieldGroups } = await readCurrent(getFieldGroups, {});
  return fieldGroups.find((group) => group.name === name);
};

/** Edits what is known of a field beside its boundary. */
export const FieldEditForm = ({ field, createGroup, onClose, onDelete }: FieldEditFormProps) => {
  const formId = useId();
  const [opened] = useState(field);
  const saving = useSaving({
    record: opened,
    requests: fieldDetailRequests,
    toValues: (stored = opened) => toFieldValues(stored),
  });
  const { canRead } = usePermissions();
  const [form, setForm] = useState(() => toFormValues(field));
  useDraftGuard(form);
  const { errorsAtPath, isValid } = useSchemaValidation(FieldFormSchema, { ...form });
  /** How often wrong entries have kept the form from being saved. They are marked from then on. */
  const [refusals, setRefusals] = useState(0);
  const change = (changes: Partial<FieldFormValues>) =>
    setForm((current) => ({ ...current, ...changes }));

  const newGroup = useChange();
  const { takeBack, warn } = useWarning();
  /** A group that was named here is stored first. */
  const storeGroup = async (group: ChosenGroup | null) => {
    if (!group || group.id) return group;
    const known = await findGroup(group.name).catch((error: unknown) => {
      warn("Your groups could not be read. Please check your connection and try again.");
      throw error;
    });
    const stored = known ?? (await createGroup(group.name, newGroup.change));
    if (!stored) throw new Error("The server answered without the group");
    return stored;
  };

  const [{ loading: isSaving }, save] = useAsyncFn(async () => {
    takeBack();
    const values = { ...toFieldValues(opened), ...form, group: await storeGroup(form.group) };
    const mayReadValue = canRead("is_financial");
    await saving.save(values, (each) =>
      mayReadValue ? toFieldInput(each) : omit(toFieldInput(each), landValues),
    );
    onClose();
  }, [form]);

  // biome-ignore lint/correctness/useExhaustiveDependencies: only the end of the form counts
  useEffect(
    () => () => {
      newGroup.giveUp();
      saving.giveUp();
    },
    [],
  );

  useEffect(() => {
    if (!refusals) return;
    // On a phone, the first wrong entry may stand far above the button.
    const entry = document.getElementById(formId)?.querySelector('[aria-invalid="true"]');
    entry?.scrollIntoView?.({ block: "center" });
  }, [refusals, formId]);

  const submit = () => {
    if (!isValid()) setRefusals(refusals + 1);
    else if (!isSaving) save();
  };

  return (
    <>
      <ModalBody isSaving={isSaving}>
        <FieldAttributes
          form={form}
          id={formId}
          isWrong={(path) => (refusals > 0 && Boolean(errorsAtPath(path))) || undefined}
          onChange={change}
          onSubmit={submit}
        />
      </ModalBody>
      <ModalFooter>
        <ModalActionButtonGroup>
          <Button color="primary" disabled={isSaving} form={formId} type="submit">
            {isSaving ? "Saving..." : "Save field details"}
          </Button>
          <CancelButton onClick={onClose} />
          <Button color="danger" disabled={isSaving} hollow onClick={onDelete}>
            Delete
          </Button>
        </ModalActionButtonGroup>
      </ModalFooter>
    </>
  );
};
