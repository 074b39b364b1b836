/*
 * Sums up the worked acres against the full acres of the chosen crops and, once expanded, shows a
 * card for each crop. The list belongs to the caller: a card sends its change up through onChange,
 * and both sums are worked out anew from the list that comes back. The only state kept here is
 * whether the cards are open.
 */
import { keyBy } from "lodash-es";
import { type Dispatch, type SetStateAction, useMemo, useRef, useState } from "react";
import { useYearFieldCrops } from "@/collection/graphql/fieldCrops";
import { useFieldData } from "@/collection/graphql/fields";
import { Button } from "@/components/ro-ru/button";
import { BorderRadius, Borders, Spacing, Typography } from "@/components/ro-ru/constants";
import { leadToDoubt } from "@/components/ro-ru/form";
import { kitStyleSheet } from "@/components/ro-ru/styles/kitStyleSheet";
import { sumDecimals } from "@/lib/decimal";
import { formatDecimals } from "@/lib/format";
import type { ActivityBulkAttributes } from "../form/ActivityFormData";
import { readAcres } from "../form/prepareActivityForSave";
import { ActivityAreaCard } from "./ActivityAreaCard";

interface FieldCropAcreageListProps {
  bulkAttributes: readonly ActivityBulkAttributes[];
  onChange: Dispatch<SetStateAction<readonly ActivityBulkAttributes[]>>;
}

const styles = kitStyleSheet.create({
  box: { border: Borders.regular, borderRadius: BorderRadius.medium },
  summary: {
    alignItems: "center",
    display: "flex",
    fontSize: Typography.sizes.rg,
    gap: Spacing.regular,
    justifyContent: "space-between",
    padding: `${Spacing.xsmall} ${Spacing.small}`,
  },
  card: { borderTop: Borders.regular, padding: Spacing.small },
});

const { css } = kitStyleSheet;

/** Crops that are written for together are of one year, so their shapes are read at once. */
const AreaCards = ({ bulkAttributes, onChange }: FieldCropAcreageListProps) => {
  // The list must hold at least one entry, or reading first.crop would throw. FieldCropAcreageList
  // keeps to this by drawing the cards only while its list is not empty.
  const [first] = bulkAttributes;
  const { getCropById } = useYearFieldCrops(first.crop.cropYear);
  const { fields } = useFieldData();
  const fieldsById = useMemo(() => keyBy(fields, "id"), [fields]);
  // Works on the current list and not on the one of the last render, so two cards that change
  // before the next render don't undo each other. Entries of other crops are passed on as the same
  // objects.
  const changeOne = (cropId: number, changes: Partial<ActivityBulkAttributes>) =>
    onChange((current) =>
      current.map((attributes) =>
        attributes.crop.id === cropId ? { ...attributes, ...changes } : attributes,
      ),
    );

  return bulkAttributes.map((attributes) => {
    const { crop } = attributes;
    // The crop read for the year goes first, and the caller's own stands in while none is found.
    // That one may come without a field, so the id can be undefined and the card then gets no
    // field.
    const drawnCrop = getCropById(crop.id);
    const fieldId = (drawnCrop ?? crop).field?.id;
    return (
      <div key={crop.id} className={css(styles.card)}>
        <ActivityAreaCard
          {...attributes}
          drawnCrop={drawnCrop}
          field={fieldId === undefined ? undefined : fieldsById[fieldId]}
          onChange={(changes) => changeOne(crop.id, changes)}
        />
      </div>
    );
  });
};

/** With one decimal always: "15.8". */
const formatTotal = (acres: number) => formatDecimals(acres, 1, 1);

/** How much of the chosen crops is worked, with a card for each to change that. */
export const FieldCropAcreageList = ({ bulkAttributes, onChange }: FieldCropAcreageListProps) => {
  const box = useRef<HTMLDivElement>(null);
  const [isExpanded, setExpanded] = useState(false);
  const isEmpty = bulkAttributes.length === 0;
  // Emptying the list closes it, or the cards would spring open again with the next crop that is
  // chosen. React allows a state change while rendering if it is conditional: the check of
  // isExpanded ends the repetition after one round.
  if (isEmpty && isExpanded) setExpanded(false);

  // The worked acres may be typed text, so they pass through readAcres before they are added. With
  // crops of 10 and 5.8 acres, and 4 typed for the first, the line reads 9.8 of 15.8.
  const worked = sumDecimals(bulkAttributes.map(({ acreage }) => readAcres(acreage)));
  const total = sumDecimals(bulkAttributes.map(({ crop }) => readAcres(crop.acreage)));

  const toggle = () => {
    // Acres that are hidden can't be read once more before they are saved.
    if (!leadToDoubt(box.current)) setExpanded(!isExpanded);
  };

  return (
    <div ref={box} className={css(styles.box)}>
      <div className={css(styles.summary)}>
        <span>
          Area: {formatTotal(worked)} ac / {formatTotal(total)} ac
        </span>
        <Button
          aria-expanded={isExpanded}
          color="primary"
          disabled={isEmpty}
          icon={isExpanded ? "collapse" : "expand"}
          iconRight
          link
          onClick={toggle}
        >
          {isExpanded ? "Close" : "Edit area"}
        </Button>
      </div>
      {isExpanded && !isEmpty && <AreaCards bulkAttributes={bulkAttributes} onChange={onChange} />}
    </div>
  );
};
