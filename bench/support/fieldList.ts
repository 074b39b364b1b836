import type { Page } from "playwright-core";

/** Lets the page's own farm have only so many fields. */
export const limitFields = (page: Page, count: number) =>
  page.route("**/grain-marketing/graphql", async (route) => {
    if (!route.request().postData()?.includes('"getBasicFieldsData"')) return route.continue();
    const response = await route.fetch();
    const { data } = await response.json();
    return route.fulfill({ response, json: { data: { fields: data.fields.slice(0, count) } } });
  });

/** The address of the first field's page. */
export const findField = async (page: Page) => {
  await page.goto("/#fields");
  return String(await page.locator("#main article a").first().getAttribute("href"));
};

/** Waits until nothing more is loading or drawn. */
export const settle = async (page: Page) => {
  await page.waitForLoadState("networkidle");
  await page.waitForTimeout(2000);
};
