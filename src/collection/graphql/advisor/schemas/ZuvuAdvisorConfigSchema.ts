import { type AnySchema, array, boolean, type InferType, object, string } from "yup";

/** The kinds of commentary, by the type names of their records; the podcast is one of them. */
const commentaryTypes = [
  "ActiveRecommendationCommentary",
  "DailyFlashCommentary",
  "OtherCommentary",
  "RSSEntry",
  "USDAMarketUpdateCommentary",
  "WeeklyReportCommentary",
] as const;

/** The id that a farm without a programme has. */
const NONE = "DEFAULT";

/** Only a programme that is switched on has the field, and it can't do without. */
const ofEnabled = <Schema extends AnySchema>(schema: Schema): Schema =>
  schema.when("isEnabled", ([isEnabled]: boolean[]) =>
    isEnabled ? schema.required() : schema.strip(),
  );

/** Which partner programme the farm takes part in. Casting drops what a disabled one may not have. */
export const ZuvuAdvisorConfigSchema = object({
  __typename: string().default("ZuvuAdvisorConfig").required(),
  id: string().trim().default(NONE).required(),
  isEnabled: boolean().default(false).required(),
  name: ofEnabled(string().trim()),
  nav: ofEnabled(object({ tabTitle: string().trim().required() }).noUnknown()),
  programName: ofEnabled(string().trim()),
  urls: ofEnabled(object({ customerManagement: string().trim().url().required() }).noUnknown()),
  disallowedCommentaryTypes: ofEnabled(
    array()
      .of(
        string()
          // biome-ignore lint/suspicious/noTemplateCurlyInString: the validator fills it in
          .oneOf(commentaryTypes, "${value} is not a valid commentary type")
          .required(),
      )
      .default([]),
  ),
})
  .noUnknown()
  .default({ id: NONE })
  .transform((value) => (value?.id === NONE ? { ...value, isEnabled: false } : value));

type Values = InferType<typeof ZuvuAdvisorConfigSchema>;

export type ZuvuAdvisorConfig = Partial<Values> & Pick<Values, "__typename" | "id" | "isEnabled">;
