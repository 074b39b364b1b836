/*
 * Fills `UploadModal` with the texts and steps for machine data and sends the uploaded file's name
 * and address by a GraphQL mutation. Only zip files are accepted. The modal calls `onUpload` after
 * the picker has delivered a file, and announces the import when the mutation resolves.
 */
import { prepareMutation } from "@/collection/graphql/prepareMutation";
import { UPLOAD_MACHINE_DATA } from "@/collection/graphql/yield";
import { UploadModal } from "./UploadModal";
import { UploadStep } from "./UploadStep";
import { ZipInstructions } from "./ZipInstructions";

/**
 * Prepared once for the module and without queries to refetch; the modal calls `followImport`
 * after a successful send.
 */
const send = prepareMutation(UPLOAD_MACHINE_DATA);

/** Takes in what machines have recorded. */
export const YieldUpload = ({ onClose }: { onClose: () => void }) => (
  <UploadModal
    accept={["application/zip", "application/x-zip-compressed"]}
    introduction="Exports of machine data from your equipment monitors or other agronomic software can be imported to your Graindel Zuvu by following the instructions below:"
    onClose={onClose}
    onUpload={({ filename, url }) => send({ file: { name: filename, url } })}
    started={{
      text: "We're processing your files now. Machine data imports require conversion and typically take 30 minutes or more. You'll receive an alert once your import is complete.",
      title: "Your machine data import has started",
    }}
    title="Upload Machine Data"
  >
    <UploadStep title="Export your data">
      <p>
        Follow the manufacturer's instructions for exporting files containing{" "}
        <code>as-planted</code>, <code>as-applied</code> or <code>yield data</code>.
      </p>
    </UploadStep>
    <UploadStep title="Create a .zip of your files">
      <p>
        <ZipInstructions />
      </p>
    </UploadStep>
  </UploadModal>
);
