import type { Client, PickerOptions } from "filestack-js";
import { fetchInTime } from "@/lib/ajax";

/**
 * Opens the file service's own choice of files. Its package waits for ever for a script that can't be had,
 * in all later tries too. So the script is fetched into the browser's cache before the package asks for it.
 */
export const openPicker = async (client: Client, options: PickerOptions) => {
  const { ok, status } = await fetchInTime(client.session.urls.pickerUrl, {}, { whole: true });
  if (!ok) throw new Error(`The file service answered ${status}`);
  const picker = client.picker(options);
  await picker.open();
  return picker;
};
