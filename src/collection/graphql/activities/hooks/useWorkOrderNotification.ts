import { prepareMutation } from "../../prepareMutation";
import { sendWorkOrderNotification } from "../mutations/sendWorkOrderNotification";

const send = prepareMutation(sendWorkOrderNotification);

/** Returns the way to tell people, named by their ids, of their work. */
export const useWorkOrderNotification = () => send;
