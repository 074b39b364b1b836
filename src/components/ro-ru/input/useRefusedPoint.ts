import { type RefObject, useState } from "react";

/** What the input held, and where its caret stood. */
interface Place {
  text: string;
  caret: number | null;
}

const placeIn = ({ selectionStart, value }: HTMLInputElement): Place => ({
  text: value,
  caret: selectionStart,
});

/**
 * Remembers the point that a whole number doesn't take. The digits behind it are a fraction and stay
 * out as well, or "1.5" would become 15.
 */
export const useRefusedPoint = (input: RefObject<HTMLInputElement | null>) => {
  const [place, setPlace] = useState<Place>();

  const isFraction = (): boolean => {
    if (!place || !input.current) return false;
    const { text, caret } = placeIn(input.current);
    return text === place.text && caret === place.caret;
  };

  return {
    /** To be called for all characters that are kept out. */
    refuse: (characters: string) => {
      if (characters === "." && input.current) setPlace(placeIn(input.current));
    },
    forget: () => setPlace(undefined),
    isFraction,
    isRefused: Boolean(place),
  };
};
