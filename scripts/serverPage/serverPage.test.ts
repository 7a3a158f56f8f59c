/*
 * Builds the page from the real sources in the working directory and checks samples of it: calls,
 * their notes, one record and the functions that asked nothing. With SERVER_PAGE set, the same run
 * also writes the page to that path.
 */
import { writeFileSync } from "node:fs";
import { expect, test } from "vitest";
import { writeServerPage } from "./serverPage";

test("the page of the server's calls has every service, with what goes out and what comes back", async () => {
  const { page, silent } = await writeServerPage(process.cwd());
  expect(page).toMatch(
    /POST \/_svc\/cart-v1\/add-to-cart\n {2}sends .*offerCode: string.*\n {2}answers .*CartData/,
  );
  expect(page).toMatch(/DELETE \/_svc\/customer-v1\/customer\/addresses\/\{id\}\n/);
  expect(page).toMatch(/session\/details .*host api-food/);
  // Checked as a pair with the next line, so marking all calls as unused, or none, fails.
  expect(page).toMatch(/session\/add-product .*the app never sends it\)/);
  expect(page).not.toMatch(/session\/edit-product .*the app never sends it\)/);
  expect(page).toMatch(/\ninterface CartData .*\{\n/);
  // Photos go to a storage, whose address the server has named.
  expect(silent.filter((name) => !/\.upload\w*Image$/.test(name))).toEqual([]);
  // As `node scripts/serverPage.mjs` asks for it.
  if (process.env.SERVER_PAGE) writeFileSync(process.env.SERVER_PAGE, page);
});
