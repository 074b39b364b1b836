import { upperFirst } from "lodash-es";
import { styles } from "@/components/activity/styles";
import { kitStyleSheet } from "@/components/ro-ru/styles/kitStyleSheet";

interface AttributeListingProps {
  attribute?: readonly { name: string }[] | null;
  emptyMessage: string;
}

/** The names of the people or machines of an activity. */
export const AttributeListing = ({ attribute, emptyMessage }: AttributeListingProps) => {
  const look = kitStyleSheet.css(styles.listSpacing, { marginBottom: 0 });
  if (!attribute?.length) return <p className={look}>{emptyMessage}</p>;
  return (
    <ul className={look}>
      {attribute.map(({ name }, position) => (
        // Nothing but the name tells a tractor from an implement, and the list has no state.
        <li key={position}>{upperFirst(name)}</li>
      ))}
    </ul>
  );
};
