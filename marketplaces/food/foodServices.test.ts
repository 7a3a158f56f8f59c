/*
 * Checks what the food services send, without a network: the get and post of ApiClient are
 * replaced by spies that answer with empty data. Each test calls a service and then looks at the
 * last call, whose arguments are the path and, after it, the options of a get or the body of a
 * post.
 */
import { afterEach, beforeEach, expect, test, vi } from "vitest";
import { providePlatform } from "../../platform";
import { fakePlatform } from "../../shell/testing/fakes";
import { AnalyticsZAT } from "../../src/analytics/AnalyticsZAT";
import { ApiClient } from "../../src/api/ApiClient";
import config from "../../src/api/altConfig";
import * as requestContext from "../../src/marketplace/requestContext";
import {
  FoodCheckoutService,
  FoodHelpService,
  FoodOrderService,
  FoodOrderTrackingService,
  FoodVIPService,
} from "./FoodServices";

const get = vi.spyOn(ApiClient, "get").mockResolvedValue({ data: {} });
const post = vi.spyOn(ApiClient, "post").mockResolvedValue({ data: {} });
const selectedAddress = vi.spyOn(requestContext, "hasAddressCode");
const { env } = config;

beforeEach(() => {
  providePlatform(fakePlatform());
  // This forgets the calls but keeps the mocked answers, which are set just once above.
  vi.clearAllMocks();
});
afterEach(() => {
  // A test writes to the shared config, so what it held at the start is put back.
  config.env = env;
});

/**
 * Takes off either of the two prefixes: "/_svc/mp-food-api-mpzarn/order/tracking/F1" becomes
 * "order/tracking/F1". With no call yet the result is undefined.
 */
const pathOf = (sent: typeof get | typeof post) =>
  sent.mock.lastCall?.[0].replace(/^\/?_svc\/mp-food-api-(mpzarn|catalog\/api)\//, "");

// The slashes in "F1/../x" must come out as %2F: unencoded they would split the code into several
// path segments.
test.each<[() => Promise<unknown>, string, unknown?]>([
  [() => FoodHelpService.getScreen("F1"), "help_page/screen/F1"],
  [() => FoodHelpService.getScreen("F1", "late"), "help_page/screen/F1/late"],
  [() => FoodOrderTrackingService.getOrderTracking("F1/../x"), "order/tracking/F1%2F..%2Fx"],
  [() => FoodVIPService.getVIPTouchpoints("cart"), "touchpoints?pages=cart"],
  [() => FoodVIPService.getVIPTouchpoints("cart", true), "touchpoints?pages=cart&delivery_type=self_pickup"],
])("%#: a request goes to %s", async (ask, path) => {
  await ask();
  expect(pathOf(get)).toBe(path);
});

test("the environment is looked up with each request", async () => {
  config.env = "staging";
  await FoodOrderService.getHomeScreenOrderStatus();
  expect(get.mock.lastCall?.[1]?.baseURL).toBe(config.stagingFoodApiUrl);
  // The same service is asked again after the switch, which would fail if the address were fixed
  // at import.
  config.env = "production";
  await FoodOrderService.getHomeScreenOrderStatus();
  expect(get.mock.lastCall?.[1]?.baseURL).toBe(config.productionFoodApiUrl);
});

test("a basket is read where it belongs, and one without a code not at all", async () => {
  selectedAddress.mockReturnValue(true);
  await FoodCheckoutService.getCheckoutSession("C");
  expect(pathOf(post)).toBe("session/details");
  selectedAddress.mockReturnValue(false);
  await FoodCheckoutService.getCheckoutSession("G");
  expect(pathOf(post)).toBe("session/guest/details");

  const track = vi.spyOn(AnalyticsZAT, "track").mockReturnValue(undefined);
  await expect(FoodCheckoutService.getCheckoutSession("")).rejects.toThrow("Empty sessionCode");
  expect(track).toHaveBeenCalledExactlyOnceWith("empty_sessionCode");
  // Still the two calls from above: the empty code is refused before a request goes out.
  expect(post).toHaveBeenCalledTimes(2);
});

test("what is sent says yes or no, and leaves out what nobody said", async () => {
  await FoodCheckoutService.setDeliveryPreference("C", { leavedoor: true, dontring: null });
  expect(post.mock.lastCall?.[1]).toEqual({
    sessionCode: "C",
    deliveryPreference: { leavedoor: true, dontring: false },
  });
  await FoodOrderService.submitOrderReview({ orderNr: "F1", foodRating: 5, pills: [], review: undefined });
  // The trip through JSON drops keys that are undefined, such as review, and keeps the empty
  // pills.
  expect(JSON.parse(JSON.stringify(post.mock.lastCall?.[1]))).toEqual({
    orderNr: "F1",
    foodRating: 5,
    pills: [],
  });
});
