/*
 * Sends requests through ApiClient, other clients and plain axios into a fake adapter, and checks
 * what goes out and how answers come back. `hold()` sets the store that request headers are read
 * from, `sent` keeps the last request as the interceptors left it, and `answer` overrides parts of
 * a plain 200 reply. `beforeEach` puts the config, marketplace, base URL and store back, so a test
 * sets only what differs.
 */
import axios, { AxiosError, type AxiosResponse, type InternalAxiosRequestConfig } from "axios";
import { Alert } from "react-native";
import { legacy_createStore } from "redux";
import { beforeEach, describe, expect, test, vi } from "vitest";
import { providePlatform } from "../../platform";
import { fakePlatform } from "../../shell/testing/fakes";
import type { AddressData } from "../address/AddressData";
import { Marketplace } from "../marketplace/Marketplace";
import type { MarketplaceKey } from "../marketplace/MarketplaceContext";
import type { AbTest, WhoamiData } from "../marketplace/WhoamiData";
import type { AppState } from "../store/AppState";
import { appStore } from "../store/appStore";
import {
  ApiClient,
  connectClient,
  createClient,
  getBaseUrl,
  getServiceBaseUrl,
  setBaseUrl,
} from "./ApiClient";
import config, { altConfig } from "./altConfig";
import { setDeviceId, setMarketplaceHeader, setVisitorId } from "./defaultHeaders";
import { getDefaultApiError } from "./getDefaultApiError";

/**
 * Copied on load because tests change the shared config object, for example its env.
 */
const shipped = { ...config };
const home: AddressData = { lat: 25, lng: 55, addressCode: "A1", addressKey: "K-1", uphoneCode: "U1" };

/**
 * Installs a store whose state never changes and holds only what the headers need; calling it
 * again replaces the previous one.
 */
function hold({
  selectedAddress = home,
  headers,
  abTests = {},
}: {
  selectedAddress?: AddressData;
  headers?: Record<string, string>;
  abTests?: Record<string, AbTest>;
} = {}) {
  const data: WhoamiData = { experiences: [{ name: "zarn", config: {}, selectedAddress }], headers };
  const state = { whoami: { data, selectedPin: null }, settings: { abTests } } as unknown as AppState;
  appStore.set(legacy_createStore(() => state));
}

let sent: InternalAxiosRequestConfig;
let answer: Partial<AxiosResponse>;

const adapter = async (request: InternalAxiosRequestConfig): Promise<AxiosResponse> => {
  sent = request;
  const response = { data: {}, status: 200, statusText: "", headers: {}, config: request, ...answer };
  // axios leaves it to the adapter to reject a bad status, so this one has to do it for the
  // failure interceptor to run.
  if (response.status >= 400) throw new AxiosError("failed", "", request, {}, response);
  return response;
};
// ApiClient already exists once it is imported, so the adapter goes into its defaults; other
// clients and plain axios get it as an option.
ApiClient.defaults.adapter = adapter;

beforeEach(() => {
  providePlatform(fakePlatform());
  Object.assign(config, shipped);
  Marketplace._selectedMarketplace = "zarn";
  // Comes after the two lines above, because the address depends on the config and the selected
  // marketplace.
  setBaseUrl();
  setMarketplaceHeader("zarn");
  answer = {};
  hold();
});

const location = ["x-lat", "x-lng", "X-AddressCode", "X-AddressKey", "X-UphoneCode"];
/**
 * Names match in any letter case, and a missing header becomes null so that whole lists can be
 * compared.
 */
const headersOf = (names: readonly string[]) => names.map((name) => sent.headers.get(name) ?? null);

