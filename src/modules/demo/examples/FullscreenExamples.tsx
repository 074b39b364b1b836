/*
 * Shows three ways to cover more than the page's own area: a sheet, an overlay page and the whole
 * screen of the device. The first two exist only while a flag in state is true, whereas the third
 * stays mounted and is steered through a handle.
 */
import { useState } from "react";
import { FullPageOverlay } from "@/components/copy";
import { Button } from "@/components/ro-ru/button";
import {
  Fullscreen,
  FullscreenContainer,
  useFullscreenHandle,
} from "@/components/ro-ru/fullscreen";
import { Example } from "../gallery/Example";

/**
 * Closing unmounts the sheet, so state kept inside it would start anew at the next opening.
 */
const SheetExample = () => {
  const [isOpen, setOpen] = useState(false);
  return (
    <>
      <Button onClick={() => setOpen(true)}>Open sheet</Button>
      {isOpen && (
        <Fullscreen id="welcome">
          <h1>Welcome to your farm</h1>
          <Button onClick={() => setOpen(false)}>Close sheet</Button>
        </Fullscreen>
      )}
    </>
  );
};

/**
 * The content has no button to close it, so onCancel is the only way here by which the flag
 * returns to false.
 */
const OverlayExample = () => {
  const [isOpen, setOpen] = useState(false);
  return (
    <>
      <Button onClick={() => setOpen(true)}>Enrol</Button>
      {isOpen && (
        <FullPageOverlay onCancel={() => setOpen(false)}>
          <h1>Join the programme</h1>
        </FullPageOverlay>
      )}
    </>
  );
};

const DeviceExample = () => {
  // Button and container have to share this one handle. Browsers grant the whole screen only in
  // answer to a user's action, which is why enter hangs on a click.
  const handle = useFullscreenHandle();
  return (
    <>
      <Button onClick={handle.enter}>Fill the screen</Button>
      <FullscreenContainer handle={handle}>
        <h1>North 40</h1>
      </FullscreenContainer>
    </>
  );
};

export const FullscreenExamples = () => (
  <>
    <Example title="Sheet over the window">
      <SheetExample />
    </Example>
    <Example title="Page over the window">
      <OverlayExample />
    </Example>
    <Example title="The device's whole screen">
      <DeviceExample />
    </Example>
  </>
);
