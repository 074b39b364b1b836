/*
 * Reads a drawing from the cache or loads it, and redraws the component when it arrives.
 */
import { useEffect, useState } from "react";
import { getLoadedGlyph, loadGlyph } from "./loadGlyph";

/** A glyph's drawing; while a new name loads, the drawing before it. */
export const useGlyph = (name: string): string | undefined => {
  const [drawing, setDrawing] = useState(() => getLoadedGlyph(name));

  useEffect(() => {
    const known = getLoadedGlyph(name);
    if (known) {
      // Stored although the cache has it, so that it stays visible while the next name loads.
      setDrawing(known);
      return;
    }
    let isCurrent = true;
    loadGlyph(name).then(
      (arrived) => {
        if (isCurrent) setDrawing(arrived);
      },
      (error: Error) => console.error(`Error loading SVG: ${error.message}`),
    );
    return () => {
      // A drawing that arrives after the name has changed must not replace the newer one.
      isCurrent = false;
    };
  }, [name]);

  return getLoadedGlyph(name) ?? drawing;
};
