/*
 * Puts the choice of field crops, the operational cost and the areas into one form row. The
 * chooser knows only crops, while the form keeps an entry with an area for each, so keepAreas
 * joins the two by crop id whenever the choice changes. The area list below works on the same
 * entries through the same onChange.
 */
import type { Dispatch, SetStateAction } from "react";
import { useRef } from "react";
import { ActivityCropChooser } from "@/components/crop/chooser";
import { Button } from "@/components/ro-ru/button";
import { demandValue, FormGroup, LabelRow } from "@/components/ro-ru/form";
import { usePermissions } from "@/hooks";
import { useViewType } from "@/hooks/useViewType";
import { formatCurrency, formatWhole } from "@/lib/format";
import type { ActivityBulkAttributes, ActivityCrop, ActivityKind } from "../form/ActivityFormData";
import { FieldCropAcreageList } from "./FieldCropAcreageList";

interface FieldCropFormGroupProps {
  activityType?: ActivityKind;
  bulkAttributes: readonly ActivityBulkAttributes[];
  mode: "create" | "edit";
  onChange: Dispatch<SetStateAction<readonly ActivityBulkAttributes[]>>;
}

/**
 * A "TOTAL" rate is one sum for the work and is shown without a unit. Any other rate is shown as a
 * price per acre.
 */
const describeCost = ({ operationalCost, operationalCostRate }: ActivityKind) =>
  operationalCostRate === "TOTAL"
    ? `$${formatWhole(Number(operationalCost))}`
    : `${formatCurrency(operationalCost)} / ac`;

/** A crop that stays chosen keeps the area that was typed or drawn for it. */
const keepAreas =
  (crops: readonly ActivityCrop[]) =>
  (current: readonly ActivityBulkAttributes[]): ActivityBulkAttributes[] =>
    crops.map(
      (crop) =>
        current.find((attributes) => attributes.crop.id === crop.id) ?? {
          acreage: crop.acreage,
          crop,
          geometricCircumference: null,
          geometry: null,
        },
    );

/** The field crops that are worked, and how much of each. */
export const FieldCropFormGroup = ({
  activityType,
  bulkAttributes,
  mode,
  onChange,
}: FieldCropFormGroupProps) => {
  const { canRead } = usePermissions();
  const isPhone = useViewType() === "mobile";
  const group = useRef<HTMLDivElement>(null);
  // The button and the cost share one place in the label row, and the button wins. While an
  // activity is created, the cost is thus seen until the first crop is chosen.
  const canClear = mode === "create" && bulkAttributes.length > 0;
  // A cost of null, 0 or "0" counts as none. Without a type the number is NaN, which differs from
  // 0 and passes, so the row checks activityType as well before it describes the cost.
  const hasCost = canRead("is_financial") && Number(activityType?.operationalCost) !== 0;

  /** The menu needs the height of the screen, and the page has it only once the menu is drawn. */
  const makeRoom = () => {
    // By the time the frame comes the group may have been taken off the page, hence the optional
    // call.
    if (isPhone) requestAnimationFrame(() => group.current?.scrollIntoView());
  };

  // The chooser's result is passed on as an updater. If A has 4 acres typed and B is added, A
  // keeps its 4 and B starts with its own acreage and no drawing. A crop that is taken out loses
  // its area, and starts afresh when it is chosen again.
  return (
    <div ref={group}>
      <FormGroup obstacle={demandValue("Field Crops", bulkAttributes.length)}>
        <LabelRow label="Field Crops">
          {canClear && (
            <Button color="primary" lightWeight link onClick={() => onChange([])}>
              Clear selection
            </Button>
          )}
          {!canClear && activityType && hasCost && (
            <span>Operational cost: {describeCost(activityType)}</span>
          )}
        </LabelRow>
        <ActivityCropChooser
          mode={mode}
          onChange={(crops) => onChange(keepAreas(crops))}
          onMenuOpen={makeRoom}
          selectedCrops={bulkAttributes.map(({ crop }) => crop)}
        />
        <FieldCropAcreageList bulkAttributes={bulkAttributes} onChange={onChange} />
      </FormGroup>
    </div>
  );
};
