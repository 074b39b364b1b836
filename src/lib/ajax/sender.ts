import { EventChannel } from "@/lib/channel";

let sender: number | undefined;

/** The person who signed in on this page: what it sends is meant for that person's farm alone. */
export const getSender = (): number | undefined => sender;

/** Another tab may sign somebody else in; the page still shows the first person's records. */
export const rememberSender = (id: number): void => {
  sender ??= id;
};

export const forgetSender = (): void => {
  sender = undefined;
};

/** The header by which the server knows for whom a change is meant. It refuses all others. */
export const nameSender = (): Record<string, string> =>
  sender ? { "X-User-Id": String(sender) } : {};

/**
 * Who is refused may have been signed out, have lost a right, or somebody else was signed in: the
 * session asks then.
 */
export const tellOfRefusal = ({ status }: { status?: number }): void => {
  if (status === 403) void EventChannel.getChannel("app").fire("refused");
};
