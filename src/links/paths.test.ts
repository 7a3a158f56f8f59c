/*
 * Pins down how link paths are cleaned, checked and parsed, one table per function, with each row
 * giving an input and its expected result.
 */
import { expect, test } from "vitest";
import { isSafeCatalogPath, resolveCatalogPath } from "./catalogPath";
import { normalizePath } from "./normalizePath";
import { parseLink } from "./parseLink";

// One locale prefix goes at most: removing the first takes the slash after it, and the second
// pattern needs a leading slash. Inner double slashes stay.
test.each([
  ["/en-ae/electronics/", "/electronics"],
  ["/uae-en/p/123", "/p/123"],
  ["/EN-AE", "/"],
  ["", "/"],
  [undefined, "/"],
  ["/en-ae/uae-en/x", "/uae-en/x"],
  ["/saudi-ar/en-sa/x", "/en-sa/x"],
  ["/UAE-EN/x", "/UAE-EN/x"],
  ["/uae-english/x", "/uae-english/x"],
  ["//cart//", "/cart"],
  ["/a//b", "/a//b"],
])("the path %j is compared as %s", (path, normalized) => {
  expect(normalizePath(path)).toBe(normalized);
});

test.each([
  [true, "/phones/?q=../a&x=%2e%2e/"],
  [true, "/a..b/...and/.hidden/50%25-off/%D9%87%D8%A7%D8%AA%D9%81"],
  [false, "/../whoami-v1/whoami"],
  [false, "/a/./b"],
  [false, "/a/.."],
  [false, "/a/%2E%2e/b"],
  [false, "/a/%252e%252e/b"],
  [false, "/a%2f..%2Fb"],
  [false, "/a\\..\\b"],
  [false, "/a%5c..%5Cb"],
  [false, "/a/.\t./b"],
])("%s: the catalog may be asked for %j", (isSafe, path) => {
  expect(isSafeCatalogPath(path)).toBe(isSafe);
  const resolved = resolveCatalogPath(path);
  // Resolving must give an acceptable path even for a refused one, and must leave an accepted one
  // untouched.
  expect(isSafeCatalogPath(resolved)).toBe(true);
  if (isSafe) expect(resolved).toBe(path);
});

// Steps above the root are dropped, and dots in the query are left alone.
test.each([
  ["/../../customer-v1/me?a=../b", "/customer-v1/me?a=../b"],
  ["/phones/%2e%2E/tv/./new/", "/tv/new"],
  ["/a/..", "/"],
])("%s stands for %s", (path, resolved) => {
  expect(resolveCatalogPath(path)).toBe(resolved);
});

// Only the first "=" splits a pair, so "o=1=2" gives "1=2". A broken escape stays as written, and
// a backslash ends the host.
test.each([
  ["https://me@WWW.zarn.example:443/a?x=1&y=a%20b+c#top", "www.zarn.example", "/a", { x: "1", y: "a b c" }],
  ["zarn://daily.zarn.example/p?o=1=2", "daily.zarn.example", "/p", { o: "1=2" }],
  ["/cart?bad=%E0%A4%A", "", "/cart", { bad: "%E0%A4%A" }],
  ["https://evil.example\\@www.zarn.example/", "evil.example", "\\@www.zarn.example/", {}],
])("%s is read as whoever opens it would", (link, host, path, params) => {
  expect(parseLink(link)).toMatchObject({ host, path, params });
});
