const withTiming =
  (timing: string) =>
  (property = "all", duration = "500ms", delay = "0ms"): string =>
    `${property} ${duration} ${delay} ${timing}`;

const fastOutSlowIn = withTiming("cubic-bezier(0.4, 0, 0.2, 1)");

/** Each builds a transition text from a property, a duration and a delay. */
export const Transitions = {
  easeOut: withTiming("ease-out"),
  easeInOut: withTiming("ease-in-out"),
  easeIn: withTiming("ease-in"),
  fastOutSlowIn,
  linearOutSlowIn: withTiming("cubic-bezier(0, 0, 0.2, 1)"),
  fastOutLinearIn: withTiming("cubic-bezier(0.4, 0, 1, 1)"),
  Standard: fastOutSlowIn,
} as const;
