/*
 * Checks the icon tables, the pictures that follow the selected marketplace, and the animations.
 * The tests share one set of icons and steer it through global state: fields of Marketplace and
 * the text direction of I18nManager, which are put back after each test. Many expectations use
 * toBe, because getting the very same element matters as much as getting the right drawing.
 */
import { render, waitFor } from "@testing-library/react";
import { I18nManager } from "react-native";
import { afterEach, expect, test } from "vitest";
import { Marketplace } from "../marketplace/Marketplace";
import { bodymovin } from "./animations/bodymovin";
import { Icons } from "./Icons";
import { Images } from "./Images";
import table from "./icons.json";
import { Picture } from "./Picture";
import tabs from "./tabs.json";

const icons = new Icons();
// These globals outlive a test, so a test that changes them would otherwise decide the outcome of
// the next one. The shipping test counts on _isDailyV2 being true at its start.
afterEach(() => {
  Marketplace._selectedMarketplace = "zarn";
  Marketplace._isDailyV2 = true;
  I18nManager.isRTL = false;
});

test("every icon of the tables has its drawing", () => {
  // With eager the glyph files are there at once, keyed by the path as the pattern writes it, so
  // the lookups below need no await.
  const files = import.meta.glob<Record<string, string>>("./glyphs/**/*.json", {
    eager: true,
    import: "default",
  });
  // Only the first word of an entry names the glyph: "bell 24" is looked up as "bell" in its
  // family's file. Entries that start with "=" are left out, and a family without a file counts
  // all its other glyphs as missing.
  const missing = Object.entries(table).flatMap(([family, names]) =>
    Object.values<string>(names)
      .map((drawing) => drawing.split(" ")[0] ?? "")
      .filter((glyph) => !glyph.startsWith("=") && !files[`./glyphs/${family}.json`]?.[glyph]),
  );
  // Strips "-fill" and whatever follows the first space, so "home-fill 24" becomes "home", and
  // then asks home.json for "home-fill".
  const missingTabs = Object.values(tabs)
    .flatMap((names) => Object.values<string>(names))
    .map((drawing) => drawing.replace(/(-fill)?( .*)?$/, ""))
    .filter((glyph) => !files[`./glyphs/tabs/${glyph}.json`]?.[`${glyph}-fill`]);
  // Comparing lists rather than counts makes a failure name the glyphs.
  expect([...missing, ...missingTabs]).toEqual([]);
});

test("the tabs that the server describes fall back to a standard icon", () => {
  expect(icons.dynamicTab("sale")).toBe(icons.dynamicTab("discount-badge"));
  expect(icons.dynamicTabSelected()).not.toBe(icons.dynamicTab());
  // Compares props, not identity: both states may be separate elements as long as they draw the
  // same.
  expect(icons.dynamicTab("zur").props).toEqual(icons.dynamicTabSelected("zur").props);
  expect(icons.dailyDynamicTab("ramadan")).toBe(icons.dailyDynamicTab("deals"));
  // A similar name is not enough to share the picture of the deals.
  expect(icons.dailyDynamicTab("ramadan23")).not.toBe(icons.dailyDynamicTab("deals"));
});

test("shipping methods look different in the first daily marketplace only", () => {
  const [door, next] = ["CONTACTLESS_DELIVERY", "NEXT_DAY_DELIVERY"];
  Marketplace._selectedMarketplace = "daily";
  expect(icons.shippingMethod(door)).toBe(icons.door());
  Marketplace._isDailyV2 = false;
  expect([icons.shippingMethod(door), icons.shippingMethod(next)]).toEqual([
    icons.dailyDoor(),
    icons.dailyDefaultShipping(),
  ]);
});

test("logo and splash follow the marketplace, the language and the country", () => {
  // Reduces a picture to the three props that the expectations compare.
  const brand = (picture: { props: object }) => {
    const { brand, isArabic, note } = picture.props as {
      brand: { latin: string };
      isArabic: boolean;
      note?: string;
    };
    return [brand.latin, isArabic, note];
  };
  // Made once and asked again after each switch, so the marketplace has to be read at the call and
  // not in the constructor.
  const images = new Images("ar-eg");
  expect(brand(images.logo(Marketplace.moneyContext))[0]).toBe("zarn money");
  expect(brand(images.splashScreen())).toEqual(["zarn", false, undefined]);
  Marketplace._selectedMarketplace = "zarninstant";
  expect(brand(images.splashScreen())).toEqual(["zarn instant", true, undefined]);
  Marketplace._selectedMarketplace = "money";
  expect(brand(images.logo())[0]).toBe("zarn");
  expect([0, 6].map((rating) => images.instantRatingEmojiAnimation(rating))).toEqual(["", ""]);
});

test("arrows turn round where the text runs right to left, other icons do not", async () => {
  I18nManager.isRTL = true;
  const { container } = render(
    <>
      <Picture name="arrowRight" testID="arrow" />
      <Picture name="search" testID="search" />
    </>,
  );
  // Waits until both drawings have put their path into the page, as the transforms are read only
  // once.
  await waitFor(() => expect(container.querySelectorAll("path")).toHaveLength(2));
  const transforms = ["arrow", "search"].map(
    (id) => getComputedStyle(container.querySelector(`[data-testid=${id}]`) as Element).transform,
  );
  expect(transforms).toEqual(["scaleX(-1)", "none"]);
});

test("an animation's lengths grow with its picture", () => {
  const scene = { name: "Dot", frames: 10, pieces: [{ outline: { circle: 10 }, at: [50, 20] as const }] };
  // Both axes double although the size is 200 by 300: the place 50, 20 becomes 100, 40 and the
  // circle 10 becomes 20, so the scale is uniform.
  const [small, large] = [undefined, [200, 300] as const].map((size) =>
    JSON.stringify(bodymovin({ ...scene, size })),
  );
  expect(small).toContain('"p":{"a":0,"k":[50,20,0]}');
  expect(large).toContain('"p":{"a":0,"k":[100,40,0]}');
  expect(large).toContain('"s":{"a":0,"k":[20,20]}');
});

test("a view that is drawn again gets the same animation, so that it plays on", () => {
  expect(icons.starAnimation(3)).toBe(icons.starAnimation(3));
  expect(icons.starAnimation(3)).not.toBe(icons.starAnimation(4));
});
