/*
 * Asks for a field's name and, for a new field, its first crop, then offers to save or cancel. The
 * draft itself lives with the caller: an input goes out through `onChange` and comes back in
 * `data`. Flags for saving, drawing and waiting come from outside too and together decide whether
 * saving is blocked.
 */
import { CommodityChooser } from "@/components/commodity";
import { CancelButton } from "@/components/ro-ru/button";
import { Spacing, Typography } from "@/components/ro-ru/constants";
import {
  demandValue,
  Form,
  FormDemand,
  FormGroup,
  SaveButton,
  useHeldStill,
} from "@/components/ro-ru/form";
import { Input } from "@/components/ro-ru/input";
import { kitStyleSheet } from "@/components/ro-ru/styles/kitStyleSheet";
import { Card } from "@/components/ui/card";
import { useViewType } from "@/hooks";
import { useCurrentCropYear } from "@/hooks/cropYear";
import { MapControl } from "../MapControl";
import type { FieldDraft } from "./FieldDraft";

interface FieldFormProps {
  /**
   * Of this the form reads just `id`, `name` and `commodityId`; the geometry passes it by.
   */
  data: FieldDraft;
  isSaving: boolean;
  /** While a piece to cut out is begun and not closed. */
  isDrawing?: boolean;
  /** While the map isn't done with a change of the boundary. */
  isWaiting?: boolean;
  /**
   * Gets the changed keys alone, so the receiver must merge them into the draft and not replace
   * it.
   */
  onChange: (change: Partial<FieldDraft>) => void;
  /**
   * Takes no argument, as the caller already holds the draft to save.
   */
  onSave: () => void;
  onCancel?: () => void;
}

const styles = kitStyleSheet.create({
  form: {
    maxWidth: "20rem",
    pointerEvents: "auto",
    textAlign: "center",
    width: "100%",
    "& label": {
      textWrap: "balance",
      fontSize: Typography.sizes.lg,
      margin: "0 auto",
      "@media (max-width: 62.5em)": { fontSize: Typography.sizes.rg },
    },
  },
  /** The list of commodities reads better from the left. */
  chooser: { textAlign: "left" },
  hint: { margin: `0 0 ${Spacing.small}`, textWrap: "balance" },
  cancel: { display: "block", marginTop: Spacing.regular, width: "100%" },
});

/**
 * The card is centred in the bottom control on a phone, and pushed to the end of the middle one on
 * wider screens.
 */
const below = { justifyContent: "center" };
const beside = { justifyContent: "flex-end" };

/** Names the field that was picked or drawn. */
export const FieldForm = ({
  data: { id, name = "", commodityId },
  isSaving,
  isDrawing = false,
  isWaiting = false,
  onChange,
  onSave,
  onCancel,
}: FieldFormProps) => {
  // Serves the wording of the crop question; the year isn't part of what `onChange` reports.
  const [cropYear] = useCurrentCropYear();
  // A name of blanks counts as none, since "  " trims to "". The draft still keeps the text as
  // typed, blanks included.
  const isNamed = name.trim() !== "";
  // One of the three is enough to disable saving. Drawing and waiting count because the draft's
  // geometry may then lag behind what the map shows.
  const isBusy = isSaving || isDrawing || isWaiting;
  // Spread on the element around the inputs, so the hint and both buttons stay outside it.
  const still = useHeldStill(isSaving);
  const isPhone = useViewType() === "mobile";
  const { css } = kitStyleSheet;
  // The crop question hangs on `id` and not on `storedId`: a draft with `storedId` 12 and no `id`
  // is still a new field and is asked for its crop. A missing name takes the primary colour from
  // the save button and marks it incomplete, but doesn't disable it.
  return (
    <MapControl position={isPhone ? "bottom" : "middle"} style={isPhone ? below : beside}>
      <div className={css(styles.form)}>
        <Card>
          <FormDemand>
            <Form onSubmit={onSave}>
              <div {...still}>
                <FormGroup
                  inputId="field-add-name"
                  label="What do you call this field?"
                  obstacle={demandValue("Name", isNamed)}
                >
                  <Input
                    id="field-add-name"
                    name="name"
                    onChange={({ target }) => onChange({ name: target.value })}
                    placeholder="Enter field name"
                    value={name}
                  />
                </FormGroup>
                {id === undefined && (
                  <FormGroup label={`What will you harvest on this field in ${cropYear}?`}>
                    <div className={css(styles.chooser)}>
                      <CommodityChooser
                        commodityId={commodityId}
                        onChange={(commodity) => onChange({ commodityId: commodity.id })}
                        placeholder="Choose commodity"
                      />
                    </div>
                  </FormGroup>
                )}
              </div>
              {isDrawing && (
                <p className={css(styles.hint)}>
                  Finish cutting first, or press the scissors again to leave it.
                </p>
              )}
              <SaveButton
                color={isNamed && !isBusy ? "primary" : "default"}
                disabled={isBusy}
                display="block"
                isIncomplete={!isNamed}
                loading={isSaving}
                type="submit"
              >
                Save My Field
              </SaveButton>
              <CancelButton className={css(styles.cancel)} onClick={onCancel} />
            </Form>
          </FormDemand>
        </Card>
      </div>
    </MapControl>
  );
};
