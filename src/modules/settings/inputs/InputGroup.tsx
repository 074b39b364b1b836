import { Children, type ReactNode } from "react";
import { Button } from "@/components/ro-ru/button";
import { Spacing } from "@/components/ro-ru/constants";
import { kitStyleSheet } from "@/components/ro-ru/styles/kitStyleSheet";
import { usePermissions } from "@/hooks";
import { titleOfOne } from "@/lib/inflection";
import { Section } from "../Section";

const { list } = kitStyleSheet.create({
  list: { listStyle: "none", margin: `0 0 ${Spacing.regular}`, padding: 0 },
});

interface InputGroupProps {
  /** Names what the group holds, in the plural. */
  title: string;
  /** `InputItem` elements. */
  children?: ReactNode;
  /** Where one is added, or else what adds one. */
  addUrl?: string;
  onAdd?: () => void;
}

/** One kind of the farm's own inputs. */
export const InputGroup = ({ addUrl, children, onAdd, title }: InputGroupProps) => {
  const { canWrite } = usePermissions();
  return (
    <Section title={title}>
      {Children.count(children) > 0 && <ul className={kitStyleSheet.css(list)}>{children}</ul>}
      {canWrite("inputs") && (
        <Button color="secondary" href={addUrl} onClick={onAdd}>
          + Add {titleOfOne(title)}
        </Button>
      )}
    </Section>
  );
};
