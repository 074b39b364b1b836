import { GraindelConnectButton } from "@/components/integrations";
import { Button } from "@/components/ro-ru/button";
import { usePermissions } from "@/hooks";
import { contactSettings } from "@/lib/settings";
import { CommonIntegrationDataRow } from "./CommonIntegrationDataRow";
import type { IntegrationRowProps } from "./Integration";

/** The connection to the network of grain buyers. */
export const GraindelIntegration = ({ integration }: IntegrationRowProps) => (
  <CommonIntegrationDataRow
    copy="Automatically import contract data from grain buyers in the Graindel network."
    imgSrc="/images/layout/graindel-logo.svg"
    integration={integration}
  >
    {usePermissions().canWrite("integrations") && (
      <>
        <Button
          color="primary"
          href={contactSettings.grainNetworkUrl}
          link
          rel="noopener noreferrer"
          target="_blank"
        >
          Learn more
        </Button>
        {integration.enabled ? (
          <GraindelConnectButton color="primary" hollow icon="settings" source="Integrations" />
        ) : (
          <GraindelConnectButton color="primary" source="Integrations">
            Connect
          </GraindelConnectButton>
        )}
      </>
    )}
  </CommonIntegrationDataRow>
);
