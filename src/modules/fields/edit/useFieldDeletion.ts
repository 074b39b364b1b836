import { useCallback } from "react";
import { useFieldMutations } from "@/collection/graphql/fields";
import { confirm } from "@/ui/dialogs";

interface DeletedField {
  id: number;
  name: string;
}

/** Returns the function that deletes a field once the user is sure. */
export const useFieldDeletion = () => {
  const { deleteField } = useFieldMutations();
  return useCallback(
    ({ id, name }: DeletedField, onDeleted?: () => void) => {
      const question = {
        message: `By deleting the field "${name}" you will delete all data associated with the field including crops and activities`,
        confirm: "Confirm",
        action: () => deleteField(id),
      };
      confirm(question).then(onDeleted, () => {
        // The user keeps the field.
      });
    },
    [deleteField],
  );
};
