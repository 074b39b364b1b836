import { promisify } from "node:util";
import { brotliCompress, constants, gzip } from "node:zlib";

const compressors = {
  br: (content: Buffer, quality: number) =>
    promisify(brotliCompress)(content, {
      params: { [constants.BROTLI_PARAM_QUALITY]: quality },
    }),
  gzip: (content: Buffer) => promisify(gzip)(content),
} as const;

export type Encoding = keyof typeof compressors;

/** The best one that the browser accepts; pictures are compressed already. */
export const encodingFor = (accepted: string | null, type: string | null) => {
  if (!/^text|json|svg/.test(type ?? "")) return undefined;
  return (["br", "gzip"] as const).find((name) => new RegExp(`\\b${name}\\b`).test(accepted ?? ""));
};

/** Quality 9 is for what is kept, 4 for what somebody waits for. It counts for Brotli alone. */
export const compress = (content: Buffer, encoding: Encoding, quality: 4 | 9) =>
  compressors[encoding](content, quality);
