export { alert } from "./alert";
export { confirm } from "./confirm";
export type { QuestionData } from "./Question";
