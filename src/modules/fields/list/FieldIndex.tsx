import { useState } from "react";
import { useFieldData } from "@/collection/graphql/fields";
import { Button } from "@/components/ro-ru/button";
import { Spacing } from "@/components/ro-ru/constants";
import { LoadingWrapper } from "@/components/ro-ru/feedback";
import { loadModal } from "@/components/ro-ru/modal";
import { Container, Content, ContentMain, Header } from "@/components/ro-ru/page";
import { CropYearPicker } from "@/components/ro-ru/picker";
import { kitStyleSheet } from "@/components/ro-ru/styles/kitStyleSheet";
import { withCropMutation } from "@/hoc";
import { useCurrentCropYear } from "@/hooks/cropYear";
import { usePermissions } from "@/hooks/usePermissions";
import type { QueryParams } from "@/lib/query-string";
import { FieldsBlankSlate } from "./FieldsBlankSlate";
import { FieldsFailure } from "./FieldsFailure";
import { FieldViewContainer } from "./FieldViewContainer";

const ChooseMethodModal = loadModal(
  async () => (await import("../methods/ChooseMethodModal")).ChooseMethodModal,
);

interface FieldIndexProps {
  /** The address's query. */
  urlParams: QueryParams;
}

const styles = kitStyleSheet.create({
  controls: {
    alignItems: "center",
    display: "flex",
    gap: Spacing.small,
    // All three fit beside each other on most phones.
    "@media (max-width: 30rem)": {
      flexWrap: "wrap",
      gap: Spacing.xsmall,
      "> button": { paddingLeft: Spacing.small, paddingRight: Spacing.small },
    },
  },
});

const describe = ({ totalFieldCount, totalAcreage }: ReturnType<typeof useFieldData>) =>
  `${totalFieldCount} ${totalFieldCount === 1 ? "field" : "fields"}, ${totalAcreage} acres`;

/** The landing page: the farm's fields and how they do today. */
export const FieldIndex = withCropMutation<FieldIndexProps>(({ urlParams, createCrop }) => {
  const data = useFieldData();
  const { fields, loading } = data;
  const [year] = useCurrentCropYear();
  const { canWrite } = usePermissions();
  const [isAdding, setAdding] = useState(false);
  const addField = () => setAdding(true);

  const renderBody = () => {
    if (fields?.length) {
      return <FieldViewContainer {...data} fields={fields} urlParams={urlParams} year={year} />;
    }
    if (fields) return <FieldsBlankSlate onAddField={addField} />;
    return loading ? <LoadingWrapper loadingText="Loading fields…" /> : <FieldsFailure />;
  };

  return (
    <Container>
      <Header title="Fields" description={fields && describe(data)}>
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
      {isAdding && <ChooseMethodModal onClose={() => setAdding(false)} />}
    </Container>
  );
});
