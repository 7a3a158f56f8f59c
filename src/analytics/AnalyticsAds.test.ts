/*
 * Checks which addresses each `AnalyticsAds` method requests, and in what order, with `axios.get`
 * replaced by a spy. Every row of the table calls one method and lists the addresses the spy
 * should have seen.
 */
import axios from "axios";
import { beforeEach, expect, test, vi } from "vitest";
import { AnalyticsAds } from "./AnalyticsAds";

/**
 * Stands in for the network, so the addresses are read from the recorded calls.
 */
const get = vi.spyOn(axios, "get");

beforeEach(() => {
  vi.useFakeTimers({ now: 1000 });
  // Each request fails, so the rows also run through the `catch` in `fire`; without it Vitest
  // would report unhandled rejections.
  get.mockReset().mockRejectedValue(new Error("The ad server is down"));
});

/**
 * The repeated placeholder shows that only its first occurrence is filled, and the empty address
 * that it is skipped.
 */
const views = ["/v?s=[STARTTIME]&e=[ENDTIME]&s=[STARTTIME]", ""];

test.each([
  [
    "impressions, one list after the other",
    () =>
      AnalyticsAds.trackImp([{ impressionUrls: ["/a"], impUrls: ["/c"] }, null, { impressionUrls: ["/b"] }]),
    ["/a", "/b", "/c"],
  ],
  ["a view", () => AnalyticsAds.trackView([{ viewUrls: views }]), ["/v?s=1000&e=&s=[STARTTIME]"]],
  ["a click", () => AnalyticsAds.trackClick(["/k?t=[EVENTTIME]&s=[STARTTIME]"]), ["/k?t=1000&s=[STARTTIME]"]],
  [
    "a tile's view",
    () => AnalyticsAds.trackProductBoxItemView({ view_urls: views }),
    ["/v?s=1000&e=&s=[STARTTIME]"],
  ],
  [
    "a tile's click",
    () => AnalyticsAds.trackProductBoxItemClick({ click_urls: ["/k?[STARTTIME]"] }),
    ["/k?1000"],
  ],
  ["no list", () => AnalyticsAds.trackClick(null), []],
])("fires the addresses of %s", (_, report, addresses) => {
  report();
  expect(get.mock.calls.map(([address]) => address)).toEqual(addresses);
});
