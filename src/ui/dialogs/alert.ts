import { defaults } from "lodash-es";
import { ask } from "./ask";
import type { QuestionData } from "./Question";

/** Shows a message until the user has answered it. */
export const alert = (data: Partial<QuestionData>): Promise<void> =>
  ask(defaults({}, data, { title: "Hey there!", confirm: "OK", message: "", warning: false }));
