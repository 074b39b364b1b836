/*
 * Fills `UploadModal` with the texts and steps for field boundaries and tells it how to start the
 * import. The modal takes the file from the picker, hands it to `startImport`, and shows the
 * `started` text once that promise resolves. The two steps given here come before the modal's own
 * upload step. Besides zip files the picker accepts `.kml`, named by its ending because browsers
 * often report no type for such files.
 */
import { Button } from "@/components/ro-ru/button";
import { Link } from "@/components/ro-ru/link";
import { List, TextBox, UnorderedList } from "@/components/settings";
import { useBoolean } from "@/hooks";
import { ajax } from "@/lib/ajax";
import { landFileSettings } from "@/lib/settings";
import { type UploadedFile, UploadModal } from "./UploadModal";
import { UploadStep } from "./UploadStep";
import { ZipInstructions } from "./ZipInstructions";

/**
 * Keeps its own open state, so showing the text leaves the rest of the window alone. It starts
 * hidden.
 */
const SampleEmail = () => {
  const [isShown, { toggle }] = useBoolean();
  return (
    <>
      <p>
        <Button color="primary" link onClick={toggle}>
          {isShown ? "Hide" : "Show"} sample email
        </Button>
      </p>
      {isShown && (
        <TextBox>
          <code>
            To whom it may concern,
            <br />I would like to request digital "Shapefile" copies of the Common Land Units (CLUs)
            associated with my production in accordance with the rules and procedures set forth
            under FSA Handbook 8-CM, Par. 253 C. I look forward to your prompt return of this data.
          </code>
        </TextBox>
      )}
    </>
  );
};

/**
 * A key is a file ending and its value completes the list item: `.shx` becomes "A .shx index
 * file". The items appear in the order written here.
 */
const parts = {
  ".shp": "shapefile",
  ".shx": "index file",
  ".dbf": "database file",
  ".prj": "projection file (if available)",
};

/**
 * Sends the upload's `handle` as `filepicker`, and not its `url`. The promise has to be returned:
 * `UploadModal` waits for it before it announces the import, and turns a `FailedRequestError` from
 * it into a warning while the picker stays open for another try.
 */
const startImport = ({ filename, handle }: UploadedFile) =>
  ajax({
    data: { filepicker: handle, name: filename, strict: true },
    type: "POST",
    url: "/import/fields",
  });

/** Makes fields of boundaries that other programs have drawn. */
export const FieldBoundariesUpload = ({ onClose }: { onClose: () => void }) => (
  <UploadModal
    accept={[".kml", "application/zip", "application/x-zip-compressed"]}
    introduction={
      <>
        Shapefiles and <code>.KML</code> files are computer files that can contain the boundaries of
        your fields. You can upload them here to import your field boundaries into Graindel Zuvu.
      </>
    }
    onClose={onClose}
    onUpload={startImport}
    started={{
      text: "We're processing your files now. Boundary imports typically only take a few minutes. You'll receive an alert once your import is complete.",
      title: "Your field boundary import has started",
    }}
    title="Upload Field Boundaries"
  >
    <UploadStep title="Request your shapefiles from the FSA">
      <p>
        If you already have your shapefiles, skip to the next step. You can look up the email
        address for your county FSA office's executive director{" "}
        <Link href={landFileSettings.fsaOfficesUrl} rel="noopener" target="_blank">
          here
        </Link>{" "}
        and send them an email requesting your shapefiles.
      </p>
      <SampleEmail />
    </UploadStep>
    <UploadStep title="Create a .zip of your shapefiles">
      <p>
        <ZipInstructions /> Your zip file must have at least one of each of the following:
      </p>
      <UnorderedList>
        {Object.entries(parts).map(([ending, name]) => (
          <List key={ending}>
            A <code>{ending}</code> {name}
          </List>
        ))}
      </UnorderedList>
      <p>
        Instead of a <code>.zip</code> of files, <code>.kml</code> data files may also be uploaded.
      </p>
    </UploadStep>
  </UploadModal>
);
