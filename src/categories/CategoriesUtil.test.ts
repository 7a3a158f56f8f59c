/*
 * Checks the link map, the recent list and the tree searches of CategoriesUtil on small fixtures.
 */
import { expect, test, vi } from "vitest";
import { providePlatform } from "../../platform";
import { fakePlatform } from "../../shell/testing/fakes";
import { CategoriesUtil, type CategoryNode } from "./CategoriesUtil";

/**
 * "Empty" yields no link although it has an address, because an empty list still counts as items;
 * "Link" has null there, so its own address is taken.
 */
const menu = [
  {
    name: "All",
    items: [{ type: "heading", url: "/all" }, null, { type: "3-column", items: [{ url: "/a", name: "A" }] }],
  },
  { name: "Empty", url: "/empty", items: [] },
  { name: "Link", url: "/b", items: null },
  { name: "Text", items: [{ url: "/a", name: "Later" }, { name: "No link" }] },
];

// "/a" keeps its early place among the keys but has the later entry. "constructor" checks that
// inherited members aren't taken for links.
test("every link of the menu is known by its address; a later one replaces an earlier", () => {
  const map = CategoriesUtil.getCategoriesMap(menu);
  expect(Object.keys(map)).toEqual(["/all", "/a", "/b"]);
  expect(CategoriesUtil.getCategoriesFromUrls(["/a", "/gone", "constructor"], map)).toEqual([
    { url: "/a", name: "Later" },
  ]);
});

// The first call trims "/3", moves it and drops "/gone", which leaves nine. The second has ten, so
// "/8" falls off the end. The platform is provided before the list is stored.
test("a visited category moves to the front, and those that the menu has lost are dropped", async () => {
  providePlatform(fakePlatform());
  const urls = Array.from({ length: 10 }, (_, index) => `/${index}`);
  const map = Object.fromEntries(urls.map((url) => [url, { url }]));
  const onChange = vi.fn();
  CategoriesUtil.setRecentCategories(["/gone", ...urls.slice(0, 9)], " /3 ", onChange, map);
  expect(onChange).toHaveBeenLastCalledWith(["/3", "/0", "/1", "/2", "/4", "/5", "/6", "/7", "/8"]);
  CategoriesUtil.setRecentCategories(urls.slice(0, 9), "/9", onChange, map);
  expect(await CategoriesUtil.getRecentCategories()).toEqual(["/9", ...urls.slice(0, 8)]);
});

const tree: CategoryNode = {
  code: "root",
  children: [
    { code: "leaf" },
    { code: "branch", children: [{ code: "deep" }, { code: "inner", children: [] }] },
  ],
};

// A path holds neither the root nor a leaf, and "inner" counts as a leaf since its children are
// empty. For "none" the path is null, which the optional call turns into undefined.
test.each([
  ["root", true, []],
  ["leaf", true, []],
  ["deep", true, ["branch"]],
  ["inner", true, ["branch"]],
  ["none", false, undefined],
])("%s lies in the tree: %s, below %j", (code, isThere, path) => {
  expect(Boolean(CategoriesUtil.getSelectedCategory(tree, code))).toBe(isThere);
  expect(CategoriesUtil.getSelectedCategoryPath(tree, code)?.map((entry) => entry.code)).toEqual(path);
});
