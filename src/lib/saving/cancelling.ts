let cancelling: AbortSignal | undefined;

/**
 * Begins work that the signal ends: what it deletes is not deleted any more then. A question can't hand
 * its signal through everything that deletes something, so each deletion asks for it as it begins, and
 * each saving as it is opened.
 */
export const runUntilCancelled = <Result>(signal: AbortSignal, work: () => Result): Result => {
  const outer = cancelling;
  cancelling = signal;
  try {
    return work();
  } finally {
    cancelling = outer;
  }
};

/** Only holds until the work first waits for something. */
export const getCancelSignal = (): AbortSignal | undefined => cancelling;
