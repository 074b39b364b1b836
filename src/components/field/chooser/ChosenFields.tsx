import { useEffect, useRef } from "react";
import type { ValueContainerProps } from "react-select";
import type { BasicFieldFragment } from "@/collection/graphql/generated";
import { components } from "@/components/ro-ru/picker";

/** The fields chosen so far. They scroll where they are many, down to each new one. */
export const ChosenFields = (props: ValueContainerProps<BasicFieldFragment, true>) => {
  const box = useRef<HTMLDivElement>(null);
  const count = props.getValue().length;
  const lastCount = useRef(count);

  useEffect(() => {
    if (box.current && count > lastCount.current) box.current.scrollTop = box.current.scrollHeight;
    lastCount.current = count;
  }, [count]);

  return <components.ValueContainer {...props} innerProps={{ ...props.innerProps, ref: box }} />;
};
