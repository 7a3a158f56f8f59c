import { createRequire } from "node:module";
import type { Result, run } from "axe-core";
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

const describe = ({ id, help, nodes }: Result) =>
  `${id}: ${help}\n${nodes.map(({ html, failureSummary }) => `  ${html}\n  ${failureSummary}`).join("\n")}`;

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
  const barriers = found.filter(({ impact }) => impact === "serious" || impact === "critical");
  return [...errors, ...barriers.map(describe)].map((fault) => `${look}, ${dir}: ${fault}`);
}

test.each(["ltr", "rtl"])("everyone can use every component in every look (%s)", async (dir) => {
  const faults = await Promise.all(looks.map((look) => findFaults(look, dir)));
  expect(faults.flat()).toEqual([]);
});
