/*
 * Draws the survey's questions and keeps no state of its own: answers and ticked use cases come in
 * as props, and changes go back through the two setters. The kind of use is asked first. "FARMER"
 * adds the acreage, and any kind chosen brings up the use cases. The button stays disabled until
 * the answers suffice, so handleSubmit need not check the acreage again.
 */
import type { EnterpriseUseType } from "@/collection/graphql/generated";
import { FormGroup } from "@/components/ro-ru/form";
import { NumericInput } from "@/components/ro-ru/input";
import { AuthForm, FooterMessage } from "@/layout/auth";
import { UseCaseChoice } from "./UseCaseChoice";
import { UseTypeSelect } from "./UseTypeSelect";
import type { UseCaseChoices } from "./useCases";

export interface SurveyAnswers {
  /** As typed. Asked of farmers only. */
  acreage?: string;
  /**
   * Empty until a kind of use is chosen.
   */
  useType: EnterpriseUseType | "";
}

interface SurveyFormProps {
  formData: SurveyAnswers;
  handleSubmit: () => void;
  isUpdating: boolean;
  options: UseCaseChoices;
  /**
   * Takes just the answers that change, to be merged over the rest. A new use type sends acreage
   * as undefined on purpose, so that the merge erases what was typed before.
   */
  setFormData: (changes: Partial<SurveyAnswers>) => void;
  setOptions: (options: UseCaseChoices) => void;
}

/** A farm is counted in whole acres, though many a farmer knows the tenths. */
export const readWholeAcres = (typed = "") => Math.round(Number(typed)) || undefined;

/** What brings a new user here. */
export const SurveyForm = ({
  formData: { acreage, useType },
  handleSubmit,
  isUpdating,
  options,
  setFormData,
  setOptions,
}: SurveyFormProps) => {
  const isFarmer = useType === "FARMER";
  // "639.6" reads as 640. An empty field, text that is no number and "0.4", which rounds to 0, all
  // read as undefined and hold the farmer here.
  const lacksAcreage = isFarmer && !readWholeAcres(acreage);
  // A use case ticked and unticked again stays in the record as false, so the values count here,
  // not the keys.
  const hasUseCase = Object.values(options).some(Boolean);

  return (
    <AuthForm
      action="Next"
      copy="Welcome to Graindel Zuvu! Let us know what brings you to Graindel Zuvu and we’ll help you get the most value from our service"
      disabled={isUpdating || lacksAcreage || !hasUseCase}
      footer={<FooterMessage />}
      onSubmit={handleSubmit}
    >
      <FormGroup label="I want to use Graindel Zuvu for my" inputId="useType">
        <UseTypeSelect
          disabled={isUpdating}
          value={useType}
          onChange={(chosen) => setFormData({ acreage: undefined, useType: chosen })}
        />
      </FormGroup>
      {isFarmer && (
        <FormGroup label="The number of acres I farm is:" inputId="acreage">
          <NumericInput
            autoFocus
            disabled={isUpdating}
            display="block"
            hasError={lacksAcreage}
            id="acreage"
            min={0}
            onChange={({ target }) => setFormData({ acreage: target.value })}
            placeholder="Enter farm acreage"
            suffix="ac"
            value={acreage}
          />
        </FormGroup>
      )}
      {useType && <UseCaseChoice choices={options} disabled={isUpdating} onChange={setOptions} />}
    </AuthForm>
  );
};
