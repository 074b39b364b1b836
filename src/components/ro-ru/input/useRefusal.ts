import { type RefObject, useEffect, useRef, useState } from "react";
import { DOUBT_SHOWN } from "@/components/ro-ru/form/leadToDoubt";
import { describeRules, type NumberRules, readNumber } from "./numberRules";

interface Refusal {
  message: string;
  /** What stands before the place of the refused characters, and behind it. */
  before: string;
  after: string;
  /**
   * Digits behind a "part" belong to it and stay out as well, or "1.5" would become 15. Behind a comma
   * that may separate thousands they are taken: three of them prove it.
   */
  kind: "part" | "thousands" | "other";
  /** A form that was about to be saved has led here. */
  isShown?: boolean;
}

/** Long enough for the digits behind a comma. */
const PAUSE = 700;

/** Who types on after so long begins anew. */
const NEW_START = 2000;

const isSettled = ({ after, kind }: Refusal) => kind === "thousands" && /^\d{3}(?!\d)/.test(after);

const mayEndThousands = (before: string, former?: Refusal) => {
  const isNext = former?.kind === "thousands" && before.startsWith(former.before);
  return isNext
    ? /^\d{3}$/.test(before.slice(former.before.length))
    : /^-?[1-9]\d{0,2}$/.test(before);
};

const findKind = (characters: string, before: string, former?: Refusal): Refusal["kind"] => {
  if (characters === "," && mayEndThousands(before, former)) return "thousands";
  return /^[.,/:e]$/i.test(characters) ? "part" : "other";
};

/** Remembers what a number doesn't take, and says so until something else is typed. */
export const useRefusal = (
  input: RefObject<HTMLInputElement | null>,
  rules: NumberRules,
  value: unknown,
) => {
  const [refusal, setRefusal] = useState<Refusal>();
  const [isPaused, setPaused] = useState(false);
  const [lacksPoint, setLacksPoint] = useState(false);
  const [lacksDigits, setLacksDigits] = useState(false);
  const lastTime = useRef(0);
  const isOpen = refusal !== undefined && !isSettled(refusal);
  const isDoubtful = isOpen && refusal.kind === "thousands";

  const tellDoubt = () => {
    if (!isDoubtful) return;
    setPaused(true);
    setLacksPoint(true);
  };
  // biome-ignore lint/correctness/useExhaustiveDependencies: each digit begins another pause
  useEffect(() => {
    if (!isDoubtful) return;
    const timer = setTimeout(tellDoubt, PAUSE);
    return () => clearTimeout(timer);
  }, [refusal]);

  useEffect(() => {
    const element = input.current;
    const settle = () => setRefusal((former) => former && { ...former, isShown: true });
    element?.addEventListener(DOUBT_SHOWN, settle);
    return () => element?.removeEventListener(DOUBT_SHOWN, settle);
  }, [input]);

  const placeIn = ({ selectionEnd, selectionStart, value }: HTMLInputElement) => ({
    before: value.slice(0, selectionStart ?? undefined),
    after: value.slice(selectionEnd ?? value.length),
  });

  const isChanged = lacksDigits || (isDoubtful && refusal.after !== "");
  // The screen may have put another number in, as that of an area on the map.
  const isLeft =
    readNumber(String(value ?? "")) === readNumber(`${refusal?.before}${refusal?.after}`);
  const hasDoubt = isOpen && isChanged && isLeft && !refusal.isShown;

  return {
    /** Whether the number is another than the one typed, as 14 or 145 for "14,5", and nobody was told. */
    hasDoubt,

    /** Some phones have a comma in place of the point: those need all keys. */
    lacksPoint,
    message: isOpen && (isPaused || !isDoubtful) ? refusal.message : undefined,

    /** To be called for all characters that are kept out. */
    refuse: (characters: string) => {
      // Thousands are often written with blanks between them.
      if (!input.current || !characters.trim()) return;
      // Not the digit is wrong, but the comma before it.
      if (isDoubtful && /^\d$/.test(characters)) {
        setLacksDigits(true);
        return tellDoubt();
      }
      setLacksDigits(false);
      lastTime.current = Date.now();
      const place = placeIn(input.current);
      const kind = findKind(characters, place.before, refusal);
      if (kind === "part" && characters === ",") setLacksPoint(true);
      setPaused(false);
      setRefusal({
        ...place,
        kind,
        message: describeRules(place.before + characters + place.after, rules),
      });
    },

    /** Whether these characters belong to what was refused just before. */
    isPart: (characters: string): boolean => {
      if (refusal?.kind !== "part" || !input.current || !/^\d+$/.test(characters)) return false;
      const { after, before } = placeIn(input.current);
      const isLate = Date.now() - lastTime.current > NEW_START;
      if (isLate || before !== refusal.before || after !== refusal.after) return false;
      lastTime.current = Date.now();
      setLacksDigits(true);
      return true;
    },

    /** To be called for each new text. */
    follow: (text: string) =>
      setRefusal((former) => {
        // Who leaves the field has its text tidied, and the same number in it.
        if (former && readNumber(text) === readNumber(former.before + former.after)) return former;
        if (former?.kind !== "thousands" || former.isShown) return undefined;
        const { after, before } = former;
        const isLonger = text.length > before.length + after.length;
        // The point has come after all.
        const isMended = text.startsWith(`${before}.`);
        if (!isLonger || isMended || !text.startsWith(before)) return undefined;
        return { ...former, after: text.slice(before.length) };
      }),
    /** To be called when the number is entered. A doubt lasts until it is shown, or something else typed. */
    enter: () => {
      if (hasDoubt) setLacksDigits(true);
      // What is typed from now on is no part of what was refused.
      setRefusal((former) => (former && hasDoubt ? { ...former, kind: "other" } : undefined));
    },
    tellDoubt,
  };
};

export type RefusalMemory = ReturnType<typeof useRefusal>;
