/*
 * Shows crop badges in several colours and sizes, and the marking of a search text: "nor" occurs
 * twice in the sample, once with a capital and once without.
 */
import { CropBadge, wrapOccurrences } from "@/components/ro-ru/crop-badge";
import { Cluster } from "@/components/ro-ru/page";
import { Example } from "../gallery/Example";

export const CropBadgeExamples = () => (
  <>
    <Example title="Badge">
      <Cluster>
        <CropBadge color="dark-yellow" abbr="C" />
        <CropBadge color="green" abbr="SB" />
        <CropBadge color="dark-tan" abbr="WW" size={24} fontSize="xs" />
        <CropBadge color="purple" stripe />
      </Cluster>
    </Example>
    <Example title="What was searched for">
      {wrapOccurrences("North forty, north end", "nor")}
    </Example>
  </>
);
