export { ConnectModel } from "./ConnectModel";
export type { ModelForm } from "./useModelForm";
