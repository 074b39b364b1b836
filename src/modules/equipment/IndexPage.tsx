import { useQuery } from "@apollo/client/react";
import { useState } from "react";
import { marketingClient } from "@/collection/graphql/clients";
import { getAllEquipment } from "@/collection/graphql/equipment";
import { AccessGate } from "@/components/access";
import { sortByName } from "@/components/equipment";
import { ErrorComponent, LoadingWrapper } from "@/components/ro-ru/feedback";
import { BreadCrumbHeader, Container } from "@/components/ro-ru/page";
import { EquipmentListing } from "./EquipmentListing";
import { EquipmentSection } from "./EquipmentSection";
import { ImplementModal } from "./machine/ImplementModal";
import { TractorModal } from "./machine/TractorModal";
import {
  MaintenanceRecordContainer,
  type OpenedRecord,
} from "./maintenance/MaintenanceRecordContainer";

/** The farm's machines, and the maintenance of all of them. */
export const IndexPage = () => {
  const { data, loading } = useQuery(getAllEquipment, {
    client: marketingClient,
    fetchPolicy: "cache-and-network",
  });
  const [added, setAdded] = useState<"implement" | "tractor">();
  const [record, setRecord] = useState<OpenedRecord | null>(null);
  if (loading && !data) return <LoadingWrapper />;

  const addTractor = () => setAdded("tractor");
  const addImplement = () => setAdded("implement");
  const close = () => setAdded(undefined);
  return (
    <Container>
      <BreadCrumbHeader links={[{ label: "Equipment" }]} />
      <AccessGate permissionName="equipment">
        {data ? (
          <>
            <EquipmentSection title="Tractors" buttonText="New tractor" onAdd={addTractor}>
              <EquipmentListing
                listItems={sortByName(data.allTractors)}
                onAdd={addTractor}
                type="tractor"
              />
            </EquipmentSection>
            <EquipmentSection title="Implements" buttonText="New implement" onAdd={addImplement}>
              <EquipmentListing
                listItems={sortByName(data.allImplements)}
                onAdd={addImplement}
                type="implement"
              />
            </EquipmentSection>
            <EquipmentSection
              title="Maintenance"
              buttonText="Log maintenance"
              onAdd={() => setRecord("new")}
            >
              <MaintenanceRecordContainer record={record} setRecord={setRecord} />
            </EquipmentSection>
          </>
        ) : (
          <ErrorComponent compact />
        )}
      </AccessGate>
      {added === "tractor" && <TractorModal onClose={close} onSaveSuccess={close} />}
      {added === "implement" && <ImplementModal onClose={close} onSaveSuccess={close} />}
    </Container>
  );
};
