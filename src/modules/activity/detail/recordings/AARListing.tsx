/*
 * Lists the start and end, the duration and the average speed of an automatic recording. The
 * recording passes through useActivityRecording first, and what the hook returns is what is shown.
 * Without a recording, or with one that has no frames, the section is left out altogether, heading
 * included.
 */
import dayjs from "dayjs";
import { Definition, SectionHeader, StyledGrid, styles } from "@/components/activity/styles";
import { IconContainer } from "@/components/ro-ru/icon";
import { kitStyleSheet } from "@/components/ro-ru/styles/kitStyleSheet";
import { formatDuration } from "./formatDuration";
import type { Recording } from "./playback";
import { useActivityRecording } from "./useActivityRecording";

/**
 * Five past two in the afternoon reads "2:05 PM".
 */
const formatTime = (moment: string) => dayjs(moment).format("h:mm A");

/** When a machine recorded its work by itself, for how long, and how fast it went. */
export const AARListing = ({ recording: data }: { recording: Recording }) => {
  const { recording } = useActivityRecording(data.id, data);
  if (!recording?.frames.length) return null;

  // Hours are forced on for the duration, so 307 seconds read "0:05:07".
  const { averageSpeed, duration, last, start } = recording;
  return (
    <section>
      <SectionHeader
        label={
          <>
            <IconContainer className={kitStyleSheet.css(styles.aarIcon)} icon="aar" /> Automatic
            Activity Recording
          </>
        }
      />
      <StyledGrid>
        <Definition inline term="Duration">
          {formatTime(start)} - {formatTime(last)} (
          {duration ? formatDuration(duration, { withHours: true }) : ""})
        </Definition>
        <Definition inline term="Average speed">
          {Math.round(averageSpeed)} MPH
        </Definition>
      </StyledGrid>
    </section>
  );
};
