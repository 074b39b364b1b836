/*
 * Declares the onboarding events; the first two carry no properties.
 */
import { eventFactory } from "../eventFactory";

export const ONBOARDING_FIRST_FIELD_ADD = eventFactory(
  "Onboarding: Fields Blank Slate Create Field Press",
);

export const ONBOARDING_VIEWED_FIRST_FIELD_REPORT = eventFactory(
  "Onboarding: First Field Report Viewed",
);

/**
 * The context is not fixed here, so the caller has to pass it.
 */
export const ONBOARDING_SURVEY_SUBMIT = eventFactory("Interest Survey Submitted", {
  dynamic: ["context", "properties"],
});
