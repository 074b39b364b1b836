import { useEffect, useState } from "react";
import { fileClient } from "@/components/ra-di";
import type { MachineKind } from "./constants";
import { isLocalIcon } from "./stockIcons";

const getFolder = (type: MachineKind) => `/images/resources/${type}s`;

/** The address of a machine's picture. A photo is asked for first; until then the former one stays. */
export const useEquipmentImage = (
  type: MachineKind,
  identifier: string | null | undefined,
  size: number,
): string => {
  const unknown = `${getFolder(type)}/unknown.png`;
  const [photo, setPhoto] = useState(unknown);
  const isStock = isLocalIcon(identifier);

  // biome-ignore lint/correctness/useExhaustiveDependencies: only another picture is looked up anew
  useEffect(() => {
    if (isStock) return;
    let isCurrent = true;
    const show = (address: string) => isCurrent && setPhoto(address);
    const findPhoto = async () => {
      if (!identifier) return unknown;
      const { mimeType } = await fileClient.getMetadata(identifier);
      return mimeType?.startsWith("image/")
        ? fileClient.getImagePreviewUrl(identifier, { height: size, width: size })
        : unknown;
    };
    findPhoto().then(show, () => show(unknown));
    return () => {
      isCurrent = false;
    };
  }, [identifier]);

  return isStock ? `${getFolder(type)}/${identifier}` : photo;
};
