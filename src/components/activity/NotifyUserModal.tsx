/*
 * Offers to send one person a message about newly assigned work. Sending ends in `onSendSuccess`,
 * cancelling or closing in `onAbort`, and a failed send leaves the dialog open with its text. The
 * dialog doesn't close itself: the workflow that shows it takes it away after either call.
 */
import { useQuery } from "@apollo/client/react";
import { useState } from "react";
import { sendWorkOrderNotification } from "@/collection/graphql/activities";
import { marketingClient } from "@/collection/graphql/clients";
import { getPerson } from "@/collection/graphql/people";
import { Button, CancelButton } from "@/components/ro-ru/button";
import { TextArea } from "@/components/ro-ru/choice";
import { FormGroup } from "@/components/ro-ru/form";
import { CloseX } from "@/components/ro-ru/icon";
import { Link } from "@/components/ro-ru/link";
import {
  Modal,
  ModalActionButtonGroup,
  ModalBody,
  ModalFooter,
  ModalHeader,
  ModalTitle,
} from "@/components/ro-ru/modal";
import { useWindow } from "@/hooks";
import { useBusy } from "@/hooks/useBusy";
import { useChange } from "@/hooks/useChange";
import { nameMany } from "@/lib/format";

interface NotifyUserModalProps {
  /**
   * Counts stored activities only; the workflow leaves out those that failed.
   */
  activityCount: number;
  /** A person. */
  recipientId: number;
  /**
   * Giving up concerns the notice alone, as the activities are already stored.
   */
  onAbort: () => void;
  onSendSuccess: (notice: { message: string; users: number[] }) => void;
}

/** Tells somebody of the work that was assigned to them. */
export const NotifyUserModal = ({
  activityCount,
  recipientId,
  onAbort,
  onSendSuccess,
}: NotifyUserModalProps) => {
  // Until the person is loaded, the sentence below simply lacks the name.
  const { data } = useQuery(getPerson, {
    client: marketingClient,
    variables: { id: recipientId },
  });
  const [isSending, run] = useBusy();
  const { change, giveUp } = useChange();
  const [text, setText] = useState("");
  const address = `${useWindow().location.origin}/#activity`;

  const send = async () => {
    // The message is optional: one of nothing but spaces is sent as an empty text.
    const notice = { message: text.trim(), users: [recipientId] };
    try {
      await run(() => sendWorkOrderNotification(notice, change));
    } catch {
      // The data client has told the user, who may try again.
      return;
    }
    // Stands outside the `try`, so that an error in the caller's handler isn't swallowed as a
    // failed send.
    onSendSuccess(notice);
  };

  const cancel = () => {
    // Comes before `onAbort`, which makes the parent remove this dialog.
    giveUp();
    onAbort();
  };

  // Yields only the word that fits the count; the number is written separately.
  const activities = nameMany(activityCount, "activity");
  return (
    <Modal width={635}>
      <ModalHeader>
        <ModalTitle>Notify assignee</ModalTitle>
        <CloseX onClick={cancel} />
      </ModalHeader>
      <ModalBody>
        <p>
          You've successfully assigned {activityCount} {activities} to {data?.person?.fullName}.
          Activities assigned to this user will automatically display at:
        </p>
        <p>
          <Link href={address}>{address}</Link>
        </p>
        <FormGroup label="Message for assigned user (optional)">
          <TextArea
            name="message"
            onChange={({ target }) => setText(target.value)}
            rows={5}
            value={text}
          />
        </FormGroup>
        <p>This message will only be seen by the user assigned to the activity.</p>
      </ModalBody>
      <ModalFooter>
        <ModalActionButtonGroup variant="clustered">
          <Button color="primary" disabled={isSending} onClick={send}>
            Send notification
          </Button>
          <CancelButton onClick={cancel} />
        </ModalActionButtonGroup>
      </ModalFooter>
    </Modal>
  );
};
