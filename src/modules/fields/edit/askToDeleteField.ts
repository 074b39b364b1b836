import { deleteField } from "@/collection/graphql/fields";
import { confirm } from "@/ui/dialogs";

interface DeletedField {
  id: number;
  name: string;
}

/** Deletes a field once the user is sure. */
export const askToDeleteField = ({ id, name }: DeletedField, onDeleted?: () => void): void => {
  const question = {
    message: `By deleting the field "${name}" you will delete all data associated with the field including crops and activities`,
    confirm: "Confirm",
    action: () => deleteField(id),
  };
  confirm(question).then(onDeleted, () => {
    // The user keeps the field.
  });
};
