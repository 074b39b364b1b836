import { type ReactElement, useEffect, useEffectEvent, useRef, useState } from "react";

/** Milliseconds for which the bar stays out of sight. */
const PAUSE = 500;

const invert = (flag: boolean) => !flag;

/**
 * What a bar draws and whether it shows. Content with another key has the bar slide out, and in again
 * with the new content; under the same key it changes in place.
 */
export const useSlidingContent = (children: ReactElement) => {
  const [isShown, setShown] = useState(false);
  const [content, setContent] = useState(children);
  const lastKey = useRef<string | null>(undefined);
  const timers = useRef(new Set<ReturnType<typeof setTimeout>>());
  const { key } = children;

  const flipToLatest = useEffectEvent(() => {
    setContent(children);
    setShown(invert);
  });

  useEffect(() => {
    if (lastKey.current === key) return;
    const isFirst = lastKey.current === undefined;
    lastKey.current = key;
    setShown(invert);
    if (!isFirst) timers.current.add(setTimeout(() => flipToLatest(), PAUSE));
  }, [key]);

  useEffect(() => {
    const pending = timers.current;
    return () => {
      for (const timer of pending) clearTimeout(timer);
    };
  }, []);

  return { isShown, content: content.key === key ? children : content };
};
