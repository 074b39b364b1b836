/*
 * Shows a field's land value as a total or per acre, or a "Set" link when there is none. Without
 * the right to read agreements it renders nothing, the term included.
 */
import type { FieldDetailFragment } from "@/collection/graphql/generated";
import { Button } from "@/components/ro-ru/button";
import { Definition } from "@/components/ro-ru/display";
import { usePermissions } from "@/hooks";
import { currency } from "@/lib/marketing-format";

interface EstimatedLandValueProps {
  field: Pick<FieldDetailFragment, "landValuePerAcre" | "landValueRate" | "landValueTotal">;
  onAddLandValue: () => void;
}

const describeValue = ({
  landValuePerAcre,
  landValueRate,
  landValueTotal,
}: EstimatedLandValueProps["field"]) => {
  // Number gives 0 or NaN for null, undefined, "0" and text that is no number, so each of these
  // leads to the "Set" link, even if a rate is given.
  if (!landValueRate || !Number(landValuePerAcre)) return null;
  return landValueRate === "TOTAL"
    ? currency(landValueTotal)
    : `${currency(landValuePerAcre)} / ac`;
};

/** What a field's land is worth, for people who may know. */
export const EstimatedLandValue = ({ field, onAddLandValue }: EstimatedLandValueProps) => {
  const { canRead } = usePermissions();
  if (!canRead("agreements")) return null;
  return (
    <Definition term="Estimated land value">
      {describeValue(field) ?? (
        <Button color="primary" link onClick={onAddLandValue} size="mn">
          Set
        </Button>
      )}
    </Definition>
  );
};
