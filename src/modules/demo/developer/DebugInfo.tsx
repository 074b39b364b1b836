/*
 * Lists facts about the connection, platform, user and browser, and offers a button that raises an
 * error on purpose. `SessionInfo` gathers the values from hooks and the device, and `Facts` prints
 * each group as pairs of term and value. Some values change or arrive while the section is open,
 * and are then drawn anew.
 */
import { useEffect, useState } from "react";
import { Button } from "@/components/ro-ru/button";
import { Spacing, Typography } from "@/components/ro-ru/constants";
import { kitStyleSheet } from "@/components/ro-ru/styles/kitStyleSheet";
import { useAuth } from "@/context/auth";
import { useConnectivityChange } from "@/hooks";
import { useAsync } from "@/hooks/useAsync";
import { settings } from "@/lib/settings";
import { deviceGetInfo, getPlatform, isNative } from "@/mobile";
import { Section } from "./Section";

const styles = kitStyleSheet.create({
  facts: {
    display: "grid",
    fontSize: Typography.sizes.mn,
    gap: Spacing.xxsmall,
    gridTemplateColumns: "auto minmax(0, 1fr)",
    margin: 0,
  },
  value: { fontFamily: "monospace", margin: 0, overflowX: "auto", textAlign: "right" },
});

/**
 * The value may be of any type, as `Facts` turns it into text.
 */
type Fact = [term: string, value: unknown];

/**
 * The term is also the key, so it has to be unique within its list. The wrapping div carries that
 * key, and `display: "contents"` takes it out of the layout so that dt and dd fill the grid's two
 * columns. Only null and undefined become "--"; false is printed as "false".
 */
const Facts = ({ facts, title }: { facts: Fact[]; title: string }) => (
  <Section title={title}>
    <dl className={kitStyleSheet.css(styles.facts)}>
      {facts.map(([term, value]) => (
        <div key={term} style={{ display: "contents" }}>
          <dt>{term}: </dt>
          <dd className={kitStyleSheet.css(styles.value)}>{String(value ?? "--")}</dd>
        </div>
      ))}
    </dl>
  </Section>
);

/** Asked for again and again, as some browsers don't tell of each change. */
const useNavigatorOnLine = () => {
  const [isOnLine, setOnLine] = useState(navigator.onLine);
  useEffect(() => {
    // Asks once a second. While the answer stays the same, React skips the update, so this costs
    // next to nothing.
    const timer = setInterval(() => setOnLine(navigator.onLine), 1000);
    // Without this the timer would go on after the section is gone.
    return () => clearInterval(timer);
  }, []);
  return isOnLine;
};

const SessionInfo = () => {
  const { currentUser } = useAuth();
  const isNavigatorOnLine = useNavigatorOnLine();
  const isOnline = useConnectivityChange();
  const isPhoneApp = isNative();
  // Only the phone app asks the device; on the web this resolves to undefined.
  const device = useAsync(async () => (isPhoneApp ? deviceGetInfo() : undefined), [isPhoneApp]);
  const platform = getPlatform();
  // A list of one fact or none, to be spread into the others. On the web the row is left out,
  // while in the app it shows "--" until the device has answered.
  const withVersion = (term: string): Fact[] =>
    isPhoneApp ? [[term, device.value?.osVersion]] : [];

  // The browser's own idea of being online stands beside the app's, so that a difference between
  // them can be seen.
  return (
    <>
      <Facts
        title="Status"
        facts={[
          ["origin", window.location.origin],
          ["navigator.onLine", isNavigatorOnLine],
          ["isOnline\u00a0(internal)", isOnline],
          ["version", settings.clientVersion ?? "dev"],
        ]}
      />
      <Facts
        title="Platform info"
        facts={[
          ["Is Web", !isPhoneApp],
          ["Is Mobile", isPhoneApp],
          ["Is Android", platform === "android"],
          ["Is IOS", platform === "ios"],
          ["Is Native", isPhoneApp],
          ["Platform", platform],
          ...withVersion("OS Version"),
        ]}
      />
      <Facts
        title="User info"
        facts={[
          ["Name", currentUser?.name],
          ["Email", currentUser?.email],
          ["id", currentUser?.id],
          ["enterpriseId", currentUser?.enterpriseId],
          ["landingPage", currentUser?.landingPage],
        ]}
      />
      <Facts
        title="Operating system"
        facts={[
          ["name", platform],
          ...withVersion("os version"),
          ["userAgent", navigator.userAgent],
        ]}
      />
    </>
  );
};

/** Nobody defines it: calling it is the failure to be reported. */
declare const sentryErrorTest: () => void;

const SentryErrorTest = () => {
  const [isFailing, setFailing] = useState(false);
  // The click only sets the state, and the call follows in an effect. React passes errors from
  // effects to its error boundaries, but not those from event handlers, so this failure takes the
  // path of a broken component. On the first drawing `isFailing` is false and nothing happens.
  useEffect(() => {
    if (isFailing) sentryErrorTest();
  }, [isFailing]);
  return (
    <Button color="secondary" icon="error" onClick={() => setFailing(true)}>
      Trigger Sentry error
    </Button>
  );
};

/** What a tester tells the makers about his session. */
export const DebugInfo = () => (
  <Section title="Debug Info">
    <SessionInfo />
    <SentryErrorTest />
  </Section>
);
