/*
 * Draws one page of a tour as a modal: a picture, a heading, a text and a footer for moving
 * between pages. The component keeps no state: the position comes in as `currentPage` and
 * `totalPages`, and the moving is left to `onBack` and `onNext`. The right side of the footer
 * holds Next until the last page, where a link to the help address can take its place.
 */
import { Button } from "@/components/ro-ru/button";
import { Spacing } from "@/components/ro-ru/constants";
import { CloseX } from "@/components/ro-ru/icon";
import { Modal, ModalBody, ModalFooter, ModalHeader, ModalTitle } from "@/components/ro-ru/modal";
import { kitStyleSheet } from "@/components/ro-ru/styles/kitStyleSheet";
import type { PageProps } from "@/components/ui/pager";
import { imagerySettings } from "@/lib/settings";

/**
 * The paging props are optional, so a page can stand alone: both numbers then fall back to 1,
 * which disables Previous and makes it the last page.
 */
interface TourPageProps extends Partial<PageProps> {
  image: string;
  title: string;
  description: string;
  /** Stands on the last page's button; without it there is none. */
  completeText?: string;
  onClose: () => void;
}

const styles = kitStyleSheet.create({
  picture: { aspectRatio: "2", display: "block", height: "auto", width: "100%" },
  title: { marginTop: Spacing.regular },
  description: { margin: 0, textAlign: "left" },
  footer: {
    alignItems: "center",
    display: "grid",
    gridTemplateColumns: "1fr auto 1fr",
    "> :first-child": { justifySelf: "start" },
    "> :last-child": { justifySelf: "end" },
  },
});

/** One thing that a satellite picture has revealed. */
export const TourPage = ({
  image,
  title,
  description,
  completeText,
  currentPage = 1,
  totalPages = 1,
  onBack,
  onNext,
  onClose,
}: TourPageProps) => {
  // On page 2 of 4 the footer offers Next, on page 4 of 4 the help link if it has a text. The span
  // around them is drawn even when empty: the grid needs a third child, or the page count would
  // become the last one and move to the end.
  const isLast = currentPage === totalPages;
  const { css } = kitStyleSheet;
  return (
    <Modal width={700}>
      <ModalHeader>
        <ModalTitle>What is Your Satellite Imagery Showing You?</ModalTitle>
        <CloseX onClick={onClose} />
      </ModalHeader>
      <ModalBody>
        <img className={css(styles.picture)} src={image} alt="" />
        <h3 className={css(styles.title)}>{title}</h3>
        <p className={css(styles.description)}>{description}</p>
      </ModalBody>
      <ModalFooter className={css(styles.footer)}>
        <Button disabled={currentPage === 1} onClick={onBack}>
          Previous
        </Button>
        <span>
          {currentPage} of {totalPages}
        </span>
        <span>
          {!isLast && (
            <Button color="primary" onClick={onNext}>
              Next
            </Button>
          )}
          {isLast && completeText && (
            <Button
              color="primary"
              href={imagerySettings.helpUrl}
              rel="noopener noreferrer"
              target="_blank"
            >
              {completeText}
            </Button>
          )}
        </span>
      </ModalFooter>
    </Modal>
  );
};
