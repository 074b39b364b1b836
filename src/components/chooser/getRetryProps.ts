interface ReadList {
  error?: unknown;
  refetch: () => Promise<unknown>;
}

/** For a select whose options could not be read: it says so, and asks for them when it is opened. */
export const getRetryProps = ({ error, refetch }: ReadList) =>
  error
    ? {
        noOptionsMessage: () => "This list could not be loaded. Please try again.",
        onMenuOpen: () => {
          // Another failure leaves the message as it is.
          refetch().catch(() => {});
        },
        // What is chosen can't be named either.
        placeholder: "Could not be loaded",
      }
    : {};
