import { lazy, startTransition, useState } from "react";
import { useFieldStats } from "@/collection/graphql/fields";
import type { BasicFieldFragment } from "@/collection/graphql/generated";
import { AddMap } from "@/components/map/boundary";
import { useLeaveGuard, useUnloadWarning } from "@/hooks/useLeaveGuard";
import { History } from "@/lib/history";
import { ONBOARDING_VIEWED_FIRST_FIELD_REPORT } from "@/lib/metrics";
import { confirm } from "@/ui/dialogs";
import { GetStartedModal } from "../methods/GetStartedModal";
import { FieldAddedModal } from "./FieldAddedModal";
import { FieldAddRecords } from "./FieldAddRecords";
import { useFieldDraft } from "./useFieldDraft";
import { useFieldSave } from "./useFieldSave";
import { withFieldAddProtections } from "./withFieldAddProtections";

/** Loads when a farm has added its first field, as its charts are heavy. */
const OnboardingDashboard = lazy(async () => {
  const { OnboardingDashboard } = await import("../first-field/OnboardingDashboard");
  return { default: OnboardingDashboard };
});

const discardQuestion = {
  title: "Discard Changes?",
  confirm: "Yes, Discard Changes",
  cancel: "Keep Editing",
};

type SaveState = Pick<ReturnType<typeof useFieldSave>, "isUncertain" | "storedId">;

/** What becomes of the changes when the user leaves. */
const tellLoss = ({ isUncertain, storedId }: SaveState) => {
  if (isUncertain) return "The connection broke off: your changes may not have been saved.";
  if (storedId) return "Your field is saved. Its crop and your latest changes will not be.";
  return "Changes you made to your field will not be saved.";
};

const FieldAddPage = ({ id }: { id?: number }) => {
  const { draft, hasChanged, change, reset, stored } = useFieldDraft(id);
  const { totalFields } = useFieldStats();
  // The field stays the farm's first one after it is stored.
  const [isFirstField] = useState(totalFields === 0);
  const [isIntroducing, setIntroducing] = useState(isFirstField);
  const [addedField, setAddedField] = useState<BasicFieldFragment>();
  const [clearMap, setClearMap] = useState(false);

  const showAdded = (field: BasicFieldFragment) => {
    if (isFirstField) ONBOARDING_VIEWED_FIRST_FIELD_REPORT.track();
    // The map stays until the report has loaded.
    startTransition(() => setAddedField(field));
  };
  const { save, forget, giveUp, isSaving, isUncertain, storedId } = useFieldSave({
    onAdded: showAdded,
    onUpdated: () => History.back(),
    stored,
  });

  const isOpen = hasChanged && !addedField;
  // A running save goes on in the background, as long as the program itself stays.
  const isUnsaved = isOpen && !isSaving;
  const askToDiscard = () =>
    confirm({ ...discardQuestion, message: tellLoss({ isUncertain, storedId }) }).then(giveUp);
  const release = useLeaveGuard(isUnsaved, askToDiscard);
  useUnloadWarning(isOpen);

  const leave = () => {
    if (isSaving) giveUp();
    if (!isUnsaved) return History.back();
    askToDiscard().then(
      () => {
        release();
        History.back();
      },
      () => {
        // The user goes on editing.
      },
    );
  };

  const startOver = () => {
    reset();
    setClearMap(false);
    forget();
  };

  const addAnother = () => {
    setAddedField(undefined);
    setClearMap(true);
  };

  if (isFirstField && addedField) return <OnboardingDashboard field={addedField} />;
  return (
    <AddMap
      clearMap={clearMap}
      data={{ ...draft, storedId }}
      firstTime={isFirstField}
      isSaving={isSaving && !addedField}
      onChange={change}
      onExit={leave}
      onReset={startOver}
      onSave={() => save(draft)}
      ready={!isIntroducing}
    >
      {isIntroducing && <GetStartedModal onClose={() => setIntroducing(false)} />}
      {addedField && <FieldAddedModal name={addedField.name} onAddAnother={addAnother} />}
    </AddMap>
  );
};

/** Adds a field to the farm, or changes the boundary and name of the given one. */
export const FieldAdd = withFieldAddProtections(({ id }: { id?: number }) => (
  <FieldAddRecords id={id}>
    <FieldAddPage id={id} />
  </FieldAddRecords>
));
