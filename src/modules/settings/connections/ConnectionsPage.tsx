/*
 * Shows a row for each connection that has a component here, behind the permission gate. The
 * integrations come from one query; before a row is drawn, a status carried by the address may
 * replace the one that was read, and the subroute may open the import window. The address is then
 * reset, so both must be taken up in the first render.
 */
import { type ComponentType, useEffect, useState } from "react";
import { GET_INTEGRATIONS } from "@/collection/graphql/integrations";
import { useReading } from "@/collection/graphql/useReading";
import { AccessGate } from "@/components/access";
import { ReadingView } from "@/components/ro-ru/feedback";
import { Stack } from "@/components/ro-ru/page";
import { ResponsiveHeading, SectionContainer, StyledText } from "@/components/settings";
import { useQueryParams } from "@/hooks";
import { addressOf } from "@/lib/addressOf";
import { History } from "@/lib/history";
import { ProductAndMachineMatching } from "../matching/ProductAndMachineMatching";
import type { TabProps } from "../tabs";
import { GraindelIntegration } from "./GraindelIntegration";
import type { Integration, IntegrationRowProps } from "./Integration";
import {
  ClimateFieldViewIntegration,
  CNHIndustrialIntegration,
  JohnDeereIntegration,
} from "./providers";

/**
 * Keyed by integration id. A new provider needs an entry here, or its connection is skipped with a
 * console warning.
 */
const rows: Record<string, ComponentType<IntegrationRowProps>> = {
  climate: ClimateFieldViewIntegration,
  cnhi: CNHIndustrialIntegration,
  graindel: GraindelIntegration,
  myjohndeere: JohnDeereIntegration,
};

/** Who has just connected one of these goes on with an import. */
const importedFrom = ["climate", "myjohndeere"];

interface RowProps {
  integration: Integration;
  /** Names the provider from which the user comes back. */
  subroute?: string;
}

const Row = ({ integration, subroute }: RowProps) => {
  const { id } = integration;
  // Object.hasOwn keeps an id such as "constructor" from finding a member that every object
  // inherits.
  const Integration = Object.hasOwn(rows, id) ? rows[id] : undefined;
  if (!Integration) {
    console.warn(`Unsupported integration: ${id}`);
    return null;
  }
  // With the subroute "climate", the climate row alone starts with its import window open; with
  // "cnhi" no row does, as that id is missing from importedFrom.
  const isBack = subroute === id && importedFrom.includes(id);
  return (
    <Integration integration={integration} initialModalId={isBack ? "manualImport" : undefined} />
  );
};

/** A provider that sends the user back tells what has become of the connection. */
const useReturnedStatus = () => {
  const [{ integration_id, integration_status = "" }] = useQueryParams();
  // State keeps the first reading, because ConnectionsPage clears the address after mounting and a
  // later render may find no parameters there.
  const [returned] = useState({ id: integration_id, status: String(integration_status) });
  return (integration: Integration) =>
    integration.id === returned.id ? { ...integration, status: returned.status } : integration;
};

const Connections = ({ subroute }: TabProps) => {
  // The reading serves twice: ReadingView draws the rows from it, and the matching section waits
  // until it holds at least one enabled connection. Without data the optional chain gives
  // undefined, which draws nothing.
  const integrations = useReading(GET_INTEGRATIONS);
  const withReturnedStatus = useReturnedStatus();
  return (
    <>
      <SectionContainer>
        <ResponsiveHeading>Connections</ResponsiveHeading>
        <StyledText>
          Connect your Graindel Zuvu account to other systems for ongoing data synchronization via
          API connection.
        </StyledText>
        <ReadingView of={integrations} subject="Your connections">
          {({ integrations }) => (
            <Stack>
              {integrations.map((integration) => (
                <Row
                  key={integration.id}
                  integration={withReturnedStatus(integration)}
                  subroute={subroute}
                />
              ))}
            </Stack>
          )}
        </ReadingView>
      </SectionContainer>
      {integrations.data?.integrations.some(({ enabled }) => enabled) && (
        <ProductAndMachineMatching />
      )}
    </>
  );
};

/** The farm's connections to other systems, and what its machines call their inputs. */
export const ConnectionsPage = ({ subroute }: TabProps) => {
  // What the address has told is known by now, and shall not be told again by "Back".
  useEffect(() => {
    // The entry in the browser's history is replaced rather than added to. The empty dependency
    // list runs this once per mount, and the comparison spares a navigation when the address is
    // plain already.
    const address = addressOf.settings("connections");
    if (window.location.hash !== address) History.navigate(address, { replace: true });
  }, []);
  return (
    <AccessGate permissionName="integrations">
      <Connections subroute={subroute} />
    </AccessGate>
  );
};
