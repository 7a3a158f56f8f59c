import { createRequire } from "node:module";
import type { NodeResult, run } from "axe-core";
import type { Page } from "playwright-core";

declare const axe: { run: typeof run };

const axeFile = createRequire(import.meta.url).resolve("axe-core/axe.min.js");

/**
 * What keeps people from using the page as it stands. The colours of brands stay as they are. What is still fading
 * in looks too pale, on a busy machine for long: only what is found again a moment later counts.
 */
export async function findBarriers(page: Page, brands: string[], unasked: string[]): Promise<string[]> {
  let found = await judge(page, brands, unasked);
  for (let looks = 1; found.length > 0 && looks < 3; looks++) {
    await page.waitForTimeout(1000);
    found = await judge(page, brands, unasked);
  }
  return found;
}

async function judge(page: Page, brands: string[], unasked: string[]): Promise<string[]> {
  const rules = Object.fromEntries(unasked.map((rule) => [rule, { enabled: false }]));
  if (!(await page.evaluate(() => "axe" in window))) await page.addScriptTag({ path: axeFile });
  const found = await page.evaluate(
    async (rules) => (await axe.run({ resultTypes: ["violations"], rules })).violations,
    rules,
  );
  // Who can't see a group learns from it how many choices there are. The gallery shows single ones.
  const choices = await page
    .locator('[data-screen]:not([data-screen="zarn.Gallery"]) [role="radio"]:visible')
    .evaluateAll((radios) =>
      radios
        .filter((radio) => !radio.closest('[role="radiogroup"], [inert], [aria-hidden="true"]'))
        .map(({ outerHTML }) => `a choice without a group: ${outerHTML}`),
    );
  const isBrand = ({ any }: NodeResult) =>
    brands.includes(any[0]?.data?.bgColor) || brands.includes(any[0]?.data?.fgColor);
  const barriers = found
    .filter(({ impact }) => impact === "serious" || impact === "critical")
    .flatMap(({ id, nodes }) =>
      nodes
        .filter((node) => !isBrand(node))
        .map(({ html, failureSummary }) => `${id}: ${html}\n${failureSummary}`),
    );
  return [...barriers, ...choices];
}
