/*
 * Keeps the map's room in the form at half the window's height, whether the map is still loading
 * or already there.
 */
import type { ReactNode } from "react";
import { LoadingWrapper } from "@/components/ro-ru/feedback";
import { kitStyleSheet } from "@/components/ro-ru/styles/kitStyleSheet";

interface CropMapFrameProps {
  isLoading?: boolean;
  children?: ReactNode;
}

/**
 * The column range 1 / -1 runs from the grid's first line to its last.
 */
const { frame } = kitStyleSheet.create({
  frame: { gridColumn: "1 / -1", height: "50vh", minHeight: "50vh" },
});

/** The room that the crop's map takes below the form's fields. */
export const CropMapFrame = ({ isLoading = false, children }: CropMapFrameProps) => (
  <div className={kitStyleSheet.css(frame)}>
    <LoadingWrapper isLoading={isLoading} loadingText="Loading map...">
      {children}
    </LoadingWrapper>
  </div>
);
