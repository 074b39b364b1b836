/*
 * Shows the user's alert settings and saves the changed ones on demand. Edits gather in `changes`,
 * keyed by kind of alert, and are laid over the settings that were read, so the list shows the
 * unsaved state. Saving sends one request for each changed kind and then drops from `changes`
 * exactly those that went through. As long as something is left there, the leave guard is active.
 */
import { groupBy, keyBy, omitBy } from "lodash-es";
import { useState } from "react";
import { setUserSubscription, useNotificationSettings } from "@/collection/graphql/notifications";
import { Button } from "@/components/ro-ru/button";
import { ReadingView } from "@/components/ro-ru/feedback";
import { askToDiscard } from "@/components/ro-ru/record-form";
import { useAsyncFn, useEnterpriseFeature } from "@/hooks";
import { useLeaveGuard } from "@/hooks/useLeaveGuard";
import { notify } from "@/lib/channel";
import { Section } from "../Section";
import { AlertChoice, type Subscription } from "./AlertChoice";
import { AlertData, PARTNER_CATEGORY } from "./AlertData";

type Subscriptions = Record<string, Subscription>;

interface AlertListProps {
  subscriptions: Subscriptions;
  onChange: (subscription: Subscription) => void;
}

const AlertList = ({ onChange, subscriptions }: AlertListProps) => {
  const hasPartner = useEnterpriseFeature("zenthra_plus");
  // A kind without a subscription is dropped here, which is why the lookups by `type` further down
  // find one.
  const offered = AlertData.filter(
    ({ category, type }) => subscriptions[type] && (hasPartner || category !== PARTNER_CATEGORY),
  );
  // `groupBy` adds its keys as it meets them, so the headings follow the order of `AlertData`.
  return Object.entries(groupBy(offered, "category")).map(([category, alerts]) => (
    <div key={category}>
      <h3>{category}</h3>
      {alerts.map(({ description, type, ways }) => (
        <AlertChoice
          {...{ description, ways }}
          key={type}
          onChange={(changes) => onChange({ ...subscriptions[type], ...changes })}
          subscription={subscriptions[type]}
        />
      ))}
    </div>
  ));
};

/** How the user hears of what happens. */
export const Notifications = () => {
  const reading = useNotificationSettings();
  /** What is not saved yet, by the kind of alert. */
  const [changes, setChanges] = useState<Subscriptions>({});
  useLeaveGuard(Object.keys(changes).length > 0, askToDiscard);

  const [{ loading: isSaving }, save] = useAsyncFn(async () => {
    // Remembers the objects themselves, not their kinds. An edit made during the save puts a new
    // object under the same kind; that one is not in this set, so it stays in `changes` for the
    // next save.
    const saved = new Set<Subscription>();
    const requests = Object.values(changes).map(async (subscription) => {
      const { email, notificationType, options, push } = subscription;
      // Each request carries the complete state of its alert, so ticking just the email box still
      // sends `push` and `options` as they stand.
      await setUserSubscription({ email, notificationType, options, push });
      saved.add(subscription);
    });
    // Waits for every request even if one fails. With `Promise.all` the first failure would skip
    // the clean-up below, and alerts already stored would stay marked as unsaved.
    const outcomes = await Promise.allSettled(requests);
    // What has failed is still to be saved, and so is what was changed meanwhile.
    setChanges((current) => omitBy(current, (subscription) => saved.has(subscription)));
    // One failure is enough to withhold this message.
    if (outcomes.every(({ status }) => status === "fulfilled")) notify("Changes saved.");
  }, [changes]);

  return (
    <Section title="Alerts">
      <ReadingView of={reading} subject="Your alert settings">
        {({ subscriptions }) => (
          <>
            <AlertList
              onChange={(changed) =>
                setChanges((current) => ({ ...current, [changed.notificationType]: changed }))
              }
              subscriptions={{ ...keyBy(subscriptions, "notificationType"), ...changes }}
            />
            <Button color="primary" loading={isSaving} onClick={save}>
              Save Changes
            </Button>
          </>
        )}
      </ReadingView>
    </Section>
  );
};
