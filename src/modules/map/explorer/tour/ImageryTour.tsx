import { type CSSProperties, type ReactNode, useState } from "react";
import { kitStyleSheet } from "@/components/ro-ru/styles/kitStyleSheet";
import { Pager } from "@/components/ui/pager";
import { plainButton } from "../plainButton";
import { TourPage } from "./TourPage";
import { tourPages } from "./tourPages";

interface ImageryTourProps {
  /** The link's text. */
  children?: ReactNode;
  style?: CSSProperties;
  /** Stands on the last page's button, which opens a help article. */
  completeText?: string;
  /** Leaves that button out. */
  hideComplete?: boolean;
}

const { link } = kitStyleSheet.create({
  link: {
    ...plainButton,
    justifySelf: "start",
    textDecoration: "underline",
  },
});

/** A link that opens a tour of what satellite pictures reveal. */
export const ImageryTour = ({
  children = "Learn More about Crop Health Imagery",
  style,
  completeText = "Learn More",
  hideComplete = false,
}: ImageryTourProps) => {
  const [isOpen, setOpen] = useState(false);
  return (
    <>
      <button
        type="button"
        className={kitStyleSheet.css(link)}
        onClick={() => setOpen(true)}
        style={style}
      >
        {children}
      </button>
      {isOpen && (
        <Pager>
          {tourPages.map((page) => (
            <TourPage
              key={page.title}
              {...page}
              completeText={hideComplete ? undefined : completeText}
              onClose={() => setOpen(false)}
            />
          ))}
        </Pager>
      )}
    </>
  );
};
