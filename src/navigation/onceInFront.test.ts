/*
 * Checks that what a home would show by itself stays back while something else is about to appear,
 * and comes exactly once afterwards. Each case starts one such arrival, which hangs on the shared
 * `coming` until the test body answers it, while fake timers let a minute pass.
 */
import { afterEach, beforeEach, expect, test, vi } from "vitest";
import { providePlatform } from "../../platform";
import { fakeNavigator } from "../../shell/testing/fakeNavigator";
import { later } from "../../shell/testing/fakeServer";
import { type FakePlatform, fakePlatform } from "../../shell/testing/fakes";
import { DeepLinkManager } from "../links/DeepLinkManager";
import { EventEmitter } from "../links/EventEmitter";
import { connectLinksLater, withLinks } from "../links/linkConnections";
import { Marketplace } from "../marketplace/Marketplace";
import { createNavigator } from "./createNavigator";
import { onceInFront } from "./onceInFront";

let phone: FakePlatform;
let coming: ReturnType<typeof later>;
beforeEach(() => {
  coming = later();
  vi.useFakeTimers();
  phone = fakePlatform();
  providePlatform(phone);
});
afterEach(() => vi.useRealTimers());

test.each<[string, () => void]>([
  [
    "a page is opening",
    () => {
      phone.navigation.push.mockImplementationOnce(coming.reply);
      const navigator = createNavigator({
        ...{ ...fakeNavigator(), header: "none", isTab: true, tabIndex: 0, context: Marketplace.zarnContext },
        isVisible: () => true,
      });
      // Not awaited, because the platform's push gets its answer from `coming`, after this
      // function has returned.
      void navigator.push({ screen: "zarn.DynamicLoaderScreen", passProps: {} });
    },
  ],
  [
    "a link waits for what links need",
    () => {
      connectLinksLater(async () => void (await coming.reply()));
      withLinks(() => undefined);
    },
  ],
  [
    "a link waits for the tabs",
    () => {
      DeepLinkManager.init();
      void coming.reply().then(() => EventEmitter.onDeepLink(() => undefined));
    },
  ],
])("a home keeps silent while %s", async (_, begin) => {
  // While arrivals are due, `onceInFront` looks again every 250 ms, about 240 times in the minute
  // here. The 5000 ms after the answer outlast both such a look and the 2500 ms kept free after a
  // followed link.
  const show = vi.fn();
  begin();
  onceInFront(fakeNavigator(), show);
  await vi.advanceTimersByTimeAsync(60_000);
  expect(show).not.toHaveBeenCalled();
  coming.answer(undefined);
  await vi.advanceTimersByTimeAsync(5000);
  expect(show).toHaveBeenCalledOnce();
});
