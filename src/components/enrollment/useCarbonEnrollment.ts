import { keyBy, union, without } from "lodash-es";
import { useState } from "react";
import { marketingClient } from "@/collection/graphql/clients";
import { GET_CURRENT_ENTERPRISE } from "@/collection/graphql/enterprise";
import { getBasicFieldsData } from "@/collection/graphql/fields";
import type { BasicFieldFragment } from "@/collection/graphql/generated";
import { askToDiscard } from "@/components/ro-ru/record-form";
import { useLeaveGuard } from "@/hooks/useLeaveGuard";
import { isUnanswered, statusOf } from "@/lib/ajax";
import { notify } from "@/lib/channel";
import { History } from "@/lib/history";
import { CARBON_ENROLLMENT_SUCCESS } from "@/lib/metrics";
import { type EnrollmentData, toDetails, toEnrollmentData } from "./EnrollmentData";
import { leaveProgramme } from "./leaveProgramme";
import type { EnrollmentRecords } from "./useEnrollmentRecords";
import { useEnrollmentSaving } from "./useEnrollmentSaving";

const CONFLICT = 409;

/** What may have been wrong: another person's enrolment, or a field that has gone. */
const readAgain = () =>
  marketingClient
    .refetchQueries({ include: [GET_CURRENT_ENTERPRISE, getBasicFieldsData] })
    .catch(() => {});

/** The form by which a farm shares fields with a partner, who is named by `client`. */
export const useCarbonEnrollment = (client: string, records: EnrollmentRecords) => {
  const { enterprise, fields, user } = records;
  const [opened] = useState(() => toEnrollmentData(enterprise, user));
  const [data, setData] = useState<EnrollmentData>(opened);
  /** In the order of their choice. */
  const [chosenIds, setChosenIds] = useState<readonly number[]>([]);
  const [progress, setProgress] = useState<"open" | "saving" | "unanswered">("open");
  const save = useEnrollmentSaving(records);
  useLeaveGuard(data !== opened || chosenIds.length > 0, askToDiscard);

  const eligible = keyBy(fields, "id");
  const selectedFields = chosenIds.flatMap((id) => eligible[id] ?? []);

  const onSave = async () => {
    const { fragment } = History;
    setProgress("saving");
    try {
      const chosen = selectedFields.map(({ id }) => id);
      await save(data, { client, details: toDetails(data), fields: chosen });
    } catch (error) {
      setProgress(isUnanswered(error) ? "unanswered" : "open");
      if (statusOf(error) === CONFLICT) notify("Somebody else has enrolled your farm meanwhile.");
      return void readAgain();
    }
    CARBON_ENROLLMENT_SUCCESS.track();
    notify("Fields successfully enrolled");
    // On a slow line the user may have gone elsewhere meanwhile, and stays there.
    if (History.fragment === fragment) leaveProgramme();
  };

  return {
    data,
    fields,
    selectedFields,
    isSaving: progress === "saving",
    /** After a lost answer that may be the user's own doing, who can still try again. */
    hasJoined: (feature: string) => progress === "open" && enterprise.features.includes(feature),
    onInputChange: (next: Partial<EnrollmentData>) =>
      setData((current) => ({ ...current, ...next })),
    /** Takes a group whole, or out if `areAllSelected`. A single field changes sides. */
    onSelect: (
      chosen: BasicFieldFragment | readonly BasicFieldFragment[],
      areAllSelected = false,
    ) =>
      setChosenIds((current) => {
        const ids = [chosen].flat().map(({ id }) => id);
        const areLeaving = "id" in chosen ? current.includes(chosen.id) : areAllSelected;
        return areLeaving ? without(current, ...ids) : union(current, ids);
      }),
    onSave,
    onCancel: leaveProgramme,
  };
};

export type CarbonEnrollment = ReturnType<typeof useCarbonEnrollment>;
