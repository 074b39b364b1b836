/*
 * Lists the farm's tractors, implements and maintenance records, and opens the forms that add to
 * them. One reading feeds both lists of machines, so they load and fail together. The page holds
 * which form is open and which record is opened; buttons in the sections and in the empty lists
 * set that state. JointRetry surrounds all three sections, so that failures share a single retry
 * button. The modals stand outside the access gate and close on cancelling as on saving.
 */
import { useState } from "react";
import { getAllEquipment } from "@/collection/graphql/equipment";
import { useReading } from "@/collection/graphql/useReading";
import { AccessGate } from "@/components/access";
import { sortByName } from "@/components/equipment";
import { ReadingView } from "@/components/ro-ru/feedback";
import { BreadCrumbHeader, Container } from "@/components/ro-ru/page";
import { JointRetry } from "@/components/warning-banner";
import { EquipmentListing } from "./EquipmentListing";
import { EquipmentSection } from "./EquipmentSection";
import { ImplementModal, TractorModal } from "./machine";
import {
  MaintenanceRecordContainer,
  type OpenedRecord,
} from "./maintenance/MaintenanceRecordContainer";

/** The farm's machines, and the maintenance of all of them. */
export const IndexPage = () => {
  // Passed to two ReadingViews, each of which takes its own list out of the same answer.
  const machines = useReading(getAllEquipment);
  // Undefined means that no form is open. A single value, not two flags, keeps both forms from
  // being open at once.
  const [added, setAdded] = useState<"implement" | "tractor">();
  // "new" stands for a record yet to be written, and null for none. It lives here because the
  // button that sets it belongs to the section around the container.
  const [record, setRecord] = useState<OpenedRecord | null>(null);

  // Shared by the section's button and the one in the empty list, so both open the same form.
  const addTractor = () => setAdded("tractor");
  const addImplement = () => setAdded("implement");
  const close = () => setAdded(undefined);
  return (
    <Container>
      <BreadCrumbHeader links={[{ label: "Equipment" }]} />
      <AccessGate featureName="equipment" permissionName="equipment">
        <JointRetry>
          <EquipmentSection title="Tractors" buttonText="New tractor" onAdd={addTractor}>
            <ReadingView of={machines} subject="Your tractors">
              {({ allTractors }) => (
                <EquipmentListing
                  listItems={sortByName(allTractors)}
                  onAdd={addTractor}
                  type="tractor"
                />
              )}
            </ReadingView>
          </EquipmentSection>
          <EquipmentSection title="Implements" buttonText="New implement" onAdd={addImplement}>
            <ReadingView of={machines} subject="Your implements">
              {({ allImplements }) => (
                <EquipmentListing
                  listItems={sortByName(allImplements)}
                  onAdd={addImplement}
                  type="implement"
                />
              )}
            </ReadingView>
          </EquipmentSection>
          <EquipmentSection
            title="Maintenance"
            buttonText="Log maintenance"
            onAdd={() => setRecord("new")}
          >
            <MaintenanceRecordContainer record={record} setRecord={setRecord} />
          </EquipmentSection>
        </JointRetry>
      </AccessGate>
      {added === "tractor" && <TractorModal onClose={close} onSaveSuccess={close} />}
      {added === "implement" && <ImplementModal onClose={close} onSaveSuccess={close} />}
    </Container>
  );
};
