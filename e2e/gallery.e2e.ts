import { createRequire } from "node:module";
import type { NodeResult, run } from "axe-core";
import { expect, test } from "vitest";
import { newPhone } from "./phone";

declare const axe: { run: typeof run };

const axeFile = createRequire(import.meta.url).resolve("axe-core/axe.min.js");
const looks = ["zarn", "daily", "food", "instant", "hastio", "money"];

const rules = {
  // The shop's texts from the server mark their links with the link colour alone.
  "link-in-text-block": { enabled: false },
};

/** Colours are judged only where they show: the phone is as long as all stories, and its own bars are away. */
const longPhone = `
  html, body { height: auto !important; overflow: visible !important }
  #gallery, #phone { height: 40000px !important }
  .nav-phone { display: none }
`;

/** The red of flash deals and the orange of hastio are brands, which stay as they are. */
const brands = ["#eb4448", "#fe5000"];
const isBrand = ({ any }: NodeResult) =>
  brands.includes(any[0]?.data?.bgColor) || brands.includes(any[0]?.data?.fgColor);

/** All components in one page: what reached the console, and what keeps someone from using them. */
async function findFaults(look: string, dir: string): Promise<string[]> {
  const { page, errors } = await newPhone({
    path: `/gallery?look=${look}&dir=${dir}`,
    size: { width: 1280, height: 900 },
  });
  await page.locator("#phone").getByRole("heading").first().waitFor();
  await page.addStyleTag({ content: longPhone });
  await page.waitForLoadState("networkidle");
  await page.addScriptTag({ path: axeFile });
  const found = await page.evaluate(
    async (rules) => (await axe.run({ resultTypes: ["violations"], rules })).violations,
    rules,
  );
  const barriers = found
    .filter(({ impact }) => impact === "serious" || impact === "critical")
    .flatMap(({ id, nodes }) =>
      nodes
        .filter((node) => !isBrand(node))
        .map(({ html, failureSummary }) => `${id}: ${html}\n${failureSummary}`),
    );
  return [...errors, ...barriers];
}

test.each(["ltr", "rtl"])(
  "everyone can use every component in every look (%s)",
  { timeout: 120_000 },
  async (dir) => {
    const looksOfFault: Record<string, string[]> = {};
    await Promise.all(
      looks.map(async (look) => {
        for (const fault of new Set(await findFaults(look, dir))) {
          looksOfFault[fault] = [...(looksOfFault[fault] ?? []), look];
        }
      }),
    );
    expect(looksOfFault).toEqual({});
  },
);
