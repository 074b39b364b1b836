import type { Reading } from "@/collection/graphql/useReading";

/** For a select whose options could not be read: it says so, and asks for them when it is opened. */
export const getRetryProps = (reading?: Pick<Reading<unknown>, "hasFailed" | "readAgain">) =>
  reading?.hasFailed
    ? {
        noOptionsMessage: () => "This list could not be loaded. Please try again.",
        onMenuOpen: () => {
          // Another failure leaves the message as it is.
          reading.readAgain().catch(() => {});
        },
        // What is chosen can't be named either.
        placeholder: "Could not be loaded",
      }
    : {};
