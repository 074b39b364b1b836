/*
 * Shows one picture of a list in a modal, with controls and keys that step round the list in a
 * circle. The index is kept in state beside the props it started from, so that clicks and keys
 * move the same value and a new idx or list starts afresh. Closing is left to the caller: the
 * close control and Escape only call onHide.
 */
import { type MouseEvent, useEffect, useEffectEvent, useState } from "react";
import { Modal } from "@/components/ro-ru/modal";
import { kitStyleSheet } from "@/components/ro-ru/styles/kitStyleSheet";
import { imageCarouselStyles } from "./imageCarouselStyles";
import { LightboxButton } from "./LightboxButton";

interface KeyActions {
  onBack: () => void;
  onNext: () => void;
  onClose: () => void;
}

/** Steers what covers the page: the arrows step, Escape closes. */
const useArrowKeys = ({ onBack, onNext, onClose }: KeyActions) => {
  // Sees the callbacks of the latest render, so the listener below can be added once and still
  // call the current ones.
  const press = useEffectEvent(({ key }: KeyboardEvent) => {
    if (key === "ArrowLeft") onBack();
    if (key === "ArrowRight") onNext();
    if (key === "Escape") onClose();
  });

  useEffect(() => {
    const listen = (event: KeyboardEvent) => press(event);
    document.addEventListener("keydown", listen);
    // Has to be the same function that was added, or the listener would outlive the lightbox.
    return () => document.removeEventListener("keydown", listen);
  }, []);
};

interface Picture {
  fileName?: string;
  previewUrl?: string;
}

interface ImageCarouselProps<Item extends Picture> {
  /** The picture shown first. */
  idx: number;
  images: readonly Item[];
  onDownload?: (image: Item) => void;
  /** Called when the lightbox is to close. */
  onHide?: () => void;
  readOnly?: boolean;
}

/** Pictures over the page, one at a time. */
export const ImageCarousel = <Item extends Picture>({
  idx,
  images,
  onDownload,
  onHide = () => {},
  readOnly = false,
}: ImageCarouselProps<Item>) => {
  const [shown, setShown] = useState({ idx, images, index: idx });
  // Set while rendering, so React starts over before the old index is painted with the new props.
  // Lists are compared by identity: an equal but newly built array also goes back to idx.
  if (shown.idx !== idx || shown.images !== images) setShown({ idx, images, index: idx });

  // Adding the length keeps the remainder from going negative: of three pictures, a step back from
  // 0 gives (0 - 1 + 3) % 3 = 2.
  const step = (by: number) =>
    setShown((last) => ({ ...last, index: (last.index + by + images.length) % images.length }));
  const [back, next] = [() => step(-1), () => step(1)];
  useArrowKeys({ onBack: back, onClose: onHide, onNext: next });

  /** The page behind hears nothing of it. */
  const press = (action: () => void) => (event: MouseEvent) => {
    // Keeps the Download link from following its address, as onDownload does the work.
    event.preventDefault();
    event.stopPropagation();
    action();
  };

  const { css } = kitStyleSheet;
  const image = images[shown.index];
  const { fileName = "", previewUrl } = image ?? {};
  return (
    <Modal aria-label={`Picture ${shown.index + 1} of ${images.length}`} width={960}>
      <div className={css(imageCarouselStyles.frame)}>
        <LightboxButton label="Close" onClick={press(onHide)} place="close">
          ×
        </LightboxButton>
        <img alt={fileName} className={css(imageCarouselStyles.picture)} src={previewUrl} />
        {!readOnly && onDownload && image && (
          <div className={css(imageCarouselStyles.actions)}>
            <a href={previewUrl} onClick={press(() => onDownload(image))}>
              Download
            </a>
          </div>
        )}
        {images.length > 1 && (
          <>
            <LightboxButton label="Previous picture" onClick={press(back)} place="back">
              ‹
            </LightboxButton>
            <LightboxButton label="Next picture" onClick={press(next)} place="next">
              ›
            </LightboxButton>
          </>
        )}
      </div>
    </Modal>
  );
};
