/*
 * Checks the mapping between the app's addresses and this origin's in both directions, with
 * addresses that must change and others that must not.
 */
import { expect, test } from "vitest";
import { netUrl, phoneUrl } from "./network";

// Rows with two equal values must come back untouched: the host itself has to end in .example, so
// the same ending in a path or a user before the host doesn't count.
test.each([
  ["https://api-app.zarn.example/_svc/x?a=%20b&c[]=1", "/net/api-app.zarn.example/_svc/x?a=%20b&c[]=1"],
  ["https://www.zarn.example", "/net/www.zarn.example/"],
  ["https://www.zarn.example?x=1", "/net/www.zarn.example/?x=1"],
  ["//CDN.zarn.example/p.png", "/net/cdn.zarn.example/p.png"],
  ["https://zarn.example.com/a", "https://zarn.example.com/a"],
  ["https://evil.com/a.example/b", "https://evil.com/a.example/b"],
  ["https://user@zarn.example/a", "https://user@zarn.example/a"],
  ["/assets/a.js", "/assets/a.js"],
  ["data:image/png;base64,AA", "data:image/png;base64,AA"],
])("sends %s to %s", (url, address) => {
  expect(netUrl(url)).toBe(address);
});

test("names the phone's address of a page behind the proxy", () => {
  expect(phoneUrl(`${window.location.origin}/net/pay.zarn.example/done?ok=1`)).toBe(
    "https://pay.zarn.example/done?ok=1",
  );
  expect(phoneUrl("https://other.org/net/a")).toBe("https://other.org/net/a");
});
