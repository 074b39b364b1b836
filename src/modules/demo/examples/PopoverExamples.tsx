/*
 * Shows popovers and tooltips at several sides of their buttons. Most of it is drawn from lists of
 * placements, and one popover holds buttons that change the text of the button it belongs to.
 */
import { useState } from "react";
import { Button } from "@/components/ro-ru/button";
import { Cluster, Stack } from "@/components/ro-ru/page";
import { Popover, Tooltip } from "@/components/ro-ru/popover";
import { Example } from "../gallery/Example";

/**
 * The constant assertion keeps the literal types that a placement prop needs; a plain array would
 * widen them to string.
 */
const placements = ["top", "right", "bottom", "left", "top-start", "bottom-end"] as const;
const sides = ["top", "right", "bottom", "left"] as const;
const wrap = { flexWrap: "wrap" } as const;

const PersistExample = () => {
  // The acres live outside the popover, so its trigger follows while it is open: one click on More
  // turns 40 acres into 41 acres. With persist a click inside leaves it open, so several clicks
  // can follow each other.
  const [acres, setAcres] = useState(40);
  // Counts the calls of onClose, which makes visible when the popover reports that it closed.
  const [closed, setClosed] = useState(0);
  return (
    <Cluster>
      <Popover
        persist
        placement="bottom-start"
        onClose={() => setClosed(closed + 1)}
        content={
          <Cluster>
            <Button onClick={() => setAcres(acres - 1)}>Less</Button>
            <Button onClick={() => setAcres(acres + 1)}>More</Button>
          </Cluster>
        }
      >
        <Button>{acres} acres</Button>
      </Popover>
      <output>Closed {closed} times</output>
    </Cluster>
  );
};

export const PopoverExamples = () => (
  <>
    <Example title="Popover" note="The next click anywhere closes it, and so does Escape.">
      <Cluster style={wrap}>
        {placements.map((placement) => (
          <Popover key={placement} placement={placement} content="Planted on May 2">
            <Button>{placement}</Button>
          </Popover>
        ))}
      </Cluster>
    </Example>
    <Example title="Clicks inside leave it open">
      <PersistExample />
    </Example>
    <Example title="Tooltip">
      <Stack>
        <Cluster style={wrap}>
          {sides.map((side) => (
            <Tooltip key={side} placement={side} message="Acres that were planted">
              <Button>{side}</Button>
            </Tooltip>
          ))}
        </Cluster>
      </Stack>
    </Example>
  </>
);
