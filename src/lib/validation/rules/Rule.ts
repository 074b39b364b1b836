import type { AnyObject, Maybe, TestConfig } from "yup";

/** A schema's test, for values that may be absent. */
export type Rule<Value> = TestConfig<Value | null | undefined, Maybe<AnyObject>>;
