import type { Page } from "playwright-core";
import { expect, test } from "vitest";
import type { CmsSection } from "../src/cms/CmsPage";
import { expectNoErrors, front, openPath, shown, usedPhone } from "./phone";

const rows = (page: Page) => front(page).getByTestId("page-row");

/** Goes down the page in front to its end. Answers what `look` finds on the way. */
async function scrollThrough(page: Page, look: () => Promise<string[]>): Promise<Set<string>> {
  const seen = new Set<string>();
  await page.mouse.move(195, 500);
  // A busy machine may take a while to bring the next rows.
  for (let still = 0, before = ""; still < 15; ) {
    await page.mouse.wheel(0, 500);
    await page.waitForTimeout(60);
    // What came into sight is drawn by then, also where the machine is busy.
    await page.evaluate(
      () => new Promise((done) => requestAnimationFrame(() => requestAnimationFrame(done))),
    );
    for (const found of await look()) seen.add(found);
    const now = JSON.stringify(await rows(page).first().boundingBox());
    still = now === before ? still + 1 : 0;
    before = now;
  }
  return seen;
}

const lengthOfPage = (page: Page) =>
  front(page).evaluate((screen) =>
    Math.max(...[...screen.querySelectorAll("*")].map(({ scrollHeight }) => scrollHeight)),
  );

test.each([
  ["en", ["Today's best prices", "Official stores", "You might like"]],
  ["ar", ["أفضل أسعار اليوم", "المتاجر الرسمية", "قد يعجبك"]],
] as const)("the home has much to see, down to its end (%s)", async (language, expected) => {
  const phone = await usedPhone({ language });
  const { page } = phone;
  // On a busy machine the code of such rows comes late, and they would be scrolled past without their titles.
  await rows(page).getByRole("heading", { name: expected[0] }).waitFor();
  const titles = await scrollThrough(page, () => rows(page).getByRole("heading").allInnerTexts());
  for (const title of expected) expect(titles).toContain(title);

  // A row that came back with another height would push away what the customer looks at.
  const length = await lengthOfPage(page);
  for (let step = 0; step < 12; step++) {
    await page.mouse.wheel(0, -400);
    await page.waitForTimeout(60);
  }
  expect(Math.abs((await lengthOfPage(page)) - length)).toBeLessThan(20);
  expectNoErrors(phone);
});

/** From the home through a banner to a listing, and from there to a product. */
async function openLaptop(page: Page): Promise<void> {
  await rows(page).getByText("Laptops").click();
  await front(page).getByRole("heading", { name: "Laptops" }).waitFor();
  await front(page)
    .getByText(/Laptop,/)
    .first()
    .click();
  await front(page).getByRole("button", { name: "Add to cart" }).first().waitFor();
}

/** What a new customer doesn't see: what was viewed last, which needs five products, and the invitation to complete a profile. */
const awaited = new Set(["recentlyViewed", "personalizeShoppingModuleV2"]);

test("a banner and a product open their pages, and every module type shows on the page of them all", async () => {
  // A guest may not see the protected broadcast.
  const phone = await usedPhone({ isSignedIn: true });
  const { page } = phone;
  await openLaptop(page);
  const answer = page.waitForResponse(/\/all-modules/);
  await openPath(page, "/all-modules");
  const { data }: { data: CmsSection[] } = await (await answer).json();
  const types = data.flatMap(({ type, sectionLayout = type, modules = [] }) =>
    sectionLayout ? [sectionLayout] : modules.map((module) => module.type ?? ""),
  );
  /** A frame with nothing but its title is 82 points high. */
  const drawn = () =>
    front(page).evaluate((screen) =>
      [...screen.querySelectorAll("[data-testid]")].flatMap((row) =>
        row.clientHeight > 84 ? (row.getAttribute("data-testid") ?? []) : [],
      ),
    );
  const shownTypes = await scrollThrough(page, drawn);
  expect(types.filter((type) => !shownTypes.has(type) && !awaited.has(type))).toEqual([]);
  expectNoErrors(phone);
});

test("a page that fails says so, and its retry works", async () => {
  const { page } = await usedPhone();
  const address = /\/u\/mobiles/;
  await page.route(address, (route) => route.fulfill({ status: 503, json: {} }));
  await openPath(page, "/mobiles");
  const retry = shown(page, "DynamicLoaderScreen").getByRole("button", { name: /try again/i });
  await retry.waitFor();
  await page.unroute(address);
  await retry.click();
  await front(page).getByRole("heading", { name: "Mobiles" }).waitFor();
});

test("a screen whose code didn't come opens once there is a connection again", async () => {
  const { page } = await usedPhone();
  const missing: string[] = [];
  const search = front(page).getByRole("button", { name: "Search for" });
  await page.route(/\/assets\/.+\.js$/, (route) => {
    missing.push(route.request().url());
    return route.abort();
  });
  await page.route(/:\d+\/$/, (route) =>
    route.request().method() === "HEAD" ? route.abort() : route.continue(),
  );
  await search.click();
  await page.getByText("You're offline").waitFor();
  await page.unrouteAll();
  // Some browsers have given the code up; and after an update of the server it is gone for all of them.
  await page.route(
    ({ href }) => missing.includes(href),
    (route) => route.fulfill({ status: 404 }),
  );
  await page.waitForFunction(() => performance.now() > 10_000);
  await Promise.all([page.waitForEvent("load"), search.click()]);
  await page.unrouteAll();
  await shown(page, "HomeScreen").waitFor();
  await search.click();
  await shown(page, "SearchScreen").waitFor();
});
