import type { ReactNode } from "react";
import { useViewType, type ViewType } from "@/hooks/useViewType";

interface MediaAwareProps {
  media: ViewType;
  children: ReactNode;
}

/** Draws its children on the named medium only: `<MediaAware media="desktop">`. */
export const MediaAware = ({ media, children }: MediaAwareProps) =>
  useViewType() === media ? children : null;
