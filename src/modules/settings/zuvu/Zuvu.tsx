import { LoadingWrapper } from "@/components/ro-ru/feedback";
import { useCurrentEnterprise } from "@/hooks";
import { ZuvuForm } from "./ZuvuForm";

/** What the farm is called, and where it is. */
export const Zuvu = () => {
  const { currentEnterprise } = useCurrentEnterprise();
  return currentEnterprise ? <ZuvuForm enterprise={currentEnterprise} /> : <LoadingWrapper />;
};
