import type { PickerOptions } from "filestack-js";
import type { ViewType } from "@/hooks/useViewType";
import { withViewType } from "@/hooks/withViewType";
import { settings } from "@/lib/settings";
import { DropZone } from "./DropZone";
import { defaultPickerOptions, type UploadResult } from "./pickerOptions";
import { ServicePicker } from "./ServicePicker";

interface InlineFilePickerProps {
  /** The file service's key; that of the program unless given. */
  apiKey?: string;
  onError?: (error: Error) => void;
  onSuccess: (result: UploadResult) => void;
  /** By the file service's names; each replaces the default of its name. */
  pickerOptions?: PickerOptions;
  viewType?: ViewType;
}

/** An upload pane in a page. */
export const InlineFilePicker = withViewType(
  ({ apiKey, pickerOptions, ...picker }: InlineFilePickerProps) => {
    const key = apiKey || settings.filePickerKey;
    const options = { ...defaultPickerOptions, ...pickerOptions };
    if (!key) return <DropZone {...picker} options={options} />;
    return <ServicePicker {...picker} apiKey={key} options={options} />;
  },
);
