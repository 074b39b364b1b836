import type { ComponentProps } from "react";
import { GET_FIELD } from "@/collection/graphql/fields";
import { useReading } from "@/collection/graphql/useReading";
import { ErrorComponent, ReadingView } from "@/components/ro-ru/feedback";
import { CloseX } from "@/components/ro-ru/icon";
import { Modal, ModalBody, ModalHeader, ModalTitle } from "@/components/ro-ru/modal";
import { History } from "@/lib/history";
import { askToDeleteField } from "./askToDeleteField";
import { FieldEditForm } from "./FieldEditForm";

interface FieldEditModalProps
  extends Pick<ComponentProps<typeof FieldEditForm>, "createGroup" | "onClose"> {
  fieldId: number;
}

/** Leaves the field's own page, which has gone with it. */
const goToList = () => {
  if (History.fragment !== "fields") History.navigate("fields", { replace: true, trigger: true });
};

/** Edits what is known of a field beside its boundary, or deletes it. */
export const FieldEditModal = ({ fieldId, createGroup, onClose }: FieldEditModalProps) => {
  const reading = useReading(GET_FIELD, {
    // An old record must not be saved over a newer one.
    fetchPolicy: "network-only",
    variables: { fieldId },
  });
  const field = reading.data?.field;
  return (
    <Modal width={640}>
      <ModalHeader>
        <ModalTitle>Edit field details</ModalTitle>
        <CloseX onClick={onClose} />
      </ModalHeader>
      {field ? (
        <FieldEditForm
          createGroup={createGroup}
          field={field}
          onClose={onClose}
          onDelete={() => {
            onClose();
            askToDeleteField(field, goToList);
          }}
        />
      ) : (
        <ModalBody>
          <ReadingView of={reading} subject="This field">
            {() => <ErrorComponent compact />}
          </ReadingView>
        </ModalBody>
      )}
    </Modal>
  );
};
