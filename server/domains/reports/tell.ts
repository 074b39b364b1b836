import { readEnumerations } from "../../graphql/schema.ts";

const texts = new Map<string, string>();

/** The text that users see for a value of an enumeration. */
export const tell = (enumeration: string, value?: string | null) => {
  if (!texts.size) {
    for (const { name, values } of readEnumerations()) {
      for (const { data, display } of values) texts.set(`${name} ${data}`, display);
    }
  }
  return texts.get(`${enumeration} ${value}`) ?? value ?? "";
};
