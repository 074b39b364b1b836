import type { DefaultContext } from "@apollo/client";
import type { Change } from "@/lib/saving";

/** What the data client has to know of a form's change. Without one the change stands alone. */
export const describeChange = (change?: Change): DefaultContext | undefined =>
  change && {
    fetchOptions: { signal: change.signal },
    headers: change.headers,
    isMarked: change.isMarked,
    topic: change.topic,
  };