describe("the headers of a request", () => {
  // A request keeps its own position only when it gives both halves: x-lat "1" alone is replaced
  // by 25 and 55, so that two places never mix. A latitude of 0 counts as no position.
  test.each<[string, string, Record<string, string>, AddressData, unknown[]]>([
    ["say where the customer shops", "/_svc/catalog/api/", {}, home, ["25", "55", "A1", "K-1", "U1"]],
    ["leave whoami alone", "/_svc/whoami-v1/whoami", {}, home, [null, null, null, null, null]],
    ["leave the customer alone", "/_svc/customer-v1/customer", {}, home, [null, null, null, null, null]],
    ["keep a given position", "/a", { "x-lat": "1", "X-Lng": "2" }, home, ["1", "2", "A1", "K-1", "U1"]],
    ["complete half a position", "/a", { "x-lat": "1" }, home, ["25", "55", "A1", "K-1", "U1"]],
    ["skip a position at 0", "/a", {}, { lat: 0, lng: 55 }, [null, null, null, null, null]],
  ])("%s", async (_, url, headers, selectedAddress, expected) => {
    hold({ selectedAddress });
    await ApiClient.get(url, { headers });
    expect(headersOf(location)).toEqual(expected);
  });

  test("the server's own headers replace those of the app, and the A/B tests replace both", async () => {
    hold({
      headers: { "X-AddressCode": "server", "x-abx": "server", "x-zone": "Z1" },
      abTests: { search: { variant_nr: 2, config: { mode: "a", enabled: 1 } }, login: { variant_nr: 1 } },
    });
    // The whoami path skips only the app's location headers, so the server's X-AddressCode still
    // goes out. X-ABX is set last and replaces the server's x-abx, since header names ignore case.
    await ApiClient.get("/_svc/whoami-v1/whoami");
    expect(headersOf(["X-AddressCode", "x-zone", "X-ABX", "X-ABY"])).toEqual([
      "server",
      "Z1",
      "search.2,login.1",
      '{"search.mode":"a","search.enabled":1}',
    ]);
  });

  test("one that the platform can't write does not stop the request", async () => {
    const config = { title: "مرحبًا 🙂" };
    // One header has a value outside ASCII and another a space in its name; each is left out
    // alone, and x-ok still goes.
    hold({ headers: { "x-name": "دبي", "bad name": "1", "x-ok": "1" }, abTests: { hello: { config } } });
    await ApiClient.get("/a");
    expect(headersOf(["x-name", "bad name", "x-ok"])).toEqual([null, null, "1"]);
    const values = String(sent.headers.get("X-ABY"));
    expect(values).toMatch(/^[ -~]+$/);
    expect(JSON.parse(values)).toEqual({ "hello.title": config.title });
  });

  test("go out with one-off requests to the shop, and to nobody else", async () => {
    setDeviceId("device-1");
    setVisitorId("visitor-1");
    // An empty id doesn't replace the earlier one: the request below still carries "visitor-1".
    setVisitorId("");
    const shared = ["X-Device-ID", "X-Visitor-Id", "X-Build", "x-experience"];
    hold({ headers: { "x-zone": "Z1" }, abTests: { search: { variant_nr: 2 } } });
    await axios.get("https://track.zarn.example/init", { adapter });
    expect(headersOf(shared)).toEqual(["device-1", "visitor-1", "3568", "ecom"]);
    // These only resemble the shop's address: its name follows other letters without a dot, comes
    // before another domain, or stands as a user name before the @. In the fifth, URL parsers read
    // the backslash as a slash, which makes ads.example the host.
    for (const url of [
      "https://ads.example/pixel",
      "https://notzarn.example/",
      "https://zarn.example.ads.example/",
      "https://zarn.example@ads.example/",
      "https://ads.example\\.zarn.example/",
      "//ads.example/",
    ]) {
      await axios.get(url, { adapter });
      expect(headersOf(shared), url).toEqual([null, null, null, null]);
      // An absolute URL overrides the client's base URL, so the location, server and A/B headers
      // have to stay out here as well.
      await ApiClient.get(url);
      expect(headersOf([...shared, ...location, "x-zone", "X-ABX"]).filter(Boolean), url).toEqual([]);
    }
  });

  test("a client's own come before the shared ones", async () => {
    const money = createClient({
      baseURL: config.productionApiUrl,
      headers: { "x-experience": "money" },
      adapter,
    });
    await money.get("/balance");
    // Only x-experience differs from what "zarn" would send, which is "ecom"; the marketplace and
    // address headers are still added.
    expect(headersOf(["x-experience", "X-Mp", "X-AddressCode"])).toEqual(["money", "zarn", "A1"]);
  });

  test.each<[MarketplaceKey, string, string]>([
    ["zarn", "ecom", "zarn"],
    ["daily", "daily", "grocery"],
    ["food", "food", "zarn"],
    ["money", "money", "zarn"],
  ])("name the marketplace %s", async (key, experience, marketplace) => {
    Marketplace._selectedMarketplace = key;
    setMarketplaceHeader(key);
    await ApiClient.get("/a");
    expect(headersOf(["x-experience", "X-Mp"])).toEqual([experience, marketplace]);
  });
});

test("a delete goes out as a post", async () => {
  // The second argument is the body, unlike in axios's own delete, where it is the options.
  await ApiClient.delete("/cards", { id: 7 });
  expect([sent.method, sent.data, sent.headers.get("X-HTTP-Method-Override")]).toEqual([
    "post",
    '{"id":7}',
    "DELETE",
  ]);
});

test("each marketplace has its address, in both environments", () => {
  const addresses = (["zarn", "daily", "zarninstant", "food", "money"] as const).map((key) => {
    Marketplace._selectedMarketplace = key;
    return [getBaseUrl(), getBaseUrl("staging")];
  });
  // Food and money have no address of their own and share that of "zarn".
  expect(addresses).toEqual([
    [config.productionApiUrl, config.stagingApiUrl],
    [config.productionGroceryApiUrl, config.stagingGroceryApiUrl],
    [config.productionInstantApiUrl, config.stagingInstantApiUrl],
    [config.productionApiUrl, config.stagingApiUrl],
    [config.productionApiUrl, config.stagingApiUrl],
  ]);
});

