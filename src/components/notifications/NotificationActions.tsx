/*
 * Gives an alert at most one control: a link for news with an accepted address, or a button when
 * getActionText has a text for it.
 */
import type { UserNotification } from "@/collection/graphql/notifications";
import { Button } from "@/components/ro-ru/button";
import { isSafeAddress } from "@/lib/isSafeAddress";
import { getActionText } from "./getActionText";
import { redirectToAlert } from "./redirectToAlert";

/** The way from an alert to what it is about. */
export const NotificationActions = ({ notification }: { notification: UserNotification }) => {
  const { data, type } = notification;
  // The data is untyped, so the address is tested at run time. News with a javascript: address
  // fails here, has no text below either, and draws nothing.
  if (type === "news" && typeof data?.url === "string" && isSafeAddress(data.url)) {
    return (
      <Button color="primary" link href={data.url} target="_blank" rel="noopener">
        Learn More
      </Button>
    );
  }

  const text = getActionText(notification);
  if (!text) return null;
  return (
    <Button color="primary" link onClick={() => redirectToAlert(notification)}>
      {text}
    </Button>
  );
};
