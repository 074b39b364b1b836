/*
 * Names what the upload mutation reads back of a machine data file through `...File`.
 */
import { gql, type TypedDocumentNode } from "@apollo/client";
import type { FileFragment } from "@/collection/graphql/generated";

export const MACHINE_DATA_FILE: TypedDocumentNode<FileFragment> = gql`
  fragment File on MachineDataFile {
    id
    status
    originalFile
    name
  }
`;
