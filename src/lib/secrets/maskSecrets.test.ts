/*
 * Runs both masking functions through the folder's index. The object cases check that secrecy
 * passes from a name down to what lies below it, and the table checks how maskText rewrites single
 * texts.
 */
import { describe, expect, it } from "vitest";
import { maskSecrets, maskText } from "./index";

describe("maskSecrets", () => {
  it("masks what stands under a secret's name and keeps the record's shape", () => {
    const request = {
      url: "/api/connections",
      headers: { Authorization: "Bearer abc", "X-Client-Name": "Web" },
      variables: {
        provider: { name: "Climate", apiKey: "abc", oauth_token: ["a", "b"], password: null },
        acres: 80,
      },
    };
    // "oauth_token" counts because the pattern matches anywhere in a name, and its list passes the
    // secrecy on to both entries. Null stays null.
    expect(maskSecrets(request)).toEqual({
      url: "/api/connections",
      headers: { Authorization: "***", "X-Client-Name": "Web" },
      variables: {
        provider: { name: "Climate", apiKey: "***", oauth_token: ["***", "***"], password: null },
        acres: 80,
      },
    });
    expect(request.variables.provider.apiKey).toBe("abc");
  });

  it("copes with records that hold themselves, and masks what is shared by open and secret places", () => {
    // A single cache for both places would hand the open copy, with "abc" in it, to the secret
    // place.
    const shared = { value: "abc" };
    const record: Record<string, unknown> = { open: shared, secret: shared };
    record.self = record;
    const masked = maskSecrets(record);
    expect(masked).toMatchObject({ open: { value: "abc" }, secret: { value: "***" } });
    // The copy is registered before its entries are filled, so the loop ends at the copy itself.
    expect(masked.self).toBe(masked);
  });
});

it.each([
  ['{"email":"a@b.c","new_password":"x\\"y"}', '{"email":"a@b.c","new_password":"***"}'],
  ["email=a&password=hunter2&x=1", "email=a&password=***&x=1"],
  ["https://farm.example/#password/reset/abc123", "https://farm.example/#password/reset/:token"],
  ["https://farm.example/#invite?token=abc", "https://farm.example/#invite?token=***"],
  ["GET /v2.0/users/password/reset/abc failed", "GET /v2.0/users/password/reset/:token failed"],
  ["#fields/12?sort=name", "#fields/12?sort=name"],
])("maskText: %s", (text, masked) => {
  expect(maskText(text)).toBe(masked);
});
