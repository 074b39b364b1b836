import { useEffect } from "react";
import { addressOf } from "@/lib/addressOf";
import { History } from "@/lib/history";
import type { TabProps } from "../tabs";
import { DataImportExport, isUploadId } from "./DataImportExport";

/** The farm's data as files. The address may open an upload at once. */
export const Data = ({ subroute }: TabProps) => {
  const initialModalId = isUploadId(subroute) ? subroute : undefined;
  useEffect(() => {
    if (initialModalId) History.navigate(addressOf.settings("data"), { replace: true });
  }, [initialModalId]);
  return <DataImportExport initialModalId={initialModalId} />;
};
