import { useLayoutEffect, useRef, useState } from "react";
import type { GetCommodityQuotesQuery } from "@/collection/graphql/generated";
import { Carousel, Slide } from "@/components/ro-ru/carousel";
import { kitStyleSheet } from "@/components/ro-ru/styles/kitStyleSheet";
import { dollarFormat } from "@/lib/format";
import { FUTURES_COMMODITY_SCROLL } from "@/lib/metrics";
import { abbreviatedCommodity } from "./abbreviatedCommodity";
import { CommoditySelect } from "./CommoditySelect";
import { CommodityTile, type ShortQuote } from "./CommodityTile";

type CommodityQuote = GetCommodityQuotesQuery["commodityQuotes"][number];

interface CommodityCarouselProps {
  commodityQuotes: readonly CommodityQuote[];
  onCommodityChange: (change: { id: number }) => void;
  selectedCommodityId?: number;
}

/** The widths in pixels above which a strip shows one more tile, from two on. */
const steps = [450, 650, 750, 860, 990, 1070, 1170];
const TILE_HEIGHT = 200;

/** How many tiles have room; below two a list takes their place. */
export const countTiles = (width: number) => {
  const passed = steps.filter((step) => width > step).length;
  return passed && passed + 1;
};

const { strip } = kitStyleSheet.create({
  // The room under a carousel is for its dots.
  strip: {
    paddingBottom: 0,
    // Paper is narrower than the window: tiles of the same proportions would cut off their prices.
    "@media print": {
      "& li": { aspectRatio: "auto !important" },
      "& li button": { gap: 0, marginBottom: 12, padding: "4px 0" },
    },
  },
});

/** How much larger than usual the user wants all text. */
const getTextScale = () =>
  Number.parseFloat(getComputedStyle(document.documentElement).fontSize) / 16 || 1;

const useWidth = () => {
  const box = useRef<HTMLDivElement>(null);
  const [{ scale, width }, setSize] = useState({ scale: 1, width: 0 });
  useLayoutEffect(() => {
    const measure = () => setSize({ scale: getTextScale(), width: box.current?.clientWidth ?? 0 });
    measure();
    window.addEventListener("resize", measure);
    return () => window.removeEventListener("resize", measure);
  }, []);
  return { box, scale, width };
};

/** The quoted commodities, of which one is chosen. */
export const CommodityCarousel = ({
  commodityQuotes,
  onCommodityChange,
  selectedCommodityId,
}: CommodityCarouselProps) => {
  const { box, scale, width } = useWidth();
  const quotes: ShortQuote[] = commodityQuotes.map((quote) => ({
    ...quote,
    commodity: abbreviatedCommodity(quote.commodity),
  }));
  const visible = countTiles(width / scale);

  return (
    <div ref={box}>
      {visible ? (
        <Carousel
          className={kitStyleSheet.css(strip)}
          naturalSlideHeight={TILE_HEIGHT * scale}
          naturalSlideWidth={width / visible}
          onScrollClick={(direction) =>
            FUTURES_COMMODITY_SCROLL.track({ button_clicked: direction })
          }
          totalSlides={quotes.length}
          visibleSlides={visible}
        >
          {quotes.map((quote, index) => (
            <Slide key={quote.commodity.id} index={index}>
              <CommodityTile
                isSelected={quote.commodity.id === selectedCommodityId}
                onClick={() => onCommodityChange({ id: quote.commodity.id })}
                quote={quote}
              />
            </Slide>
          ))}
        </Carousel>
      ) : (
        <CommoditySelect
          id="commodity"
          name="commodity"
          onChange={onCommodityChange}
          options={quotes.map(({ commodity: { abbr, color, id, shortName }, priceSnapshot }) => ({
            abbr,
            color,
            id,
            label: `${shortName} · ${dollarFormat(priceSnapshot.current)}`,
          }))}
          value={selectedCommodityId}
        />
      )}
    </div>
  );
};
