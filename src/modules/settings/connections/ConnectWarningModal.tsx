import { Link } from "@/components/ro-ru/link";
import { phoneAppSettings } from "@/lib/settings";
import { DataIntegrationsModal } from "../DataIntegrationsModal";

/** Providers send the user back to a browser, not to the phone app. */
export const ConnectWarningModal = ({ onClose }: { onClose: () => void }) => (
  <DataIntegrationsModal closeText="Ok" onClose={onClose} title="Action unsupported">
    At this time this action can only be completed in a web browser. To open a web browser and
    connect click{" "}
    <Link href={`${phoneAppSettings.webApplicationUrl}/#settings/integrations`} target="_blank">
      here
    </Link>
    . You may be asked to log in again.
  </DataIntegrationsModal>
);
