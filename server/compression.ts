import { promisify } from "node:util";
import { brotliCompress, brotliCompressSync, constants, gzip, gzipSync } from "node:zlib";

export type Encoding = "br" | "gzip";

const withQuality = (quality: number) => ({
  params: { [constants.BROTLI_PARAM_QUALITY]: quality },
});

/** The best one that the browser accepts; pictures are compressed already. */
export const encodingFor = (accepted: string | null, type: string | null) => {
  if (!/^text|json|svg/.test(type ?? "")) return undefined;
  return (["br", "gzip"] as const).find((name) => new RegExp(`\\b${name}\\b`).test(accepted ?? ""));
};

/** For what is kept, and takes its time. */
export const compress = (content: Buffer, encoding: Encoding) =>
  encoding === "br" ? promisify(brotliCompress)(content, withQuality(9)) : promisify(gzip)(content);

/**
 * For an answer that somebody waits for. It takes a few milliseconds, and leaves before the next request is
 * worked on: that may take much longer.
 */
export const compressNow = (content: Buffer, encoding: Encoding) =>
  encoding === "br" ? brotliCompressSync(content, withQuality(4)) : gzipSync(content);
