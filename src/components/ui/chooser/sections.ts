import { Children, isValidElement, type ReactNode } from "react";

export type ChooserValue = string | number;

export interface ChooserOptionProps {
  /** What the option is called. */
  children: string;
  value: ChooserValue;
  /** A second, smaller line. */
  title?: string;
  /** The address of a picture before the text. */
  icon?: string;
  secondary?: boolean;
  /** Handed back with the choice. */
  unit_type?: string;
}

export interface ChooserGroupProps {
  label: string;
  children?: ReactNode;
}

/** The options of a group, or a single one without a heading. */
export interface Section {
  label?: string;
  options: ChooserOptionProps[];
}

const readProps = <Props>(children: ReactNode): Props[] =>
  Children.toArray(children).flatMap((child) =>
    isValidElement<Props>(child) ? [child.props] : [],
  );

const isOption = (props: ChooserOptionProps | ChooserGroupProps): props is ChooserOptionProps =>
  typeof props.children === "string";

/** What the chooser's children offer. */
export const readSections = (children: ReactNode): Section[] =>
  readProps<ChooserOptionProps | ChooserGroupProps>(children).map((props) =>
    isOption(props)
      ? { options: [props] }
      : { label: props.label, options: readProps<ChooserOptionProps>(props.children) },
  );

/** The options whose text contains the typed one, and the groups that have any. */
export const filterSections = (sections: Section[], text: string): Section[] => {
  const matches = ({ children }: ChooserOptionProps) =>
    children.toLowerCase().includes(text.toLowerCase());
  return sections
    .map((section) => ({ ...section, options: section.options.filter(matches) }))
    .filter(({ options }) => options.length);
};
