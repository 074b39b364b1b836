/*
 * Gallery examples for attached files, uploads and carousels. Those that change keep their state
 * in small components of their own, so a change in one doesn't redraw the others. Files and
 * pictures start from fixed sample entries, and what is changed lasts only while the example is
 * mounted.
 */
import { useState } from "react";
import {
  FileAttachmentsAdapter,
  FilePicture,
  ImageCarousel,
  InlineFilePicker,
} from "@/components/ro-ru/attachments";
import { Button } from "@/components/ro-ru/button";
import { Carousel, Slide } from "@/components/ro-ru/carousel";
import { GreyColors } from "@/components/ro-ru/colors";
import { Spacing } from "@/components/ro-ru/constants";
import { Example } from "../gallery/Example";

const pictures = [
  { fileName: "On the road", previewUrl: "/images/layout/country-road.svg" },
  { fileName: "Logo", previewUrl: "/images/layout/logo.svg" },
];
/**
 * The length of this list sets the number of slides and the position of a name its slide index:
 * seven slides with three visible, indexed 0 to 6. The names are also the React keys and must stay
 * unique.
 */
const days = ["Mon", "Tue", "Wed", "Thu", "Fri", "Sat", "Sun"];
const day = { background: GreyColors.smoke95, height: "100%", padding: Spacing.regular };

const FilesExample = () => {
  // This first entry fixes the type of the state, with name and url both as strings. The change
  // handler therefore keeps just these two fields and puts an empty string where one is missing.
  const [files, setFiles] = useState([{ name: "Contract.pdf", url: "/images/layout/logo.svg" }]);
  return (
    <FileAttachmentsAdapter
      carousel
      files={files}
      onChange={(next) =>
        setFiles(next.map(({ name, url }) => ({ name: name ?? "", url: url ?? "" })))
      }
    />
  );
};

const LightboxExample = () => {
  // The pictures are mounted only while this is true, so each opening starts again at index 0, the
  // first picture.
  const [isOpen, setOpen] = useState(false);
  return (
    <>
      <Button onClick={() => setOpen(true)}>Show pictures</Button>
      {isOpen && <ImageCarousel idx={0} images={pictures} onHide={() => setOpen(false)} />}
    </>
  );
};

const PickerExample = () => {
  // One text serves both outcomes, and the latest replaces the one before: two uploaded files give
  // "2 files stored", a failure gives its message.
  const [stored, setStored] = useState("");
  return (
    <>
      <InlineFilePicker
        onSuccess={({ filesUploaded }) => setStored(`${filesUploaded.length} files stored`)}
        onError={({ message }) => setStored(message)}
      />
      <output>{stored}</output>
    </>
  );
};

export const AttachmentExamples = () => (
  <>
    <Example title="Files of a record">
      <FilesExample />
    </Example>
    <Example title="Picture of a file" note="What can't be shown has the program's own sign.">
      <FilePicture src="/images/layout/logo.svg" />
    </Example>
    <Example title="Upload pane">
      <PickerExample />
    </Example>
    <Example title="Pictures over the page">
      <LightboxExample />
    </Example>
    <Example title="Carousel">
      <Carousel
        totalSlides={days.length}
        visibleSlides={3}
        naturalSlideWidth={3}
        naturalSlideHeight={2}
        withDots
      >
        {days.map((name, position) => (
          <Slide key={name} index={position}>
            <div style={day}>{name}</div>
          </Slide>
        ))}
      </Carousel>
    </Example>
  </>
);
