import { useFieldData } from "@/collection/graphql/fields";
import { useAsyncFn } from "@/hooks";
import { AppInstance as App } from "@/layout/display";
import { History } from "@/lib/history";
import { DeleteFieldDialog } from "./DeleteFieldDialog";

interface FieldDeletionProps {
  field: { id: number; name: string };
  onClose: () => void;
}

/** Asks before a field is deleted, and leads to the list when that has happened. */
export const FieldDeletion = ({ field, onClose }: FieldDeletionProps) => {
  const { executeFieldDelete } = useFieldData();
  const [{ loading }, remove] = useAsyncFn(async () => {
    try {
      await executeFieldDelete([field.id]);
    } catch (error) {
      App.notify("An unexpected error occurred");
      throw error;
    }
    // The field's own page has gone with it.
    if (History.fragment === "fields") onClose();
    else History.navigate("fields", { replace: true, trigger: true });
  }, [executeFieldDelete, field, onClose]);

  return (
    <DeleteFieldDialog
      isDeleting={loading}
      name={field.name}
      onClose={onClose}
      onConfirm={remove}
    />
  );
};
