/*
 * Draws a provider's row with its buttons and keeps track of which of its windows is open, so at
 * most one shows at a time. The buttons set that state, the windows call back with the user's
 * choice, and useIntegration carries out the change. A manual import that succeeds gives way to a
 * progress notice, while one that fails closes the window and keeps the choice. In the automatic
 * window, a submit or a disconnect closes it only once the change has gone through.
 */
import { useState } from "react";
import { Button } from "@/components/ro-ru/button";
import { loadModal } from "@/components/ro-ru/modal";
import { StyledText } from "@/components/settings";
import { usePermissions } from "@/hooks";
import { useHasMachineData } from "@/hooks/useHasMachineData";
import { SETTINGS_MOBILE_CONNECT_MODAL } from "@/lib/metrics";
import type { Change } from "@/lib/saving";
import { DataIntegrationsModal } from "../DataIntegrationsModal";
import { CommonIntegrationDataRow } from "./CommonIntegrationDataRow";
import { ConnectButton } from "./ConnectButton";
import { ConnectWarningModal } from "./ConnectWarningModal";
import type { IntegrationRowProps, ModalId } from "./Integration";
import { emptyImport, type ManualImport } from "./manualImport";
import { useIntegration } from "./useIntegration";

/**
 * The import() runs when loadModal calls this function, so the window's code needn't load together
 * with the row.
 */
const AutomaticImportModal = loadModal(
  async () => (await import("./AutomaticImportModal")).AutomaticImportModal,
);
const ManualImportModal = loadModal(
  async () => (await import("./ManualImportModal")).ManualImportModal,
);

interface CommonIntegrationProps extends IntegrationRowProps {
  /**
   * The two automatic texts are not named in the component. They travel in the rest object, copy,
   * into AutomaticImportModal, and so would a prop added here unless it is taken out by name.
   */
  automaticFieldImportText: string;
  automaticModalCopy: string;
  integrationImgSrc: string;
  mainCopy: string;
}

/** The connection to a provider of machine data. */
export const CommonIntegration = ({
  initialModalId,
  integration,
  integrationImgSrc,
  mainCopy,
  ...copy
}: CommonIntegrationProps) => {
  const { enabled, id, name } = integration;
  const canWrite = usePermissions().canWrite("integrations");
  // The hook stands first because && skips what follows a false value; behind canWrite it would be
  // called in some renders and not in others, which React forbids. The result guards the window as
  // well as the button, so a user who comes back without an enabled connection sees no import
  // form.
  const canImport = useHasMachineData() && canWrite && enabled;
  const { importData, isSaving, revoke, updateImportConfig } = useIntegration(integration);
  // The prop counts in the first render alone; a later change of it neither opens nor closes a
  // window.
  const [modal, setModal] = useState<ModalId | undefined>(initialModalId);
  /** Stays after a failure, for another try. */
  const [wanted, setWanted] = useState(emptyImport);
  const close = () => setModal(undefined);
  /** After a failure, of which the data client tells, the window stays open. */
  const closeAfter = (change: Promise<unknown>) => change.then(close, () => {});

  const startImport = async (chosen: ManualImport, change: Change) => {
    try {
      await importData(chosen, change);
      setWanted(emptyImport);
      setModal("manualImportSuccess");
    } catch {
      // The window unmounts when it closes, so the choice has to live here to fill the form next
      // time. The rejection ends in this catch, and startImport fulfils either way.
      setWanted(chosen);
      close();
    }
  };

  return (
    <>
      <CommonIntegrationDataRow
        copy={mainCopy}
        imgDisabled={!enabled}
        imgSrc={integrationImgSrc}
        integration={integration}
      >
        {canImport && (
          <Button color="primary" hollow onClick={() => setModal("manualImport")}>
            Manual import
          </Button>
        )}
        {canWrite && enabled && (
          <Button
            color="primary"
            hollow
            icon="settings"
            onClick={() => setModal("automaticImport")}
          />
        )}
        {canWrite && !enabled && (
          <ConnectButton
            integrationId={id}
            onUnsupported={() => {
              SETTINGS_MOBILE_CONNECT_MODAL.track({});
              setModal("connectWarning");
            }}
          />
        )}
      </CommonIntegrationDataRow>
      {modal === "automaticImport" && (
        <AutomaticImportModal
          {...copy}
          integrationId={id}
          isSaving={isSaving}
          onClose={close}
          onDisconnect={(change) => closeAfter(revoke(change))}
          onSubmit={(opened, choice, change) =>
            closeAfter(updateImportConfig(opened, choice, change))
          }
        />
      )}
      {modal === "connectWarning" && <ConnectWarningModal onClose={close} />}
      {modal === "manualImport" && canImport && (
        <ManualImportModal onClose={close} onSubmit={startImport} values={wanted} />
      )}
      {modal === "manualImportSuccess" && (
        <DataIntegrationsModal onClose={close} title="Import in progress">
          <StyledText>
            Your field boundary/activities import from {name} is in progress and may take up to 4
            hours. You will receive a notification when your import is complete.
          </StyledText>
        </DataIntegrationsModal>
      )}
    </>
  );
};
