import { Children, cloneElement, type ReactElement, useState } from "react";

/** What each page gets. */
export interface PageProps {
  /** The first page has the number 1. */
  currentPage: number;
  totalPages: number;
  onNext: () => void;
  onBack: () => void;
}

type Page = ReactElement<Partial<PageProps>>;

interface PagerProps {
  children: Page | Page[];
  /** Told of "next" on the last page. */
  onComplete?: () => void;
  /** Told of "back" on the first. */
  onCancel?: () => void;
  /** Told of "back" on any other. */
  onBack?: () => void;
}

/** Shows one page after the other. */
export const Pager = ({ children, onComplete, onCancel, onBack }: PagerProps) => {
  const [index, setIndex] = useState(0);
  const pages = Children.toArray(children) as Page[];

  const goOn = () => {
    if (index === pages.length - 1) onComplete?.();
    else setIndex(index + 1);
  };
  const goBack = () => {
    if (index === 0) {
      onCancel?.();
      return;
    }
    onBack?.();
    setIndex(index - 1);
  };

  return (
    <div className="pager">
      {cloneElement(pages[index], {
        currentPage: index + 1,
        totalPages: pages.length,
        onNext: goOn,
        onBack: goBack,
      })}
    </div>
  );
};
