/*
 * Checks the merge of ads into a row without rendering anything. Rows are written as short strings
 * of names, expanded into slots and own banners, merged with a list of ads, and read back as
 * names. The cases cover the order of what remains, which banner carries the records of empty
 * slots, the request states and the choice between two matching ads.
 */
import { beforeAll, expect, test } from "vitest";
import { providePlatform } from "../../../../platform";
import { fakePlatform } from "../../../../shell/testing/fakes";
import type { RequestState } from "../../../store/states";
import { AdsManager, type SlotAd, type SlotBanner } from "./AdsManager";

beforeAll(() => providePlatform(fakePlatform()));

const gaptOf = (name: string) => ({ name });
/** Slots begin with a small letter, the page's own banners with a capital. */
const banner = (name: string, more?: SlotBanner): SlotBanner => ({
  titleText: name,
  gapt: gaptOf(name),
  ...(name < "a" ? { imageUrl: name } : { slotId: name }),
  ...more,
});
const row = (...banners: SlotBanner[]) => ({ type: "adBannerSlider", banners });
const rowOf = (names: string) => row(...names.split(" ").map((name) => banner(name)));

const carried = (siblings: SlotBanner["siblingGapt"]) => siblings?.map(({ gapt }) => gapt?.name).join();

// In "S a T b U" with an ad for b, the empty a at index 1 pulls T forward, giving S T b U. T now
// stands at index 1 and so carries a's record. In "S a b" without ads nothing stands at 1 or 2, so
// the last banner, S, takes both.
test.each<[row: string, ads: string, merged: string, carried: Record<string, string>, detached: string]>([
  ["a b S", "b", "S b", { S: "a" }, ""],
  ["S a T b U", "b", "S T b U", { T: "a" }, ""],
  ["S a b", "", "S", { S: "a,b" }, ""],
  ["a b", "b", "b", { b: "a" }, ""],
  ["a b", "", "", {}, "a,b"],
  ["S T", "a", "S T", {}, ""],
])("%s with ads for %j shows %j", (names, filled, shown, siblings, detached) => {
  // Splitting an empty string gives one empty name, so those rows get an ad that fits no slot.
  const ads = filled.split(" ").map((id): SlotAd => ({ id, imageUrl: "ad" }));
  const input = rowOf(names);
  const before = structuredClone(input);
  const merged = AdsManager.mergeData("SUCCESS", input, ads);

  expect(merged.banners.map(({ titleText }) => titleText).join(" ")).toBe(shown);
  expect(merged.banners.filter((one) => one.isAdBanner).every(({ imageUrl }) => imageUrl === "ad")).toBe(
    true,
  );
  // These slots have no picture of their own, so one that is still shown must have been filled.
  expect(merged.banners.some(({ slotId, isAdBanner }) => Boolean(slotId) !== Boolean(isAdBanner))).toBe(
    false,
  );
  for (const one of merged.banners) expect(carried(one.siblingGapt)).toBe(siblings[one.titleText ?? ""]);
  expect(carried(merged.detachedGapt)).toBe(detached);
  expect(new Set(merged.banners.map(({ uuid }) => uuid)).size).toBe(merged.banners.length);
  // Records are attached to copies of the banners; the page's own row must stay as it was for
  // later merges.
  expect(input).toEqual(before);
});

// While waiting, a slot hides its picture and record but keeps its ratio, or takes 0.2 if it has
// none. After an error it shows its own picture, or disappears without one.
test.each<[RequestState, SlotBanner, object | undefined]>([
  ["DEFAULT", { imageUrl: "own", ratio: 40 }, { imageUrl: null, ratio: 40, gapt: null }],
  ["LOADING", {}, { imageUrl: null, ratio: 0.2, gapt: null }],
  ["ERROR", { imageUrl: "own" }, { imageUrl: "own", gapt: gaptOf("a") }],
  ["ERROR", {}, undefined],
  ["SUCCESS", { imageUrl: "own" }, { imageUrl: "own" }],
])("while the ads are in state %s a slot with %j shows %j", (state, slot, expected) => {
  const [shown] = AdsManager.mergeData(state, row(banner("a", slot)), []).banners;
  if (expected) expect(shown).toMatchObject(expected);
  else expect(shown).toBeUndefined();
});

test("an ad's id goes before another's slot code", () => {
  const ads = [
    { slotCode: "a", titleText: "by code" },
    { id: "a", titleText: "by id" },
  ];
  // The whole list is searched by id first, so the earlier match by code loses.
  expect(AdsManager.mergeData("SUCCESS", rowOf("a"), ads).banners[0]?.titleText).toBe("by id");
});

// "toString" exists on every plain object, so the lookup must accept own keys only.
test.each([
  ["contextualAdBannerModule", "bannerModule"],
  ["adBannerModuleStrip", "bannerModuleStrip"],
  ["contextualAdBannerModuleCarousel", "bannerModuleCarousel"],
  ["adBannerSlider", "bannerSlider"],
  ["toString", "bannerModule"],
  [undefined, "bannerModule"],
])("%s is laid out as %s", (type, plain) => {
  expect(AdsManager.mapModuleType(type)).toBe(plain);
});
