/*
 * Tells a farm that it has no fields and, to those who may write them, offers a button that
 * records the click and then calls onAddField.
 */
import { Button } from "@/components/ro-ru/button";
import { BlankSlate } from "@/components/ro-ru/display";
import { usePermissions } from "@/hooks";
import { ONBOARDING_FIRST_FIELD_ADD } from "@/lib/metrics";

/** What a farm without fields sees. */
export const FieldsBlankSlate = ({ onAddField }: { onAddField: () => void }) => {
  const addFirstField = () => {
    ONBOARDING_FIRST_FIELD_ADD.track();
    onAddField();
  };
  // Those who may only look get the title alone, since the button would lead to a change they
  // can't make.
  if (!usePermissions().canWrite("fields")) {
    return <BlankSlate icon="fields" title="No fields yet" />;
  }
  return (
    <BlankSlate icon="fields" title="Add a field to get started">
      <p>Add your first field to get access to daily rainfall, soil maps, crop history and more.</p>
      <Button color="primary" id="add-first-field" size="lg" onClick={addFirstField}>
        Add field
      </Button>
    </BlankSlate>
  );
};
