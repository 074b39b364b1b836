import { useContext } from "react";
import { useLast24Rainfall } from "@/collection/graphql/weather";
import { kitStyleSheet } from "@/components/ro-ru/styles/kitStyleSheet";
import { useHasBeenInView } from "@/hooks";
import { FieldIndexContext } from "../FieldIndexContext";
import { RainBars } from "./RainBars";

const styles = kitStyleSheet.create({ place: { height: "56px" } });

/** How near a chart must come before it is drawn. */
const margins = { standard: undefined, delayed: "50px", throttled: "5px" };

/** The rain of a field's last 24 hours. Where many stand in a list, it is drawn when it comes near the window. */
export const RainChart = ({ fieldId }: { fieldId: number }) => {
  const strategy = useContext(FieldIndexContext)?.renderStrategy.rainfall ?? "standard";
  const [ref, isDrawn] = useHasBeenInView(margins[strategy], strategy === "standard");
  const rain = useLast24Rainfall(fieldId);
  return (
    <div ref={ref} className={kitStyleSheet.css(styles.place)}>
      {isDrawn && <RainBars readings={rain?.hourly ?? []} />}
    </div>
  );
};
