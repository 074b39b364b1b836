/*
 * Offers a button for each enabled integration, leading to that connection's settings, and a link
 * for connecting another one.
 */
import { Loader } from "@/components/ro-ru/loading";
import { useIntegrations } from "@/hooks";
import { addressOf } from "@/lib/addressOf";
import { FieldMethod } from "./FieldMethod";
import { MethodButton } from "./MethodButton";

/** Fields from the machine-data providers that the farm is connected to. */
export const IntegrationMethod = () => {
  // Without the empty default, some and filter would throw while there is no list yet.
  const { integrations = [], loading } = useIntegrations();
  // False for an empty list, so the link stays away until an integration that is not enabled is
  // known to exist.
  const canConnect = integrations.some(({ enabled }) => !enabled);
  return (
    <FieldMethod
      picture="/images/fields/machine-data-integration-icon.png"
      pictureWidth={70}
      text="Import field boundaries from your integrations"
    >
      {loading && <Loader />}
      {integrations
        .filter(({ enabled }) => enabled)
        .map(({ id, name }) => (
          <MethodButton key={id} display="block" href={addressOf.settings(`connections/${id}`)}>
            {name}
          </MethodButton>
        ))}
      {canConnect && (
        <MethodButton href={addressOf.settings("integrations")} link size="lg">
          Connect to a new provider
        </MethodButton>
      )}
    </FieldMethod>
  );
};
