import { randomBytes } from "node:crypto";
import { LARGEST_FILE } from "@/lib/largestFile";
import { answerJson } from "../answers.ts";
import { readBytes } from "../body.ts";
import type { Domain, RestResolver } from "../domain.ts";
import { invalid, notFound } from "../refusal.ts";
import type { Store } from "../store.ts";
import type { Visit } from "../visit.ts";

/** What a browser may show in the page's own name; everything else could carry scripts. */
const harmless =
  /^(image\/(avif|gif|heic|jpeg|png|webp)|audio\/[\w.-]+|video\/[\w.-]+|application\/pdf|text\/plain)$/;

interface StoredFile {
  handle: string;
  name: string;
  type: string;
  content: Buffer;
}

/** One of the farm's own files, or a refusal. */
export const findFile = ({ services, records }: Visit, handle = "") => {
  const file = services.store.first<StoredFile>(
    "select handle, name, type, content from files where handle = ? and farm = ?",
    handle,
    records.farm,
  );
  if (!file) throw notFound();
  return file;
};

const describe = ({ handle, name, type, content }: StoredFile) =>
  answerJson({ handle, name, type, size: content.length });

/** Stores a file of a farm under a new handle. */
export const keepFile = (store: Store, farm: number, file: Omit<StoredFile, "handle">) => {
  const handle = randomBytes(15).toString("base64url");
  store.run(
    "insert into files (handle, farm, name, type, content) values (?, ?, ?, ?, ?)",
    handle,
    farm,
    file.name,
    file.type,
    file.content,
  );
  return { ...file, handle };
};

export const dropFile = (store: Store, farm: number, handle: string) =>
  store.run("delete from files where handle = ? and farm = ?", handle, farm);

const upload: RestResolver = async ({ services, records }, { request, query }) => {
  const content = await readBytes(request, LARGEST_FILE * 1e6);
  if (!content.length) throw invalid({ content: "required" });
  const [type = ""] = (request.headers.get("Content-Type") ?? "").split(";");
  const name = [...(query.get("name") || "file")].slice(0, 255).join("");
  return describe(
    keepFile(services.store, records.farm, { name, type: type.toLowerCase(), content }),
  );
};

const send: RestResolver = (visit, call) => {
  const { handle, name, type, content } = findFile(visit, call.params.handle);
  const isHarmless = harmless.test(type);
  const headers = new Headers({
    "Cache-Control": "private, no-cache",
    "Content-Disposition": `${isHarmless ? "inline" : "attachment"}; filename*=UTF-8''${encodeURIComponent(name)}`,
    "Content-Type": isHarmless || type === "image/svg+xml" ? type : "application/octet-stream",
    ETag: `"${handle}"`,
    "X-Content-Type-Options": "nosniff",
  });
  if (!isHarmless) headers.set("Content-Security-Policy", "default-src 'none'; sandbox");
  const isKnown = call.request.headers.get("If-None-Match") === `"${handle}"`;
  return new Response(isKnown ? null : new Uint8Array(content), {
    status: isKnown ? 304 : 200,
    headers,
  });
};

/** Where a file's own bytes arrive, JSON files among them: nobody reads them beforehand. */
export const uploadPath = "/files";

/** Keeps what is attached to records, where no file service does. */
export const files: Domain = {
  rest: {
    [`POST ${uploadPath}`]: upload,
    "GET /files/:handle": send,
    "GET /files/:handle/metadata": (visit, { params }) => describe(findFile(visit, params.handle)),
    /** A file service would make pictures smaller here. */
    "GET /files/:handle/convert": send,
  },
};
