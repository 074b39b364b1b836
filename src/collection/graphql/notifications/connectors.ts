/*
 * Makes a connector for components out of the notifications hook.
 */
import { connect } from "@/hooks/connect";
import { useNotifications } from "./hooks/useNotifications";

export const withNotifications = connect(useNotifications);
