import { GET_MACHINE_DATA_IMPORT_CONFIG } from "@/collection/graphql/integrations";
import { useReading } from "@/collection/graphql/useReading";
import { ReadingView } from "@/components/ro-ru/feedback";
import { DataIntegrationsModal } from "../DataIntegrationsModal";
import { AutomaticImportForm, type AutomaticImportFormProps } from "./AutomaticImportForm";
import { getConfig } from "./importChoice";

interface AutomaticImportModalProps extends Omit<AutomaticImportFormProps, "config"> {
  integrationId: string;
}

/** Reads what is chosen for a connection by now, and lets the user change it. */
export const AutomaticImportModal = ({ integrationId, ...form }: AutomaticImportModalProps) => {
  // It names every field. To keep them all in the cache would block the page of a large farm.
  const configs = useReading(GET_MACHINE_DATA_IMPORT_CONFIG, { fetchPolicy: "no-cache" });
  if (configs.data) {
    return <AutomaticImportForm {...form} config={getConfig(configs.data.config, integrationId)} />;
  }
  return (
    <DataIntegrationsModal onClose={form.onClose} title="Automatic Data Import">
      <ReadingView of={configs} subject="Your choices">
        {() => null}
      </ReadingView>
    </DataIntegrationsModal>
  );
};
