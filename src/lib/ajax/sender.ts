import { EventChannel } from "@/lib/channel";

let sender: number | undefined;

/** The person who signed in on this page: what it asks and sends is meant for that person's farm alone. */
export const getSender = (): number | undefined => sender;

/** Another tab may sign somebody else in; the page still shows the first person's records. */
export const rememberSender = (id: number): void => {
  sender ??= id;
};

export const forgetSender = (): void => {
  sender = undefined;
};

/** The header by which the server knows for whom a request is meant. It refuses all others. */
export const nameSender = (): Record<string, string> =>
  sender ? { "X-User-Id": String(sender) } : {};

/**
 * Who is refused may have been signed out, have lost a right, or somebody else was signed in. On that
 * person's farm, the records of this page are missing. So the session asks who is there.
 */
export const tellOfRefusal = ({ status }: { status?: number }): void => {
  if (status === 403 || status === 404) void EventChannel.getChannel("app").fire("refused");
};
