/*
 * Reads one activity by its id and lays it out as a page, with the edit form on top when the
 * address asks for it. The read starts once AccessGate renders its child, and RecordView hands the
 * loaded activity down to the page. Children never alter the activity they are given: a logged
 * purchase or an edit that was not completed calls `onChange`, which reads the record again and so
 * renders everything anew. Whether the form is open is not held in state but follows from
 * `action`, so opening and closing it are both navigations.
 */
import { capitalize } from "lodash-es";
import { useEffect } from "react";
import { deleteActivity, GET_ACTIVITY } from "@/collection/graphql/activities";
import type { ActivityDetailFragment } from "@/collection/graphql/generated";
import { useReading } from "@/collection/graphql/useReading";
import { AccessGate } from "@/components/access";
import { primeActivityCache, WriteActivityWorkflow } from "@/components/activity";
import { activityDeletionPrompt } from "@/components/activity/list";
import { Button } from "@/components/ro-ru/button";
import { Spacing, Typography } from "@/components/ro-ru/constants";
import { RecordView } from "@/components/ro-ru/feedback";
import { Col, Row } from "@/components/ro-ru/grid";
import { Container, Header, Stack } from "@/components/ro-ru/page";
import { kitStyleSheet } from "@/components/ro-ru/styles/kitStyleSheet";
import { useConnectivityChange } from "@/hooks";
import { useCurrentCropYear } from "@/hooks/cropYear";
import { addressOf } from "@/lib/addressOf";
import { History } from "@/lib/history";
import { ActivityFacts } from "./ActivityFacts";
import { ActivitySidebar } from "./ActivitySidebar";
import { InputsListing } from "./InputsListing";
import { AARListing } from "./recordings/AARListing";

const styles = kitStyleSheet.create({
  /** The space between the columns where they stand below each other. */
  content: { fontSize: Typography.sizes.rg, rowGap: Spacing.large },
  /** Type and field may have long names, and nothing else names the page. */
  title: { lineHeight: 1.4, "> span": { maxWidth: "none", whiteSpace: "normal" } },
});

interface ActivityPageProps {
  activity: ActivityDetailFragment;
  isEditing: boolean;
  onChange: () => void;
}

const ActivityPage = ({ activity, isEditing, onChange }: ActivityPageProps) => {
  // `type` may be null, and the title then starts with "Unknown". `capitalize` also lowers the
  // letters after the first, while the field name is shown as stored, as in "Spraying at north
  // 40".
  const { field, id, inputs, irrigation, isAAR, recordings, type } = activity;
  const isOffline = !useConnectivityChange();
  const [cropYear] = useCurrentCropYear();
  // Runs after the first render and again when the chosen crop year changes. Nothing here waits
  // for the outcome, so a slow or failed load doesn't hold up the page.
  useEffect(() => {
    // The form asks by itself for what is missing then.
    primeActivityCache({ cropYear }).catch(() => {});
  }, [cropYear]);

  // The list is opened only once the deletion has gone through. The empty second handler takes a
  // rejection, so that the page, and a form that is open on it, stay where they are without an
  // unhandled promise.
  const remove = () =>
    activityDeletionPrompt(() => deleteActivity(id)).then(
      () => History.navigate("activity", { trigger: true }),
      () => {},
    );
  // Irrigation is kept apart from `inputs`, so an activity that only watered a field still gets
  // its listing. Recordings are drawn for an activity with `isAAR` set and are ignored otherwise.
  return (
    <Container>
      <Header
        style={styles.title}
        title={`${capitalize(type?.name ?? "Unknown")} at ${field.name}`}
      >
        <Button
          color="secondary"
          disabled={isOffline}
          replace
          route={addressOf.activityEditor(id)}
          trigger
        >
          Edit
        </Button>
      </Header>
      <Row className={kitStyleSheet.css(styles.content)}>
        <Col md={8}>
          <Stack space={Spacing.large}>
            <ActivityFacts activity={activity} />
            {(inputs.length > 0 || irrigation) && (
              <InputsListing activity={activity} onProductAdd={onChange} />
            )}
            {isAAR &&
              recordings.map((recording) => (
                <AARListing key={recording.id} recording={recording} />
              ))}
          </Stack>
        </Col>
        <Col md={4}>
          <ActivitySidebar activity={activity} />
        </Col>
      </Row>
      {isEditing && (
        <WriteActivityWorkflow
          activity={activity}
          onCompletion={({ activityDescriptor }) => {
            // Dropping the action from the address is what closes the form, whether the change was
            // saved or not. `replace` puts this address in the place of the form's, so that going
            // back doesn't open the form again.
            History.navigate(addressOf.activity(id), { replace: true, trigger: true });
            // The server may have refused the change, as somebody has deleted the activity.
            if (!activityDescriptor.wasCompleted) onChange();
          }}
          onDelete={remove}
        />
      )}
    </Container>
  );
};

interface ActivityDetailProps {
  /** "edit" opens the form. */
  action?: "edit";
  activityId: number;
}

const StoredActivity = ({ action, activityId }: ActivityDetailProps) => {
  // What inputs cost follows from purchases, which are logged elsewhere.
  const reading = useReading(GET_ACTIVITY, { variables: { id: activityId } });
  // What is shown stays when it can't be read anew.
  const refresh = () => reading.readAgain().catch(() => {});
  // The page is a function of the loaded data, so ActivityPage and the facts below it can rely on
  // an activity being there. An unknown id ends with the notice on the activity list.
  return (
    <RecordView
      list="activity"
      notice="The requested activity does not exist."
      of={reading}
      subject="This activity"
      title="Activity"
    >
      {({ activity }) => (
        <ActivityPage activity={activity} isEditing={action === "edit"} onChange={refresh} />
      )}
    </RecordView>
  );
};

/** One activity: what it was, what it took and what it cost. */
export const ActivityDetail = (props: ActivityDetailProps) => (
  <AccessGate featureName="activities" permissionName="activities" title="Activity">
    <StoredActivity {...props} />
  </AccessGate>
);
