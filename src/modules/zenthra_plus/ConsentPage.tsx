/*
 * Shows a partner programme's request for access to the account and sends the user's yes or no
 * together with the token from the link. The answer goes through handleZenthraConsentSubmit, which
 * throws when the server refuses; the page then warns and lets the user try again. The decision is
 * kept apart from the progress of the request, so it outlives a failed try and afterwards picks
 * the closing text.
 */
import { useEffect, useState } from "react";
import { useZuvuAdvisorConfig } from "@/collection/graphql/advisor";
import { GET_CURRENT_ENTERPRISE } from "@/collection/graphql/enterprise";
import { readCurrent } from "@/collection/graphql/readCurrent";
import { Button } from "@/components/ro-ru/button";
import { Radio, RadioGroup } from "@/components/ro-ru/choice";
import { LoadingWrapper } from "@/components/ro-ru/feedback";
import { Container, Content, ContentMain, Header } from "@/components/ro-ru/page";
import { useWindow } from "@/hooks";
import { useWarning } from "@/hooks/useWarning";
import { AppInstance as App } from "@/layout/display";
import { explainFailure } from "@/lib/ajax";
import { handleZenthraConsentSubmit } from "./handleZenthraConsentSubmit";

/** How the page speaks of a programme without a name. */
const NAMELESS = "Your advisor program";

/**
 * Sending ends in "confirmed", or falls back to "asking" on a failure. Nothing leads out of
 * "confirmed" but leaving the page.
 */
type Progress = "asking" | "sending" | "confirmed";

interface ConfirmationProps {
  hasAccepted: boolean;
  programName: string;
}

const Confirmation = ({ hasAccepted, programName }: ConfirmationProps) => {
  // The address "/" has no hash, so assigning it loads the root anew instead of moving within the
  // page.
  const { location } = useWindow();
  return (
    <>
      <h2>{hasAccepted ? "Getting Started" : "Thank You For Confirming"}</h2>
      <p>
        {hasAccepted
          ? `Thank you for confirming access. Please continue the set up instructions for your ${programName} Graindel Zuvu account.`
          : `This account will not be shared with ${programName}. A support team member will contact you to help set up a separate Graindel Zuvu account.`}
      </p>
      <Button color="primary" onClick={() => location.assign("/")}>
        Ok
      </Button>
    </>
  );
};

/** Asks whether the partner's advisors may work with the farm's marketing. */
export const ConsentPage = ({ token }: { token: string }) => {
  // The default steps in only for an undefined name. A null or empty one would go into the texts
  // as it is.
  const { programName = NAMELESS } = useZuvuAdvisorConfig(true).data;
  // Undefined means that nothing is chosen yet. It must stay distinct from false, which is a
  // denial and may be sent.
  const [decision, setDecision] = useState<boolean>();
  const [progress, setProgress] = useState<Progress>("asking");
  const { takeBack, warn } = useWarning();

  // Runs again when the name changes, so that the title follows a name that comes after the first
  // drawing.
  useEffect(() => {
    App.setTitle(`${programName} Consent`);
  }, [programName]);

  const submit = async () => {
    // The button is disabled in this case too; the check also narrows the type to the boolean that
    // the request needs.
    if (decision === undefined) return;
    takeBack();
    setProgress("sending");
    try {
      await handleZenthraConsentSubmit({ consentDecision: decision, token });
      setProgress("confirmed");
      // The menu leads on too, and marketing shows the programme to its members alone.
      readCurrent(GET_CURRENT_ENTERPRISE, {}).catch(() => {});
    } catch (error) {
      // The decision is left as it was, so pressing the button again sends the same answer.
      setProgress("asking");
      // The server may give a reason of its own.
      const { message } = Object(error);
      // The explanation of explainFailure comes first, then the error's own message. With || an
      // empty message also gives way to the general text, as when the server answers 400 with {}.
      // Object() above lets even a thrown null be destructured.
      warn(explainFailure(error) ?? (message || "Failed to submit. Please try again later."));
    }
  };

  // Comparing with === leaves both choices unchecked while the decision is undefined; a mere test
  // for falsehood would show DENY as chosen from the start.
  const drawChoice = (accepts: boolean) => (
    <Radio
      checked={decision === accepts}
      label={
        <>
          I <b>{accepts ? "ACCEPT" : "DENY"}</b> the {programName} request to access my account
        </>
      }
      value={accepts ? "accept" : "deny"}
    />
  );

  return (
    <Container>
      <Header title={`${programName} Access`} />
      <Content>
        <ContentMain fullWidth>
          <LoadingWrapper isLoading={progress === "sending"}>
            {progress === "confirmed" ? (
              <Confirmation hasAccepted={decision === true} programName={programName} />
            ) : (
              <>
                <p>
                  {programName} is requesting access to your Graindel Zuvu account as part of your
                  program enrollment. By accepting this request, you are giving {programName} full
                  access to Contracts, Marketing, and Market Prices features and view-only access to
                  the Fields feature of your Graindel Zuvu account for the duration of your
                  participation in {programName}.
                </p>
                <RadioGroup
                  name="consent_radio"
                  onChange={({ value }) => setDecision(value === "accept")}
                >
                  {drawChoice(true)}
                  {drawChoice(false)}
                </RadioGroup>
                <Button color="primary" disabled={decision === undefined} onClick={submit}>
                  Submit
                </Button>
              </>
            )}
          </LoadingWrapper>
        </ContentMain>
      </Content>
    </Container>
  );
};
