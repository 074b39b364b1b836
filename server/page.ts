import { createHash } from "node:crypto";
import { readdirSync, readFileSync } from "node:fs";
import { extname, join, relative, sep } from "node:path";
import { compress, type Encoding, encodingFor } from "./compression.ts";

const types: Record<string, string> = {
  ".css": "text/css; charset=utf-8",
  ".gif": "image/gif",
  ".html": "text/html; charset=utf-8",
  ".ico": "image/x-icon",
  ".jpg": "image/jpeg",
  ".js": "text/javascript; charset=utf-8",
  ".json": "application/json; charset=utf-8",
  ".mp3": "audio/mpeg",
  ".png": "image/png",
  ".svg": "image/svg+xml",
  ".txt": "text/plain; charset=utf-8",
  ".webmanifest": "application/manifest+json",
  ".webp": "image/webp",
  ".woff2": "font/woff2",
};

interface PageFile {
  path: string;
  type: string;
  content: Buffer;
  tag: string;
  /** Each made when a browser first asks for it. */
  compressed: Map<Encoding, Promise<Buffer>>;
}

const readFiles = (folder: string) =>
  readdirSync(folder, { withFileTypes: true, recursive: true })
    .filter((entry) => entry.isFile())
    .map((entry): PageFile => {
      const file = join(entry.parentPath, entry.name);
      const content = readFileSync(file);
      return {
        path: `/${relative(folder, file).split(sep).join("/")}`,
        type: types[extname(file)] ?? "application/octet-stream",
        content,
        tag: `"${createHash("sha256").update(content).digest("base64url").slice(0, 20)}"`,
        compressed: new Map(),
      };
    });

const compressOnce = (file: PageFile, encoding: Encoding) => {
  const content = file.compressed.get(encoding) ?? compress(file.content, encoding);
  file.compressed.set(encoding, content);
  return content;
};

/** How long a browser may use the file without asking whether it has changed. */
const cachingOf = ({ path, type }: PageFile) => {
  // The build writes a hash of the content into the names below "assets".
  if (path.startsWith("/assets/")) return "public, max-age=31536000, immutable";
  return type.startsWith("image/") ? "public, max-age=86400" : "no-cache";
};

const sendFile = async (request: Request, file: PageFile) => {
  const headers = new Headers({
    "Cache-Control": cachingOf(file),
    // No other site may show the page under a button of its own.
    "Content-Security-Policy": "frame-ancestors 'self'",
    "Content-Type": file.type,
    ETag: file.tag,
    Vary: "Accept-Encoding",
    "X-Content-Type-Options": "nosniff",
    "X-Frame-Options": "SAMEORIGIN",
  });
  if (request.headers.get("If-None-Match") === file.tag) {
    return new Response(null, { status: 304, headers });
  }
  const encoding = encodingFor(request.headers.get("Accept-Encoding"), file.type);
  if (encoding) headers.set("Content-Encoding", encoding);
  const content = encoding ? await compressOnce(file, encoding) : file.content;
  headers.set("Content-Length", String(content.length));
  return new Response(request.method === "HEAD" ? null : new Uint8Array(content), { headers });
};

const decode = (path: string) => {
  try {
    return decodeURIComponent(path);
  } catch {
    return path;
  }
};

/**
 * Serves the built page. Its files are read once and found by their names, so no address can reach
 * beyond them.
 */
export const openPage = (folder: string) => {
  const files = new Map(readFiles(folder).map((file) => [file.path, file]));
  return async (request: Request) => {
    if (request.method !== "GET" && request.method !== "HEAD") {
      return new Response("Method not allowed", { status: 405, headers: { Allow: "GET, HEAD" } });
    }
    const path = decode(new URL(request.url).pathname);
    // Links from before the page kept its addresses in the fragment begin with "/app/".
    const isPage = path === "/" || path.startsWith("/app/");
    const file = files.get(isPage ? "/index.html" : path);
    return file ? sendFile(request, file) : new Response("Not found", { status: 404 });
  };
};
