import { type GraphQLNamedType, isInterfaceType, isObjectType } from "graphql";
import pluralize from "pluralize";

const upperFirst = (name: string) => name.charAt(0).toUpperCase() + name.slice(1);

const fieldsOf = (type: GraphQLNamedType) =>
  isObjectType(type) || isInterfaceType(type) ? type.getFields() : {};

export const hasId = (type: GraphQLNamedType) => "id" in fieldsOf(type);

/**
 * The field of a record that an argument or an input's key speaks of: `name` itself, `commodity` for
 * `commodityId` and `commodities`, and `group` of type FieldGroup for `fieldGroupId`.
 */
export const fieldSpokenOf = (name: string, type: GraphQLNamedType) => {
  const fields = fieldsOf(type);
  const bare = name.replace(/Ids?$/, "");
  const found = [name, pluralize.singular(name), bare, pluralize(bare)].find((n) => n in fields);
  if (found || bare === name) return found;
  const typeName = upperFirst(bare);
  return Object.keys(fields).find(
    (key) => String(fields[key]?.type).replace(/[[\]!]/g, "") === typeName,
  );
};
