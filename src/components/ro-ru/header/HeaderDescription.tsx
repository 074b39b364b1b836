import { cx } from "@emotion/css";

export type HeaderDescriptionProps = {
  /** A text, or two parts of which the second may be missing. */
  description: string | [first: string | number, second?: string | number | null];
  mobile?: boolean;
};

/** The short note after a page's title. */
export const HeaderDescription = ({ description, mobile }: HeaderDescriptionProps) => (
  <div className={cx("info", mobile && "heading-info-new-line")}>
    {typeof description === "string" ? (
      description
    ) : (
      <>
        {" "}
        <span className="heading-info-first-section">{description[0]}</span>{" "}
        {description[1] ? `- ${description[1]}` : null}{" "}
      </>
    )}
  </div>
);
