import { pickBy } from "lodash-es";
import { track } from "./analytics";

type Values = Record<string, unknown>;

interface Declaration {
  /** Properties that each fire fills. */
  dynamic?: readonly string[];
  /** Sent as declared; a list tells the texts that the property may take. */
  [property: string]: string | readonly string[] | undefined;
}

interface Use {
  /** Also send what each value was at the fire before: "previous_x" beside "current_x". */
  deltas?: boolean;
}

export interface AnalyticsEvent {
  options: Declaration;
  /** Fills the properties that the event declares; empty values fill nothing. */
  set(values?: Values | null, use?: Use): void;
  /** Sends the event, with these values if there are any. */
  track(values?: Values | null, use?: Use): void;
}

const declaredProperties = ({ dynamic = [], ...fixed }: Declaration): Values => ({
  ...fixed,
  ...Object.fromEntries(dynamic.map((property) => [property, null])),
});

/** Declares something that users do, for the analytics service. */
export const eventFactory = (name: string, options: Declaration = {}): AnalyticsEvent => {
  if (!name) throw new Error("must pass name and options");

  const declared = declaredProperties(options);
  let properties = declared;
  /** The last values of the delta form, for the next fire's "previous_" properties. */
  let last: Values = {};

  const withDeltas = (values: Values): Values => {
    const entries = Object.entries(values).flatMap(([property, value]) => [
      [`previous_${property}`, last[property]],
      [`current_${property}`, value],
    ]);
    last = { ...last, ...pickBy(values) };
    return Object.fromEntries(entries);
  };

  const set: AnalyticsEvent["set"] = (values, { deltas = false } = {}) => {
    if (!values) return;
    const next = deltas ? withDeltas(values) : values;
    properties = Object.fromEntries(
      Object.entries(properties).map(([property, value]) => [property, next[property] || value]),
    );
  };

  return {
    options,
    set,
    track(values, use) {
      set(values, use);
      track(name, properties);
      // A later fire must not send this one's ids again.
      properties = declared;
    },
  };
};
