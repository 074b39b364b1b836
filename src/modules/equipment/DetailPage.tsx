/*
 * Shows one tractor or implement with its facts, its maintenance records and a form to edit it.
 * `useMachine` reads the machine and tells apart loading, failed and missing, and the page checks
 * these states in a fixed order before it draws. The page owns the state of the open form and of
 * the opened record, while the parts below report back through callbacks. Which form opens depends
 * on whether the machine has an `implementType` key, which also narrows its type.
 */
import { useState } from "react";
import { getImplementById, getTractorById } from "@/collection/graphql/equipment";
import { useReading } from "@/collection/graphql/useReading";
import { AccessGate } from "@/components/access";
import type { Machine } from "@/components/equipment";
import { LoadingFailure, LoadingWrapper, Redirect } from "@/components/ro-ru/feedback";
import {
  BreadCrumbHeader,
  Container,
  Content,
  ContentMain,
  ContentSidebar,
} from "@/components/ro-ru/page";
import { History } from "@/lib/history";
import { EquipmentDetailSummary } from "./EquipmentDetailSummary";
import { EquipmentSection } from "./EquipmentSection";
import { ImplementModal, TractorModal } from "./machine";
import {
  MaintenanceRecordContainer,
  type OpenedRecord,
} from "./maintenance/MaintenanceRecordContainer";

interface DetailPageProps {
  id: number;
  type: "implement" | "tractor";
}

/**
 * Both readings are called at every render, because hooks may not be called conditionally. `skip`
 * holds back the one for the other type, and only the matching one is passed on.
 */
const useMachine = ({ id, type }: DetailPageProps) => {
  const variables = { id };
  const tractor = useReading(getTractorById, { skip: type !== "tractor", variables });
  const implement = useReading(getImplementById, { skip: type === "tractor", variables });
  const reading = type === "tractor" ? tractor : implement;
  // Without the right to see machines, the answer holds none.
  const machine: Machine | null | undefined =
    type === "tractor" ? tractor.data?.tractor : implement.data?.implement;
  // Null and undefined differ here: null is an answer without a machine and counts as missing,
  // while undefined means that there is no answer yet, or that reading failed.
  return { ...reading, isMissing: reading.isUnknown || machine === null, machine };
};

/** One machine, and its maintenance. */
export const DetailPage = ({ id, type }: DetailPageProps) => {
  const { hasFailed, isLoading, isMissing, machine, readAgain } = useMachine({ id, type });
  const [isEditing, setEditing] = useState(false);
  const [isDeleted, setDeleted] = useState(false);
  const [record, setRecord] = useState<OpenedRecord | null>(null);

  // This must come before the check for a missing machine. Otherwise a machine that was just
  // deleted could bring up the "was not found" notice while the page is being left.
  if (isDeleted) return null;
  if (isMissing) {
    return <Redirect notice={`The requested ${type} was not found.`} to="equipment" />;
  }
  // Placed after the missing check, so a machine known to be missing redirects even if the reading
  // still counts as loading.
  if (isLoading) return <LoadingWrapper />;

  const trail = [{ label: "Equipment", link: "#equipment", enabled: true }];
  // The callbacks that both modals share. Saving only closes the form, and deleting also leaves
  // the page.
  const form = {
    onClose: () => setEditing(false),
    onDelete: () => {
      // Set before navigating, so that the page draws nothing more of the deleted machine.
      setDeleted(true);
      // `replace` keeps the address of the deleted machine from staying behind as a step back.
      History.navigate("equipment", { replace: true, trigger: true });
    },
    onSaveSuccess: () => setEditing(false),
  };
  return (
    <Container>
      <BreadCrumbHeader links={machine ? [...trail, { label: machine.name }] : trail} />
      <AccessGate featureName="equipment" permissionName="equipment">
        {hasFailed && (
          <LoadingFailure onRetry={readAgain} title={`This ${type} could not be loaded`} />
        )}
        {machine && (
          <Content>
            <ContentSidebar>
              <EquipmentDetailSummary
                equipment={machine}
                onEdit={() => setEditing(true)}
                type={type}
              />
            </ContentSidebar>
            <ContentMain>
              <EquipmentSection
                title="Maintenance"
                buttonText="Log maintenance"
                onAdd={() => setRecord("new")}
              >
                <MaintenanceRecordContainer
                  equipment={machine}
                  record={record}
                  setRecord={setRecord}
                />
              </EquipmentSection>
            </ContentMain>
          </Content>
        )}
      </AccessGate>
      {isEditing && machine && "implementType" in machine && (
        <ImplementModal {...form} implement={machine} />
      )}
      {isEditing && machine && !("implementType" in machine) && (
        <TractorModal {...form} tractor={machine} />
      )}
    </Container>
  );
};
