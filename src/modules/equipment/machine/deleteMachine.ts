import { confirm } from "@/ui/dialogs";

/** Asks, and deletes a machine with all that belongs to it. */
export const deleteMachine = (
  { id, name }: { id: number; name: string },
  deleteRecord: (id: number) => Promise<unknown>,
  onDelete: (id: number) => void,
): Promise<void> =>
  confirm({
    message: `Delete "${name}" and all of its associated data?`,
    confirm: "DELETE",
    action: () => deleteRecord(id),
  }).then(
    () => onDelete(id),
    () => {},
  );
