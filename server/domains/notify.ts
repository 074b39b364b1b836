import type { Visit } from "../visit.ts";

/** Leaves an alert for whoever has asked for the import. */
export const notify = ({ person, records }: Visit, title: string, body: string) => {
  records.create("UserNotification", {
    body,
    data: { isImport: true },
    title,
    type: "news",
    user: person.id,
  });
};
