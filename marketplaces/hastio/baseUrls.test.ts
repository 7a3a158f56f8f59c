/*
 * Checks that addresses are worked out at each request from the environment of that moment, and
 * that basket requests carry the key of the chosen address.
 */
import { afterEach, expect, test, vi } from "vitest";
import config, { type Environment } from "../../src/api/altConfig";
import { getFullImageUrl, HTCatalogBaseUrl, HTMPBaseUrl } from "./baseUrls";

/**
 * Vitest moves `vi.mock` above the imports, so the object that its factory reads must be hoisted
 * as well.
 */
const selected = vi.hoisted(() => ({ key: undefined as string | undefined }));
vi.mock("../../src/marketplace/requestContext", async (original) => ({
  ...(await original<object>()),
  getSelectedAddressKey: () => selected.key,
}));

const { env } = config;
// The config object is shared, so a changed environment would leak into the next test.
afterEach(() => {
  config.env = env;
});

test("each request goes to the servers of the environment that is chosen by then", () => {
  config.env = "staging";
  expect(HTCatalogBaseUrl.getUrl().baseURL).toContain("zarn-staging.example");
  expect(getFullImageUrl("a.png")).toBe("https://cdn.zarn-staging.example/hastio_staging/a.png");
  config.env = "" as Environment;
  expect(HTCatalogBaseUrl.getUrl().baseURL).toBe("https://hastio-catalog-app.zarn.example/");
  expect(getFullImageUrl("a.png")).toBe("https://cdn.zarn.example/hastio/a.png");
});

// Only the first hyphen becomes a colon, so "1-2-3" is sent as "1:2-3". No key at all is sent as
// an empty header.
test.each([
  ["1-2-3", "1:2-3"],
  ["", ""],
  [undefined, ""],
])("a basket belongs to the address with the key %s", (key, sent) => {
  selected.key = key;
  expect(HTMPBaseUrl.getUrl().headers).toEqual({ "X-Address-Key": sent });
});
