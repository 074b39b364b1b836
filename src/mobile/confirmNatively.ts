import { callPlugin } from "./callPlugin";
import { isFullWeb } from "./isFullWeb";
import { isModernBridge } from "./isModernBridge";

interface Question {
  title: string;
  message: string;
  okButtonTitle: string;
  cancelButtonTitle: string;
}

/** Asks in the phone's own dialog; some apps can only show the web view's, with the title alone. */
export const confirmNatively = async (question: Question): Promise<boolean> => {
  if (!(await isFullWeb()) && isModernBridge) return window.confirm(question.title);
  const plugin = isModernBridge ? "Dialog" : "Modals";
  return (await callPlugin<{ value: boolean }>(plugin, "confirm", question)).value;
};
