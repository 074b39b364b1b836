/*
 * Reads the farm's fields and chooses what the landing page shows: the list, an invitation to add
 * a first field, a loading notice or a failure. The header's button and the invitation share the
 * state here that opens the dialog for adding, while the crop dialog comes from a hook and is
 * placed at the end of the page. The address's query is passed on to the list untouched.
 */
import { useState } from "react";
import { useFieldData } from "@/collection/graphql/fields";
import { useRainOfNewFields } from "@/collection/graphql/weather";
import { useCropDialog } from "@/components/crop";
import { FieldsFailure } from "@/components/field/FieldsFailure";
import { Button } from "@/components/ro-ru/button";
import { Spacing } from "@/components/ro-ru/constants";
import { LoadingWrapper } from "@/components/ro-ru/feedback";
import { loadModal } from "@/components/ro-ru/modal";
import { Container, Content, ContentMain, Header } from "@/components/ro-ru/page";
import { CropYearPicker } from "@/components/ro-ru/picker";
import { kitStyleSheet } from "@/components/ro-ru/styles/kitStyleSheet";
import { usePermissions } from "@/hooks/usePermissions";
import { formatCount } from "@/lib/format";
import type { QueryParams } from "@/lib/query-string";
import { FieldsBlankSlate } from "./FieldsBlankSlate";
import { FieldViewContainer } from "./FieldViewContainer";

const ChooseMethodModal = loadModal(
  async () => (await import("../methods/ChooseMethodModal")).ChooseMethodModal,
);

interface FieldIndexProps {
  /** The query of the address, which names the first filters. */
  urlParams: QueryParams;
}

const styles = kitStyleSheet.create({
  controls: {
    alignItems: "center",
    display: "flex",
    flexWrap: "wrap",
    gap: Spacing.small,
    // All three fit beside each other on most phones.
    "@media (max-width: 30rem)": {
      gap: Spacing.xsmall,
      "> button": { paddingLeft: Spacing.small, paddingRight: Spacing.small },
    },
  },
});

/** The landing page: the farm's fields and how they do today. */
export const FieldIndex = ({ urlParams }: FieldIndexProps) => {
  const [{ createCrop }, cropDialog] = useCropDialog();
  const { fields, loading, totalAcreage, totalFieldCount } = useFieldData();
  useRainOfNewFields(fields);
  const { canWrite } = usePermissions();
  const [isAdding, setAdding] = useState(false);
  const addField = () => setAdding(true);

  // Fields decide before loading does, so a list at hand is shown even while loading is true. An
  // empty array is a farm without fields; undefined means that nothing was read, because that is
  // still under way or has failed.
  const renderBody = () => {
    if (fields?.length) return <FieldViewContainer allFields={fields} urlParams={urlParams} />;
    if (fields) return <FieldsBlankSlate onAddField={addField} />;
    return loading ? <LoadingWrapper loadingText="Loading fields…" /> : <FieldsFailure />;
  };

  // While the fields are undefined, those who may write see both buttons disabled, and the
  // description is left out rather than claiming 0 fields. On an empty farm "Add crop" goes, as
  // there is no field to put one on.
  return (
    <Container>
      <Header
        title="Fields"
        description={fields && `${formatCount(totalFieldCount, "field")}, ${totalAcreage} acres`}
      >
        <div className={kitStyleSheet.css(styles.controls)}>
          {canWrite("fields") && (
            <>
              {fields?.length !== 0 && (
                <Button color="primary" disabled={!fields} onClick={() => createCrop()}>
                  Add crop
                </Button>
              )}
              <Button color="primary" disabled={!fields} onClick={addField}>
                Add field
              </Button>
            </>
          )}
          <CropYearPicker />
        </div>
      </Header>
      <Content>
        <ContentMain fullWidth>{renderBody()}</ContentMain>
      </Content>
      {cropDialog}
      {isAdding && <ChooseMethodModal onClose={() => setAdding(false)} />}
    </Container>
  );
};
