/*
 * Provides a save function and a flag that is true while its mutation runs. Saving first sends the
 * answers to the server and then, if that succeeded, records the same answers as a tracking event.
 */
import { useMutation } from "@apollo/client/react";
import { marketingClient } from "@/collection/graphql/clients";
import { UPDATE_ENTERPRISE } from "@/collection/graphql/enterprise";
import { useAuth } from "@/context/auth";
import { ONBOARDING_SURVEY_SUBMIT } from "@/lib/metrics";
import { readWholeAcres, type SurveyAnswers } from "./SurveyForm";
import type { UseCaseChoices } from "./useCases";

/** Stores the answers with the farm, and tells the product's own statistics. */
export const useSurveySave = () => {
  const { currentUser } = useAuth();
  const [updateEnterprise, { loading: isSaving }] = useMutation(UPDATE_ENTERPRISE, {
    client: marketingClient,
  });

  const save = async ({ acreage: typed, useType }: SurveyAnswers, options: UseCaseChoices) => {
    // Without a use type nothing is sent, yet the promise resolves, so the caller's next step
    // still runs.
    if (!useType) return;
    const acreage = readWholeAcres(typed);
    // Acreage goes along for farmers only.
    const enterprise = useType === "FARMER" ? { acreage, options, useType } : { options, useType };
    // If this rejects, the tracking below is skipped and the caller gets the rejection.
    await updateEnterprise({ variables: { enterprise } });
    ONBOARDING_SURVEY_SUBMIT.track({
      context: { traits: { use_type: useType, ...options } },
      properties: { acreage_claimed: acreage, email: currentUser?.email },
    });
  };
  return { save, isSaving };
};
