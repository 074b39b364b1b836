/*
 * Turns the last part of an address into a full page about one field. The aspect is looked up in
 * the table of aspects, which supplies the title, the body and the optional controls, while the
 * field itself is read here for its name and acreage. Nothing of the page is drawn before the
 * field is there. The body sits behind its own permission, and the controls behind the right to
 * change.
 */
import { useEffect } from "react";
import { useFieldAccess } from "@/collection/graphql/fields";
import { AccessGate } from "@/components/access";
import { FieldsFailurePage } from "@/components/field/FieldsFailure";
import { Spacing } from "@/components/ro-ru/constants";
import { LoadingWrapper } from "@/components/ro-ru/feedback";
import { Container, Content, ContentMain, Header } from "@/components/ro-ru/page";
import { kitStyleSheet } from "@/components/ro-ru/styles/kitStyleSheet";
import { largeText } from "@/components/ro-ru/styles/mediaQueries";
import { useFeatureRedirect, usePermissions } from "@/hooks";
import { AppInstance as App } from "@/layout/display";
import { addressOf } from "@/lib/addressOf";
import { formatAcres } from "@/lib/format";
import { aspects } from "./aspects";
import { FieldHeat } from "./FieldHeat";

const { controls } = kitStyleSheet.create({
  controls: {
    alignItems: "center",
    display: "flex",
    gap: Spacing.regular,
    [largeText]: { flexWrap: "wrap" },
  },
});

interface FieldAspectProps {
  /** The last part of the address, as "yield". */
  aspect: string;
  fieldId: number;
}

/** All that is known of one side of a field. */
export const FieldAspect = ({ aspect, fieldId }: FieldAspectProps) => {
  // The own-property check keeps out names every object inherits: without it, "constructor" would
  // find a function and pass as an aspect.
  const known = Object.hasOwn(aspects, aspect) ? aspects[aspect] : undefined;
  if (!known) throw new Error(`Unknown aspect: "${aspect}"`);

  const { Body, changes, Controls, permissionName = "fields", title } = known;
  const { field, isUnread, loading } = useFieldAccess(fieldId);
  // Skipped while the field is loading, so that nobody is sent away before the answer is in.
  useFeatureRedirect({ feature: "fields", skip: loading });
  // Needed only for controls that name a `changes` permission; those without one, as the year
  // picker of "rainfall", are shown to everybody who gets here.
  const { canWrite } = usePermissions();
  useEffect(() => {
    if (field?.name) App.setTitle(`${title} on ${field.name}`);
  }, [field?.name, title]);
  if (!field) return isUnread ? <FieldsFailurePage /> : <LoadingWrapper />;

  const shared = { fieldId, fieldName: field.name };
  const page = (
    <Container>
      <Header
        backLink={addressOf.field(fieldId)}
        description={formatAcres(field.acreage)}
        title={`${title} at ${field.name}`}
      >
        {Controls && (!changes || canWrite(changes)) && (
          <div className={kitStyleSheet.css(controls)}>
            <Controls {...shared} />
          </div>
        )}
      </Header>
      <Content>
        <ContentMain fullWidth>
          <AccessGate permissionName={permissionName}>
            <Body {...shared} />
          </AccessGate>
        </ContentMain>
      </Content>
    </Container>
  );
  // The provider goes around the whole page, because the heat dropdown in the header and the chart
  // in the body have to share one range.
  return aspect === "gdd" ? <FieldHeat fieldId={fieldId}>{page}</FieldHeat> : page;
};
