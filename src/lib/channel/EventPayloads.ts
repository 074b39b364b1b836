interface Notice {
  message: string;
}

/** What the application's own events carry. */
interface EventPayloads {
  /** "app": the session and the farm are known, so screens may be shown. */
  ready: undefined;
  /** "app": the screen of the present address could not be opened. */
  failure: undefined;
  /** "app": the server refused a change. */
  refused: undefined;
  /** "documentTitle": the new title; none for the bare product name. */
  update: string | undefined;
  /** "modal": a modal was put on the page, or taken off. */
  open: undefined;
  close: undefined;
  /** "toast": notices for the user. */
  warn: Notice;
  error: Notice;
  success: Notice;
  /** "toast": the same notice is no longer true. */
  settled: Notice;
}

export type PayloadOf<Event extends string> = Event extends keyof EventPayloads
  ? EventPayloads[Event]
  : unknown;
