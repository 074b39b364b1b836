/*
 * Fills the place of an empty list with a picture, a heading and, if a handler is given, a button
 * to log a load.
 */
import { Button } from "@/components/ro-ru/button";
import { BlankSlate } from "@/components/ro-ru/display";

/**
 * Serves as heading and as the picture's alternative text, and the page's test finds the heading
 * by it.
 */
const title = "Track your harvest storage and delivery";

interface NoLoadsProps {
  /** Is given to those who may log loads. */
  onLog?: () => void;
}

export const NoLoads = ({ onLog }: NoLoadsProps) => (
  <BlankSlate>
    <img src="/images/blank_slate/yield-blank-slate.png" alt={title} width={240} height={160} />
    <h2 style={{ margin: "1rem 0", lineHeight: 1.25 }}>{title}</h2>
    {onLog && (
      <Button color="primary" onClick={onLog}>
        Log a load
      </Button>
    )}
  </BlankSlate>
);
