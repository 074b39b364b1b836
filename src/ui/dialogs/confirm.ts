import { defaults } from "lodash-es";
import { ask } from "./ask";
import type { QuestionData } from "./Question";

const question = {
  title: "Are you sure?",
  confirm: "OK",
  cancel: "Cancel",
  message: "",
  warning: true,
};

/** Asks before something that can't be undone; rejects when the user cancels. */
export const confirm = (data: Partial<QuestionData>): Promise<void> =>
  ask(defaults({}, data, question));
