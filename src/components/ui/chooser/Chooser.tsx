import {
  type CSSProperties,
  cloneElement,
  type ReactElement,
  type ReactNode,
  useRef,
  useState,
} from "react";
import { kitStyleSheet } from "@/components/ro-ru/styles/kitStyleSheet";
import { ChooserFace } from "./ChooserFace";
import { ChooserGroup } from "./ChooserGroup";
import { ChooserMenu } from "./ChooserMenu";
import { ChooserOption } from "./ChooserOption";
import { getChosenText } from "./getChosenText";
import { type ChooserOptionProps, type ChooserValue, readSections } from "./sections";

type Chosen = ChooserValue | readonly ChooserValue[] | null;

export interface ChooserProps {
  /** `Chooser.Option` elements, and `Chooser.Group` elements that hold some. */
  children: ReactNode;
  /** Where many may be chosen, a list. */
  value?: Chosen;
  onChange?: (choice: ChooserChoice) => void;
  /** Gets the filter text when the user wants something that isn't listed. */
  onAdd?: (text: string) => void;
  multiple?: boolean;
  placeholder?: string;
  /** What is chosen from, in the plural. */
  label?: string;
  /** Tells how many are chosen, not which. */
  hideValue?: boolean;
  /** False keeps the look of a value while nothing is chosen. */
  displayValue?: boolean;
  /** Leaves room for the options' icons. */
  icons?: boolean;
  readOnly?: boolean;
  disabled?: boolean;
  className?: string;
  defaultOpen?: boolean;
  /** Opens the menu in place of the chooser's own button. */
  selector?: ReactElement<{ onClick?: () => void }>;
  id?: string;
  name?: string;
  style?: CSSProperties;
}

/** The chooser's own properties with the new value. */
export interface ChooserChoice extends ChooserProps {
  /** Whether the option is chosen now. */
  selected: boolean;
  unit_type?: string;
}

const styles = kitStyleSheet.create({
  trigger: { display: "inline-block", maxWidth: "100%" },
});

const toList = (value: Chosen): readonly ChooserValue[] => {
  if (value === null) return [];
  return typeof value === "object" ? value : [value];
};

/** A button that tells what is chosen, and opens a list with a filter to choose from. */
export const Chooser = (props: ChooserProps) => {
  const { value = null, label = "items", multiple = false, selector } = props;
  const [isOpen, setOpen] = useState(props.defaultOpen ?? false);
  const trigger = useRef<HTMLSpanElement>(null);
  const canOpen = !props.disabled && !props.readOnly;
  const toggle = () => setOpen(canOpen && !isOpen);
  const close = () => setOpen(false);

  const sections = readSections(props.children);
  const chosen = toList(value);
  const isSelected = (option: ChooserOptionProps) => chosen.includes(option.value);
  const text = getChosenText({
    count: chosen.length,
    hideValue: props.hideValue ?? false,
    label,
    selected: sections.flatMap(({ options }) => options).filter(isSelected),
  });

  const choose = (option: ChooserOptionProps) => {
    const selected = !isSelected(option);
    const others = chosen.filter((each) => each !== option.value);
    const single = selected ? option.value : null;
    const newValue = multiple ? [...others, ...(selected ? [option.value] : [])] : single;
    props.onChange?.({ ...props, selected, unit_type: option.unit_type, value: newValue });
    if (!multiple) close();
  };
  const add = (text: string) => {
    props.onAdd?.(text);
    if (!multiple) close();
  };

  return (
    <>
      <span ref={trigger} className={kitStyleSheet.css(styles.trigger)}>
        {selector ? (
          cloneElement(selector, { onClick: toggle })
        ) : (
          <ChooserFace {...props} isOpen={isOpen} label={label} onClick={toggle} text={text} />
        )}
      </span>
      {isOpen && canOpen && (
        <ChooserMenu
          hasIcons={props.icons ?? false}
          isMultiple={multiple}
          isSelected={isSelected}
          onAdd={props.onAdd && add}
          onChoose={choose}
          onClose={close}
          sections={sections}
          trigger={trigger}
        />
      )}
    </>
  );
};
Chooser.Option = ChooserOption;
Chooser.Group = ChooserGroup;
