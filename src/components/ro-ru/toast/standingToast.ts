import type { ToastStatus } from "./Toast";

export type Notice = { message: string };
export type ShownToast = { notice: Notice; status: ToastStatus };

/** Outlives the page when that is drawn anew, as after a new password has signed its user in. */
export const standingToast: { current: ShownToast | null } = { current: null };
