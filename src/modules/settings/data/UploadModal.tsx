import { type ReactNode, useRef, useState } from "react";
import { followImport } from "@/collection/graphql/notifications";
import { InlineFilePicker } from "@/components/ro-ru/attachments";
import { OrderedList, StyledText } from "@/components/settings";
import { FailedRequestError } from "@/lib/ajax";
import { notify } from "@/lib/channel";
import { captureException } from "@/lib/errors/report";
import { describeFailure } from "@/lib/saving";
import { DataIntegrationsModal } from "../DataIntegrationsModal";
import { UploadStep } from "./UploadStep";

export interface UploadedFile {
  filename: string;
  handle: string;
  url: string;
}

interface UploadModalProps {
  title: string;
  /** The kinds of files, as "application/zip" and ".kml". */
  accept: string[];
  introduction: ReactNode;
  /** The steps before the upload. */
  children: ReactNode;
  /** What is said once the server has the file. */
  started: { title: string; text: string };
  onClose: () => void;
  /** Tells the server where the file is. */
  onUpload: (file: UploadedFile) => Promise<unknown>;
}

/** Explains how a file is made, and takes it in. */
export const UploadModal = ({
  accept,
  children,
  introduction,
  onClose,
  onUpload,
  started,
  title,
}: UploadModalProps) => {
  const [isStarted, setStarted] = useState(false);
  const takeNoticeBack = useRef(() => {});
  const isGivenUp = useRef(false);
  if (isStarted) {
    return (
      <DataIntegrationsModal onClose={onClose} title={started.title}>
        <StyledText>{started.text}</StyledText>
      </DataIntegrationsModal>
    );
  }

  const warn = (error: unknown) => {
    takeNoticeBack.current = notify(describeFailure(error, "An error occurred, please try again."));
  };
  const fail = (error: Error) => {
    warn(error);
    captureException(error);
  };
  const take = async ([file]: readonly UploadedFile[] = []) => {
    // A file may still arrive when the window has been closed.
    if (!file || isGivenUp.current) return;
    takeNoticeBack.current();
    try {
      await onUpload(file);
    } catch (error) {
      // The data client tells of its failures by itself.
      if (error instanceof FailedRequestError) warn(error);
      return;
    }
    setStarted(true);
    followImport();
  };
  const giveUp = () => {
    isGivenUp.current = true;
    onClose();
  };
  return (
    <DataIntegrationsModal onClose={giveUp} title={title}>
      <StyledText>{introduction}</StyledText>
      <OrderedList>
        {children}
        <UploadStep title="Upload your zip file">
          <InlineFilePicker
            onError={fail}
            onSuccess={({ filesUploaded }) => take(filesUploaded)}
            pickerOptions={{ accept }}
          />
        </UploadStep>
      </OrderedList>
    </DataIntegrationsModal>
  );
};
