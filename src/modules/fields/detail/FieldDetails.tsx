import { DetailsWidget } from "@/components/field/detail";
import { Attachments } from "./attachments/Attachments";
import type { FieldPartProps } from "./FieldPartProps";
import { FieldDetailsTable } from "./facts/FieldDetailsTable";

/** What was done on a field in the crop year, and what came of it. */
export const FieldDetails = ({ field, isMobile, onEdit }: FieldPartProps) => (
  <>
    <DetailsWidget
      title="Attachments"
      more="All attachments"
      moreUrl={`#fields/${field.id}/attachments`}
    >
      <Attachments fieldId={field.id} />
    </DetailsWidget>
    {isMobile && (
      <DetailsWidget title="Field Details">
        <FieldDetailsTable fieldId={field.id} onAddLandValue={onEdit} />
      </DetailsWidget>
    )}
  </>
);
