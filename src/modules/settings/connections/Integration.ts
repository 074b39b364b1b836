import type { GetIntegrationsQuery } from "@/collection/graphql/generated";

export type Integration = GetIntegrationsQuery["integrations"][number];

/** The windows of a provider's row. */
export type ModalId = "automaticImport" | "connectWarning" | "manualImport" | "manualImportSuccess";

export interface IntegrationRowProps {
  integration: Integration;
  /** Is open at first, as for a user who comes back from the provider. */
  initialModalId?: ModalId;
}
