/*
 * Opens the file service's picker inside an empty div when mounted and closes it when unmounted.
 * The library is loaded only then. The key and options are read at opening, so later changes to
 * them don't reopen the picker.
 */
import { useEffect, useEffectEvent, useRef } from "react";
import { openPicker } from "@/components/ra-di";
import type { ViewType } from "@/hooks/useViewType";
import { type PickerProps, toError } from "./pickerOptions";

interface ServicePickerProps extends PickerProps {
  apiKey: string;
  viewType?: ViewType;
}

/** The file service's own upload pane. */
export const ServicePicker = ({
  apiKey,
  onError,
  onSuccess,
  options,
  viewType,
}: ServicePickerProps) => {
  const place = useRef<HTMLDivElement>(null);

  const open = useEffectEvent(async (container: HTMLElement) => {
    const { init, PickerDisplayMode } = await import("filestack-js");
    const { dropPane, inline } = PickerDisplayMode;
    return openPicker(init(apiKey), {
      ...options,
      container,
      displayMode: viewType === "mobile" ? dropPane : inline,
      onUploadDone: ({ filesUploaded }) => onSuccess({ filesUploaded }),
    });
  });
  const fail = useEffectEvent((reason: unknown) => onError?.(toError(reason)));

  useEffect(() => {
    if (!place.current) return;
    const opened = open(place.current);
    opened.catch((reason) => fail(reason));
    // The pane may go before the library has loaded, so closing waits for the opening. A failed
    // opening is already told by fail; the second handler only keeps this chain from rejecting
    // unhandled.
    return () => {
      opened.then(
        (picker) => picker.close(),
        () => "it never opened",
      );
    };
  }, []);

  return <div ref={place} style={{ height: viewType === "mobile" ? undefined : 300 }} />;
};
