/*
 * Pins down how page sections turn into the flat rows of a list. The cases feed literal sections
 * to the flattening function and compare whole rows, or just the restaurant index, and the last
 * one goes through the filter by position that stands in front of it.
 */
import { expect, test } from "vitest";
import type { CmsSection } from "./CmsPage";
import { StaticPageUtil } from "./StaticPageUtil";

const { getFlatModules, getFilteredCmsData } = StaticPageUtil;

test("sections become rows", () => {
  const rows = getFlatModules([
    { bgColor: "#eee", modules: [{ type: "bannerModule" }, { type: "textLinks", widgetBgColor: "#fff" }] },
    { sectionLayout: "tabs", bgColor: "#ddd", modules: [{ tabTitle: "A" }], position: "top" },
    { sectionLayout: "customTabs", position: "top", tabs: [{}] },
    { position: "bottom" },
  ]);
  // A section's colour is only a default: the second module keeps its own #fff. Tabs lose their
  // position while customTabs keep every field, and the section without modules leaves no row.
  expect(rows).toEqual([
    { type: "bannerModule", widgetBgColor: "#eee" },
    { type: "textLinks", widgetBgColor: "#fff" },
    { type: "tabs", bgColor: "#ddd", modules: [{ tabTitle: "A" }] },
    { type: "customTabs", sectionLayout: "customTabs", position: "top", tabs: [{}] },
  ]);
});

test("what the server sent as null counts for nothing, except in what is tracked", () => {
  const gapt = { name: "a", position: null };
  const links = [null, { linkText: "A", linkUrl: null, gapt }];
  const answered = [
    null,
    { modules: null },
    { modules: [null, { type: "textLinks", links, products: null }] },
  ];
  // The strict comparison also demands the widgetBgColor key, undefined because the section has no
  // bgColor.
  expect(getFlatModules(answered as unknown as CmsSection[])).toStrictEqual([
    { widgetBgColor: undefined, type: "textLinks", links: [{ linkText: "A", gapt }] },
  ]);
});

test("restaurants count within their group, also on further pages", () => {
  const outlet = (outletCode: string, widgetGroup?: string) => ({ type: "outlet", outletCode, widgetGroup });
  const first = getFlatModules([
    outlet("A", "G"),
    outlet("B", "G"),
    outlet("A", "G"),
    { type: "dish", outletCode: "C", widgetGroup: "G" },
    outlet("D"),
  ]);
  // Group G is A, B, A. The index is that of the first match, so the repeated A gets 0 again; the
  // dish is not in the list and gets -1, and D has no group.
  expect(first.map((row) => row.relativeIndex)).toEqual([0, 1, 0, -1, null]);
  // The three outlets already shown come first, so E stands at 3.
  expect(getFlatModules([outlet("E", "G")], first)[0]?.relativeIndex).toBe(3);
});

test("rows are picked by the position of their section", () => {
  const page = {
    data: [
      { position: "top", modules: [{ type: "bannerModule" }] },
      { position: "bottom", modules: [{ type: "textLinks" }] },
      { position: "top", modules: [{ type: "productList" }] },
    ],
  };
  expect(getFilteredCmsData(page, "top").map((row) => row.type)).toEqual(["bannerModule", "productList"]);
  expect(getFilteredCmsData(undefined, "top")).toEqual([]);
});
