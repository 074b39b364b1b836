import { settings } from "@/lib/settings";
import { getNotificationTags, type NotifiedUser } from "./getNotificationTags";

/** What the program uses of the push service, whose plugin the phone app puts on the page. */
interface PushService {
  initialize(applicationId: string): void;
  login(externalId: string): void;
  logout(): void;
  User: {
    addEmail(email: string): void;
    addTags(tags: object): void;
    pushSubscription: { id?: string; token?: string; optIn(): void; optOut(): void };
  };
}

declare global {
  interface Window {
    plugins?: { OneSignal?: PushService };
  }
}

let isStarted = false;

/** Who signs in may be quicker than the launch of the app, and the service hears nothing before its start. */
const pushService = (): PushService => {
  const service = window.plugins?.OneSignal;
  if (!service) throw new Error("This app has no push notifications");
  if (!isStarted) service.initialize(settings.oneSignalAppId ?? "");
  isStarted = true;
  return service;
};

/** Starts the push service, once. */
export const oneSignalConfigure = (): void => {
  pushService();
};

export const oneSignalLogIn = (user: NotifiedUser) => {
  const service = pushService();
  service.login(String(user.id));
  service.User.addEmail(user.email);
  service.User.addTags(getNotificationTags(user));
};

export const oneSignalLogOut = () => {
  const service = pushService();
  service.User.pushSubscription.optOut();
  service.logout();
};

export const oneSignalOptIn = () => pushService().User.pushSubscription.optIn();

/** The device's push subscription. */
export const oneSignalInfo = () => {
  const { id, token } = pushService().User.pushSubscription;
  return { id, token };
};
