import type { ComponentType } from "react";
import type { Collection, Model } from "@/model/base";
import { type ModelForm, useModelForm } from "./useModelForm";

interface ConnectedProps<Record extends Model> {
  /** The record to edit; without one a new one is made. */
  id?: number | string | null;
  /** Laid over the record's values when the form opens. */
  data?: Record["attributes"];
}

/** Makes a form the editor of an older collection's records. */
export const ConnectModel = <Record extends Model, Props extends object>(
  collection: Collection<Record>,
  Component: ComponentType<Props & ModelForm<Record>>,
) => {
  const WithModel = ({ id = null, data, ...props }: Props & ConnectedProps<Record>) => {
    const form = useModelForm(collection, id, data);
    return <Component {...(props as Props)} id={id} {...form} />;
  };
  WithModel.displayName = `ConnectModel(${Component.displayName ?? Component.name})`;
  /** Lets a router look whether a requested id exists. */
  WithModel.collection = collection;
  return WithModel;
};
