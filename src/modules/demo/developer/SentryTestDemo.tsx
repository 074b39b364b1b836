/*
 * Offers two failures on purpose, one thrown in a click handler and one thrown in an effect. They
 * take different ways through React: an error boundary catches errors from rendering and effects,
 * but not those from event handlers. The click error therefore leaves the section as it is, while
 * the other one replaces it with the fallback text. Without a Sentry DSN in the settings there is
 * only a notice.
 */
import { useEffect, useState } from "react";
import { Button } from "@/components/ro-ru/button";
import { Spacing } from "@/components/ro-ru/constants";
import { ErrorBoundary } from "@/components/ro-ru/feedback";
import { Stack } from "@/components/ro-ru/page";
import { settings } from "@/lib/settings";
import { Section } from "./Section";

const LifecycleError = () => {
  // Effects run after the component has been mounted, so this error comes from the lifecycle and
  // not from rendering.
  useEffect(() => {
    throw new Error("Lifecycle Error");
  }, []);
  return <p>This will never be reached</p>;
};

const throwOnClick = () => {
  throw new Error("OnClick Error");
};

/** Failures on purpose, to see them arrive where errors are reported. */
export const SentryTestDemo = () => {
  // Stands before the early return because React needs the same hooks in the same order at each
  // render.
  const [isFailing, setFailing] = useState(false);
  if (!settings.sentryDsn) {
    return <p>Sentry has not been configured in this environment. No tests are available.</p>;
  }
  return (
    <>
      <p>
        <strong>SENTRY_ENVIRONMENT</strong>: <code>{settings.sentryEnvironment}</code>
      </p>
      <Section title="Custom exceptions">
        <ErrorBoundary fallback="An error has occurred">
          <Stack space={Spacing.xsmall}>
            <div>
              <Button onClick={throwOnClick}>Basic onClick Error</Button>
            </div>
            <div>
              <Button onClick={() => setFailing(true)}>Show Lifecycle Error Component</Button>
            </div>
            {isFailing && <LifecycleError />}
          </Stack>
        </ErrorBoundary>
      </Section>
    </>
  );
};
