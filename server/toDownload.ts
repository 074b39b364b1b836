import dayjs from "dayjs";

/** A file that the browser saves, named after its day: "activities-2026-05-04.pdf". */
export const toDownload = (
  content: Uint8Array<ArrayBuffer>,
  { ending, name, type }: { ending: string; name: string; type: string },
) =>
  new Response(content, {
    headers: {
      "Content-Disposition": `attachment; filename="${name}-${dayjs().format("YYYY-MM-DD")}.${ending}"`,
      "Content-Type": type,
    },
  });
