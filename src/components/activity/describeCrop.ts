import type { ActivityCrop } from "./form/ActivityFormData";

/** "Home stretch · 2021 Corn". */
export const describeCrop = ({ commodity, cropYear, field }: ActivityCrop): string =>
  [field?.name, `${cropYear} ${commodity.name}`].filter(Boolean).join(" · ");
