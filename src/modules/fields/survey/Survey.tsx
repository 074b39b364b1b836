import { useEffect, useState } from "react";
import { useUserConfig } from "@/collection/graphql/userConfig";
import { LoadingWrapper, withSuspenseWrapper } from "@/components/ro-ru/feedback";
import { useCurrentEnterprise, usePermissions } from "@/hooks";
import { History } from "@/lib/history";
import { type SurveyAnswers, SurveyForm } from "./SurveyForm";
import type { UseCaseChoices } from "./useCases";
import { useSurveySave } from "./useSurveySave";

const OpenSurvey = ({ onEnd }: { onEnd: () => void }) => {
  const { save, isSaving } = useSurveySave();
  const [answers, setAnswers] = useState<SurveyAnswers>({ useType: "" });
  const [options, setOptions] = useState<UseCaseChoices>({});
  return (
    <SurveyForm
      formData={answers}
      // The client tells of a failed save. It is no reason to hold anybody up.
      handleSubmit={() => save(answers, options).then(onEnd, onEnd)}
      isUpdating={isSaving}
      options={options}
      setFormData={(changes) => setAnswers({ ...answers, ...changes })}
      setOptions={setOptions}
    />
  );
};

/** For those who may tell what the farm uses the app for, while nobody has. */
const SurveyGate = ({ useType }: { useType?: string | null }) => {
  const { canRead } = usePermissions();
  const config = useUserConfig();
  // Decided once: the stored answers must not end the page by themselves.
  const [isOpen] = useState(canRead("zuvu_info") && !useType);

  const goOn = () => {
    const next = config("didOnboarding") ? "fields" : "fields/add";
    History.navigate(next, { replace: true, trigger: true });
  };

  // biome-ignore lint/correctness/useExhaustiveDependencies: once, when the page opens
  useEffect(() => {
    if (!isOpen) goOn();
  }, []);

  return isOpen && <OpenSurvey onEnd={goOn} />;
};

const SurveyPage = () => {
  const { currentEnterprise, loading } = useCurrentEnterprise();
  return loading ? <LoadingWrapper /> : <SurveyGate useType={currentEnterprise?.useType} />;
};

/** Asks a new user what the app is for. */
export const Survey = Object.assign(withSuspenseWrapper(SurveyPage), { title: "Survey" });
