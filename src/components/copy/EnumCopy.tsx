import { useUnits } from "@/collection/graphql/units";

interface EnumCopyProps {
  data: string;
  enumName: string;
}

/** The text that users see for an identifier. */
export const EnumCopy = ({ data, enumName }: EnumCopyProps) =>
  useUnits().findEnumValue(enumName, data)?.display;
