import { Children, type ReactNode } from "react";
import { Button } from "@/components/ro-ru/button";
import { Spacing } from "@/components/ro-ru/constants";
import { kitStyleSheet } from "@/components/ro-ru/styles/kitStyleSheet";
import { titleOfOne } from "@/lib/inflection";
import { Section } from "../Section";

const { list } = kitStyleSheet.create({
  list: { listStyle: "none", margin: `0 0 ${Spacing.regular}`, padding: 0 },
});

interface InputGroupProps {
  /** Names what the group holds, in the plural. */
  title: string;
  description?: string;
  /** `InputItem` elements. */
  children?: ReactNode;
  /** Where one is added, or else what adds one. */
  addUrl?: string;
  onAdd?: () => void;
}

/** One kind of the farm's own inputs. */
export const InputGroup = ({ addUrl, children, description, onAdd, title }: InputGroupProps) => (
  <Section title={title}>
    {description && <p>{description}</p>}
    {Children.count(children) > 0 && <ul className={kitStyleSheet.css(list)}>{children}</ul>}
    <Button color="secondary" href={addUrl} onClick={onAdd}>
      + Add {titleOfOne(title)}
    </Button>
  </Section>
);
