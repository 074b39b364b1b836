/*
 * Builds a link for each format of a report except JSON and gathers them in a popover behind one
 * button. The addresses are made at render from the report's id, the format and the entries, so
 * new entries reach the links without any state here. A click opens the address in a new tab and
 * counts the download.
 */
import type { ReportDefinition } from "@/collection/graphql/reports";
import { Button } from "@/components/ro-ru/button";
import { Spacing } from "@/components/ro-ru/constants";
import { Stack } from "@/components/ro-ru/page";
import { Popover } from "@/components/ro-ru/popover";
import { kitStyleSheet } from "@/components/ro-ru/styles/kitStyleSheet";
import { REPORT_DOWNLOAD } from "@/lib/metrics";
import { type Entry, getRunAddress } from "./reportValues";

interface DownloadMenuProps {
  definition: ReportDefinition;
  /** What the files are asked for with. */
  entries: readonly Entry[];
}

const { menu } = kitStyleSheet.create({ menu: { padding: Spacing.small } });

/** Offers the report as files. They hold what was loaded last. */
export const DownloadMenu = ({
  definition: { formats, id, title },
  entries,
}: DownloadMenuProps) => {
  // Formats of "json" and "pdf" leave one link, labelled "PDF". With "json" alone nothing is left,
  // and the button is not drawn either, as it would open an empty menu.
  const files = formats.filter((format) => format !== "json");
  if (!files.length) return null;
  return (
    <Popover
      content={
        <Stack className={kitStyleSheet.css(menu)} space={Spacing.xxsmall}>
          {files.map((format) => (
            <Button
              key={format}
              color="primary"
              display="block"
              href={getRunAddress(id, format, entries)}
              link
              onClick={() => REPORT_DOWNLOAD.track({ report_name: title, type: "pdf" })}
              target="_blank"
            >
              {format.toUpperCase()}
            </Button>
          ))}
        </Stack>
      }
    >
      <Button color="primary" icon="chevronDown" iconRight>
        Download
      </Button>
    </Popover>
  );
};
