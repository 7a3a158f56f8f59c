import type { Page } from "playwright-core";
import { expect, test } from "vitest";
import { findBarriers } from "./barriers";
import { newPhone } from "./phone";

const looks = ["zarn", "daily", "food", "instant", "hastio", "money"];

/** The red of flash deals, the green of good ratings, and hastio's orange, green and red. */
const brands = ["#eb4448", "#38ae04", "#fe5000", "#12cb5c", "#ea4543"];

/** Colours are judged only where they show: the phone is as long as all stories, and its own bars are away. */
const longPhone = (length: number) => `
  html, body { height: auto !important; overflow: visible !important }
  #gallery, #phone { height: ${length}px !important }
  .nav-phone { display: none }
`;
/** How long the longest list in the phone is, with the bar above it. */
const lengthOf = (page: Page) =>
  page
    .locator("#phone *")
    .evaluateAll((parts) => Math.max(...parts.map(({ scrollHeight }) => scrollHeight)) + 200);

/** All components in one page: what reached the console, and what keeps someone from using them. */
async function findFaults(look: string, dir: string): Promise<string[]> {
  const { page, errors } = await newPhone({
    path: `/gallery?look=${look}&dir=${dir}`,
    size: { width: 1280, height: 900 },
  });
  await page.locator("#phone").getByRole("heading").first().waitFor();
  await page.waitForLoadState("networkidle");
  await page.addStyleTag({ content: longPhone(await lengthOf(page)) });
  // The shop's texts from the server mark their links with the link colour alone, and the lines of a button's text
  // are taken for one word.
  const unasked = ["link-in-text-block", "label-content-name-mismatch"];
  return [...errors, ...(await findBarriers(page, brands, unasked))];
}

// One at a time: a slow machine opens them later, and none of them slower.
test.each(looks.flatMap((look) => ["ltr", "rtl"].map((dir) => [look, dir] as const)))(
  "everyone can use every component (%s, %s)",
  async (look, dir) => expect(new Set(await findFaults(look, dir))).toEqual(new Set()),
);

/** A browser tells of the phone's keyboard only by the room that is left. */
const openKeyboard = (page: Page, height: number) =>
  page.evaluate(
    (room) => {
      Object.defineProperty(window.visualViewport, "height", { value: room });
      window.visualViewport?.dispatchEvent(new Event("resize"));
    },
    (page.viewportSize()?.height ?? 0) - height,
  );

test("a low sheet with a search comes up above the keyboard and shows its first matches", async () => {
  const size = { width: 390, height: 1300 };
  const { page } = await newPhone({ path: "/gallery?story=ListingScreen", size });
  await page.getByRole("button", { name: "Deira 1" }).nth(1).click();
  const search = page.getByRole("dialog").getByRole("textbox");
  await search.click();
  await openKeyboard(page, 340);
  await search.fill("1");
  const isInSight = () =>
    page.getByRole("radio", { name: "Al Barsha 1" }).evaluate((row) => {
      const { x, y, height } = row.getBoundingClientRect();
      const middle = y + height / 2;
      return (
        middle < (window.visualViewport?.height ?? 0) && row.contains(document.elementFromPoint(x, middle))
      );
    });
  await expect.poll(isInSight).toBe(true);
});

test("a sheet with more to say than there is room can be read to its end", async () => {
  const { page } = await newPhone({ path: "/gallery?story=Overlay" });
  const button = page.getByRole("button", { name: "Got it" });
  const isInSight = () =>
    button.evaluate((end) => {
      const { x, y, width, height } = end.getBoundingClientRect();
      return end.contains(document.elementFromPoint(x + width / 2, y + height / 2));
    });
  expect(await isInSight()).toBe(false);
  await page.getByRole("dialog").filter({ has: button }).hover();
  await page.mouse.wheel(0, 5000);
  await expect.poll(isInSight).toBe(true);
});

test("a phone number has its room on a small phone", async () => {
  const size = { width: 320, height: 568 };
  const { page } = await newPhone({ path: "/gallery?look=instant&dir=rtl&story=PhoneField", size });
  const field = page.getByRole("textbox", { name: "Mobile number" }).first();
  const { x, width } = (await field.boundingBox()) ?? { x: 0, width: 0 };
  expect(width).toBeGreaterThan(80);
  expect(x + width).toBeLessThanOrEqual(304);
});

test("an Arabic text that ends early keeps still, and is whole again once it fits", async () => {
  const { page } = await newPhone({ path: "/gallery?dir=rtl&story=Text" });
  const text = page.locator("[data-lines]");
  /** Its height in each of the next frames, and how much of it is out of sight at their end. */
  const watch = () =>
    text.evaluate(async (text) => {
      const heights = new Set<number>();
      for (let frame = 0; frame < 4; frame++) {
        await new Promise(requestAnimationFrame);
        heights.add(text.clientHeight);
      }
      return { heights: heights.size, hidden: text.scrollHeight - text.clientHeight };
    });
  const write = (words: string) => text.evaluate((text, words) => text.replaceChildren(words), words);
  expect(await watch()).toMatchObject({ heights: 1 });
  await write("في أي وقت ".repeat(99));
  expect((await watch()).hidden).toBeGreaterThan(99);
  await write("في أي وقت");
  expect(await watch()).toEqual({ heights: 1, hidden: 0 });
});
