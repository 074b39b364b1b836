/*
 * Picks a drawing by the `store` key and sets it into one shared `svg` with its title. The
 * drawings return bare shapes without an `svg` of their own, so their coordinates must fit the 24
 * by 24 view box of `PlatformLogo`.
 */
import { cx } from "@emotion/css";
import { useId } from "react";
import { GreyColors } from "@/components/ro-ru/colors";
import { kitStyleSheet } from "@/components/ro-ru/styles/kitStyleSheet";

interface PlatformLogoProps {
  store?: string;
  className?: string;
}

const styles = kitStyleSheet.create({
  logo: { display: "inline-block", width: "100%", height: "auto" },
});

const AppleMark = () => (
  <path
    fill={GreyColors.smoke50}
    d="M16.6 12.7c0-2.2 1.8-3.3 1.9-3.4-1-1.5-2.6-1.7-3.2-1.7-1.4-.1-2.7.8-3.3.8-.7 0-1.8-.8-2.9-.8-1.5 0-2.9.9-3.7 2.2-1.6 2.7-.4 6.8 1.1 9 .8 1.1 1.7 2.3 2.9 2.3 1.1 0 1.6-.7 3-.7s1.8.7 3 .7 2-1.1 2.8-2.2c.9-1.2 1.2-2.4 1.2-2.5 0 0-2.8-1-2.8-3.7ZM14.4 6.2c.6-.8 1-1.8.9-2.9-.9 0-2 .6-2.6 1.4-.6.6-1.1 1.7-.9 2.7 1 .1 2-.5 2.6-1.2Z"
  />
);

/**
 * The four shapes meet at the point 13.5 12, so moving it in one of them opens a gap to the
 * others. Each gradient runs from left to right, from `from` to `to`.
 */
const storeParts = [
  {
    name: "left",
    from: "#00a0ff",
    to: "#00d2c8",
    d: "M4.5 2.8 13.5 12l-9 9.2a1.5 1.5 0 0 1-.5-1.2V4c0-.5.2-.9.5-1.2Z",
  },
  {
    name: "top",
    from: "#00c3a0",
    to: "#dff5a8",
    d: "M4.5 2.8c.5-.4 1.1-.4 1.7-.1l10.4 6.1L13.5 12Z",
  },
  {
    name: "right",
    from: "#ffd27a",
    to: "#ff9500",
    d: "M16.6 8.8l3.4 2c1 .6 1 1.8 0 2.4l-3.4 2L13.5 12Z",
  },
  {
    name: "bottom",
    from: "#8b3fc4",
    to: "#ff3a44",
    d: "M4.5 21.2c.5.4 1.1.4 1.7.1l10.4-6.1L13.5 12Z",
  },
];

const StoreTriangle = () => {
  // Gradient ids hold for the whole document. Without this prefix two badges on a page would both
  // define "left", and the fills of one would hang on the gradients of the other.
  const id = useId();
  return (
    <>
      {storeParts.map(({ name, from, to, d }) => (
        <g key={name}>
          <linearGradient id={`${id}${name}`}>
            <stop stopColor={from} />
            <stop offset="1" stopColor={to} />
          </linearGradient>
          <path fill={`url(#${id}${name})`} d={d} />
        </g>
      ))}
    </>
  );
};

const marks = new Map([
  ["ios", { title: "Apple Store", Drawing: AppleMark }],
  ["android", { title: "Google Store", Drawing: StoreTriangle }],
]);

/** The badge of a phone's application store. */
export const PlatformLogo = ({ store = "", className }: PlatformLogoProps) => {
  // Keys must match exactly: "ios" finds a mark, "iOS" finds none and draws nothing.
  const mark = marks.get(store);
  if (!mark) return null;
  return (
    <svg className={cx(kitStyleSheet.css(styles.logo), className)} viewBox="0 0 24 24">
      <title>{mark.title}</title>
      <mark.Drawing />
    </svg>
  );
};
