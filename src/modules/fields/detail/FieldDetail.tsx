/*
 * Builds the page of one field: finds it by id among the loaded fields, settles the cases in which
 * it can't be shown, then lays out a header, a sidebar and a main column. Both columns get the
 * same field, view type, year and edit handler, so an edit started in either opens the one modal
 * kept here. The hooks stand before the early returns because React needs them called in the same
 * order on every render.
 */
import { upperFirst } from "lodash-es";
import { useEffect } from "react";
import { useFieldData } from "@/collection/graphql/fields";
import { FieldsFailurePage } from "@/components/field/FieldsFailure";
import { Button } from "@/components/ro-ru/button";
import { Spacing } from "@/components/ro-ru/constants";
import { LoadingWrapper, Redirect, RestrictedAccessWithHeader } from "@/components/ro-ru/feedback";
import { loadModal } from "@/components/ro-ru/modal";
import { Container, Content, ContentMain, ContentSidebar, Header } from "@/components/ro-ru/page";
import { CropYearPicker } from "@/components/ro-ru/picker";
import { kitStyleSheet } from "@/components/ro-ru/styles/kitStyleSheet";
import { narrow } from "@/components/ro-ru/styles/mediaQueries";
import { JointRetry } from "@/components/warning-banner";
import { useBoolean, useFeatureRedirect, usePermissions, useViewType } from "@/hooks";
import { useCurrentCropYear } from "@/hooks/cropYear";
import { AppInstance as App } from "@/layout/display";
import { formatAcres } from "@/lib/format";
import { FieldDetails } from "./FieldDetails";
import { FieldSidebar } from "./FieldSidebar";

/**
 * The dynamic import lets the modal's code be loaded apart from that of the page.
 */
const FieldEditModal = loadModal(
  async () => (await import("../edit/FieldEditModal")).FieldEditModal,
);

const { controls } = kitStyleSheet.create({
  controls: {
    alignItems: "center",
    display: "flex",
    flexWrap: "wrap",
    gap: Spacing.regular,
    justifyContent: "flex-end",
    [narrow]: { justifyContent: "space-between", width: "100%" },
  },
});

/** One field in the selected crop year. */
export const FieldDetail = ({ id }: { id: number }) => {
  const { executeGroupCreate, fields, loading } = useFieldData();
  useFeatureRedirect({ feature: "fields", skip: loading });
  const { canWrite } = usePermissions();
  const isMobile = useViewType() === "mobile";
  const [year] = useCurrentCropYear();
  const [isEditing, { on: openEditModal, off: closeEditModal }] = useBoolean();

  const field = fields?.find((field) => field.id === id);
  // Depends on the name alone, so a rename sets the title again and other changes to the field
  // don't.
  useEffect(() => {
    if (field?.name) App.setTitle(field.name);
  }, [field?.name]);

  // A field that is found is shown even while `loading` is true. Without it, a list that lacks
  // this id leads back to all fields, and no list at all after loading gives the failure page.
  if (!field) {
    if (loading) return <LoadingWrapper />;
    return fields ? <Redirect to="fields" /> : <FieldsFailurePage />;
  }
  // Comes after the search because the heading needs the field's name.
  if (!canWrite("fields")) return <RestrictedAccessWithHeader title={field.name} />;

  const acreage = formatAcres(field.acreage);
  // `upperFirst` turns a missing group into "", which is falsy, so both descriptions below fall
  // back to the acreage alone.
  const groupName = upperFirst(field.group?.name);
  const shared = { field, isMobile, onEdit: openEditModal, year };
  return (
    <Container>
      <Header
        title={isMobile ? undefined : upperFirst(field.name)}
        description={groupName ? [groupName, acreage] : acreage}
        fullWidth
      >
        <div className={kitStyleSheet.css(controls)}>
          <Button color="primary" hollow lightWeight onClick={openEditModal}>
            Edit field details
          </Button>
          <CropYearPicker />
        </div>
      </Header>
      <JointRetry>
        <Content>
          <ContentSidebar>
            <FieldSidebar
              {...shared}
              description={groupName ? `${groupName} - ${acreage}` : acreage}
            />
          </ContentSidebar>
          <ContentMain>
            <FieldDetails {...shared} />
          </ContentMain>
        </Content>
      </JointRetry>
      {isEditing && (
        <FieldEditModal createGroup={executeGroupCreate} fieldId={id} onClose={closeEditModal} />
      )}
    </Container>
  );
};
