import { gql, type TypedDocumentNode } from "@apollo/client";
import type {
  UploadMachineDataMutation,
  UploadMachineDataMutationVariables,
} from "@/collection/graphql/generated";
import { MACHINE_DATA_FILE } from "../fragments/MachineDataFile";

/** Hands over a file that was uploaded before. */
export const UPLOAD_MACHINE_DATA: TypedDocumentNode<
  UploadMachineDataMutation,
  UploadMachineDataMutationVariables
> = gql`
  mutation UploadMachineData($file: CreateMachineDataFileInput!) {
    createMachineDataFile(file: $file) {
      ok
      file {
        ...File
      }
    }
  }
  ${MACHINE_DATA_FILE}
`;
