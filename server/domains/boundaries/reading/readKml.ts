import { kml } from "@tmcw/togeojson";
import { DOMParser } from "@xmldom/xmldom";
import type { Drawn } from "./Drawn.ts";
import { UnreadableFile } from "./UnreadableFile.ts";

const parse = (text: string) => {
  // Names such as "Smith & Sons" are written wrongly by many programs, and can be read all the same.
  const parser = new DOMParser({ onError: () => {} });
  try {
    return parser.parseFromString(text, "text/xml");
  } catch {
    throw new UnreadableFile("is damaged: it is no complete KML file.");
  }
};

/** The places in a KML file. */
export const readKml = (content: Uint8Array): Drawn[] =>
  kml(parse(new TextDecoder().decode(content))).features;
