// biome-ignore-all lint/suspicious/noTemplateCurlyInString: the server fills in addresses so

import { legacy_createStore } from "redux";
import { beforeEach, expect, test, vi } from "vitest";
import { providePlatform } from "../../platform";
import { fakePlatform } from "../../shell/testing/fakes";
import { I18n } from "../i18n/I18n";
import { Marketplace } from "../marketplace/Marketplace";
import type { AppState } from "../store/AppState";
import { appStore } from "../store/appStore";
import { getBottomTimerValue } from "./getBottomTimerValue";
import { getImageUrl } from "./getImageUrl";
import { getWeekDay } from "./getWeekDay";
import { ImageUtil } from "./ImageUtil";
import { PriceDiscountUtil } from "./PriceDiscountUtil";
import { texts } from "./texts";

const phone = fakePlatform();
providePlatform(phone);
I18n.configure(texts);

async function choose(locale: string) {
  phone.preferences.items.set("locale", locale);
  await I18n.initWithSelectedLocale();
}

beforeEach(async () => {
  await choose("en-ae");
  Marketplace._selectedMarketplace = "zarn";
  // A Wednesday evening.
  vi.useFakeTimers({ now: new Date(2024, 4, 15, 20) });
});

test.each([
  ["2024-05-15T00:00", "Today", "Today", "اليوم"],
  ["2024-05-15T23:00", "Today", "Today", "اليوم"],
  ["2024-05-16T09:00", "Tomorrow", "Tmrw", "غدًا"],
  ["2024-05-17T09:00", "Friday", "Fri", "الجمعة"],
  ["2024-05-21T12:00", "Tuesday", "Tue", "الثلاثاء"],
  ["2024-05-22T09:00", "Wed", "Wed", "أربعاء"],
  ["2024-05-14T15:30", "Yesterday at 3:30 PM", "Yesterday at 3:30 PM", "أمس عند الساعة 3:30 م"],
  ["2024-05-10T09:00", "Last Friday at 9:00 AM", "Last Friday at 9:00 AM", "الجمعة عند الساعة 9:00 ص"],
  ["2024-05-01T09:00", "Wed", "Wed", "أربعاء"],
])("%s is %s", async (date, long, short, arabic) => {
  expect([getWeekDay(date), getWeekDay(date, true)]).toEqual([long, short]);
  await choose("ar-ae");
  expect(getWeekDay(date)).toBe(arabic);
});

test.each([
  ["DAYS", 1, "Day"],
  ["HOURS", 2, "Hours"],
  ["WEEKS", 2, ""],
])("a countdown's %s at %i: %j", (unit, count, name) => expect(getBottomTimerValue(unit, count)).toBe(name));

test.each([
  [100, 97, 3, false, true],
  [100, 96, 4, true, true],
  [4.5, 4.32, 4, true, true],
  [100, 99.5, 0, false, false],
  [100, null, 0, false, false],
  [0, 5, Number.NEGATIVE_INFINITY, false, false],
  [100, 0, 100, true, true],
  ["1,250.50" as never, "999.00" as never, 20, true, true],
])("%s reduced to %s is %i%% off", (price, salePrice, percent, isShown, isShownForGroceries) => {
  expect(PriceDiscountUtil.getDiscountPercent(price, salePrice)).toBe(percent);
  expect(PriceDiscountUtil.shouldShowDiscount(price, salePrice)).toBe(isShown);
  Marketplace._selectedMarketplace = "daily";
  expect(PriceDiscountUtil.shouldShowDiscount(price, salePrice)).toBe(isShownForGroceries);
});

test("a picture's address fills each placeholder where it first stands", () => {
  const cdn = {
    cmsV1: "/c/${path}/${key}.${format}?${key}",
    mobileDefaultV1: "/d/${key}",
    productReviewImage: "/r/${key}.${format}",
  };
  appStore.set(legacy_createStore(() => ({ settings: { cdn } }) as unknown as AppState));
  ImageUtil.selectedFormat = "avif";
  const image = { key: "a$&b", path: "deals" };
  expect(getImageUrl("cms", image)).toBe("/c/deals/a$&b.avif?${key}");
  expect(getImageUrl("cms", { ...image, format: "jpg" })).toBe("/c/deals/a$&b.jpg?${key}");
  expect(getImageUrl("default", image)).toBe("/d/a$&b");
  expect(getImageUrl("review", image)).toBe("/r/a$&b.${format}");
  expect(getImageUrl("pdp", image)).toBe("");
});