test("side services, where payments stay on the usual host whatever was configured", () => {
  expect(getServiceBaseUrl("", "mp-vip-api-v1")).toBe("https://api-app.zarn.example/_svc/mp-vip-api-v1/");
  // Set by hand because getServiceBaseUrl() takes the environment from the config and not from an
  // argument.
  config.env = "staging";
  // Called for its effect on the config: the sub-domain is "api-app-alt" afterwards.
  getBaseUrl("staging", altConfig);
  // A suffix is joined with a hyphen, so "api-app-alt" and "st" give "api-app-alt-st"; an empty
  // suffix adds nothing.
  expect(getServiceBaseUrl("st", "mp-payment-api-comcredit")).toBe(
    "https://api-app-alt-st.zarn.example/_svc/mp-payment-api-comcredit/",
  );
  // Of the payment services only this one is tied to "api-app"; the one above follows the
  // configured sub-domain.
  expect(getServiceBaseUrl("", "mp-payment-api-public")).toBe(
    "https://api-app.zarn.example/_svc/mp-payment-api-public/",
  );
});

describe("an answer", () => {
  // An alert needs valid JSON, a message that is non-empty text and the type "alert". The text
  // "null" does parse, but taking fields from it throws, which the client catches.
  test.each<[string, string, number]>([
    ["an alert", '{"message":"Late today","type":"alert"}', 1],
    ["another type", '{"message":"Late today","type":"toast"}', 0],
    ["no message", '{"type":"alert"}', 0],
    ["a message that is no text", '{"message":{"a":1},"type":"alert"}', 0],
    ["no JSON", "<script>", 0],
    ["nothing", "null", 0],
  ])("with %s in x-alert", async (_, header, alerts) => {
    const alert = vi.spyOn(Alert, "alert").mockImplementation(() => {});
    answer = { headers: { "x-alert": header }, data: "as it was" };
    // This text starts with none of <, [ and {, so it isn't taken for a broken answer and must
    // arrive unchanged.
    expect((await ApiClient.get("/a")).data).toBe("as it was");
    expect(alert).toHaveBeenCalledTimes(alerts);
    alert.mockRestore();
  });

  // axios leaves text that it can't parse as a string. If that starts with <, [ or { it is a page
  // or a cut-off record and is refused, even with status 200; other text passes.
  test.each([
    ["a web page", "\n<!doctype html><title>Sign in</title>", true],
    ["half a record", '{"hits": [{"sku": "a', true],
    ["a word", "OK", false],
    ["nothing", "", false],
  ])("that is %s (%j) fails: %s", async (_, data, isRefused) => {
    answer = { data };
    // Folds both outcomes into one value: the data on success, the error's key on failure.
    const outcome = await ApiClient.get("/a").then(({ data }) => data, getDefaultApiError);
    expect(outcome).toBe(isRefused ? "common_request_failed" : data);
  });

  test("that fails is reported in the food marketplace, and rejects as it was", async () => {
    const track = vi.fn();
    connectClient({ track, breadcrumbs: () => ["HomeScreen"], logger: { isEnabled: false, log: vi.fn() } });
    answer = { status: 500, data: { error: { type: "closed" } } };
    // The same kind of failure under "zarn" rejects too but is not tracked, which makes the food
    // check below meaningful.
    await expect(ApiClient.post("/basket")).rejects.toMatchObject({ response: { status: 500 } });
    expect(track).not.toHaveBeenCalled();
    Marketplace._selectedMarketplace = "food";
    await expect(ApiClient.post("/auth/reset-limit/hidden?otp=hidden&page=2")).rejects.toThrow();
    // The path segment after reset-limit and the otp value are masked, while page=2 stays
    // readable.
    expect(track).toHaveBeenCalledWith("response_failure", {
      status: 500,
      method: "POST",
      url: "/auth/reset-limit/***?otp=***&page=2",
      error: { type: "closed" },
      errorType: "closed",
      stack: ["HomeScreen"],
    });
    // An error without a response has no status, so the report carries a text in its place.
    await expect(
      ApiClient.get("/a", { adapter: () => Promise.reject(new AxiosError("offline", "", undefined, {})) }),
    ).rejects.toThrow();
    expect(track.mock.lastCall?.[1].status).toBe("Network request failed");
  });

  test("is recorded for staff without anybody's secrets", async () => {
    const log = vi.fn();
    connectClient({ track: vi.fn(), breadcrumbs: () => [], logger: { isEnabled: true, log } });
    // Each secret contains "hidden" or "4111", so one pattern can find any that slips into the
    // record.
    answer = {
      headers: { "set-cookie": ["sid=hidden-1"] },
      data: { accessToken: "hidden-2", card: { pan: "4111 1111 1111 1111" }, name: "Mona", total: 12.5 },
    };
    await ApiClient.get("/orders?token=hidden-3&page=2");
    const [title, method, url, headers, body] = log.mock.lastCall ?? [];
    expect([title, method, url]).toEqual(["<-- RES 200", "GET", "/orders?token=***&page=2"]);
    expect(headers + body).not.toMatch(/hidden|4111/);
    // Masking leaves ordinary fields as they were, with the number still unquoted.
    expect(body).toContain('"name":"Mona","total":12.5');
  });
});
