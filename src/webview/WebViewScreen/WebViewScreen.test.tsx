/*
 * Tests the web view screen with a fake phone whose `WebView` draws nothing and keeps its props in
 * `web`. The tests play the page by calling those props through `post` and `go`, which do nothing
 * until `open` has rendered a web view. What the screen does in return is read from the mocks in
 * `page`, `phone` and `navigator`. These are made anew before each test, while the store is
 * shared.
 */
import { act, fireEvent, render, screen } from "@testing-library/react";
import type { AxiosResponse } from "axios";
import { useImperativeHandle } from "react";
import { Linking } from "react-native";
import { Provider } from "react-redux";
import { beforeEach, describe, expect, test, vi } from "vitest";
import { providePlatform, type WebViewHandle, type WebViewProps } from "../../../platform";
import { pressBack } from "../../../shell/react-native/backHandler";
import { fakeNavigator } from "../../../shell/testing/fakeNavigator";
import { type FakePlatform, fakePlatform } from "../../../shell/testing/fakes";
import { CustomerService } from "../../account/CustomerService";
import { configureStore } from "../../app/configureStore";
import type { CatalogPageData } from "../../catalog/CatalogPageData";
import { CatalogService } from "../../catalog/CatalogService";
import { EventEmitter } from "../../links/EventEmitter";
import { appStore } from "../../store/appStore";
import { WebViewScreen, type WebViewScreenProps } from "./WebViewScreen";

const store = configureStore();
let phone: FakePlatform;
let navigator: ReturnType<typeof fakeNavigator>;
/** What the screen gave the phone's web view; nothing while there is none. */
let web: WebViewProps | undefined;
/**
 * Mapped from `WebViewHandle`, so a method that the handle comes to require has to be added to the
 * fake as well before the types fit.
 */
let page: { [name in keyof WebViewHandle]: ReturnType<typeof vi.fn<WebViewHandle[name]>> };

beforeEach(() => {
  web = undefined;
  // The script really runs, in the test's own window, so the tests can see what it stores and
  // which events it fires. The other two only record their calls.
  page = { injectJavaScript: vi.fn((script) => new Function(script)()), goBack: vi.fn(), reload: vi.fn() };
  phone = fakePlatform();
  phone.views.WebView = (props) => {
    // Replaced at every render, so the tests call the latest handlers and not those of the first
    // render.
    web = props;
    // Puts `page` into the screen's ref. Without it the ref would stay null, and the bridge would
    // neither go back nor run a script.
    useImperativeHandle(props.ref, () => page);
    return null;
  };
  // Has to come before `open`, because the screen takes `WebView` from the platform while it
  // renders.
  providePlatform(phone);
  navigator = fakeNavigator();
  appStore.set(store);
});

/**
 * The async `act` lets pending promises settle, so a source that comes from a mocked service is in
 * place when the test goes on. The props are spread last and can replace the defaults.
 */
const open = (props: Partial<WebViewScreenProps>) =>
  act(async () =>
    render(
      <Provider store={store}>
        <WebViewScreen componentId="web" navigator={navigator} {...props} />
      </Provider>,
    ),
  );

/**
 * A string goes out as it is and anything else as JSON, so a test can also send text that doesn't
 * parse.
 */
const post = (message: unknown, origin = "https://www.zarn.example") =>
  act(async () =>
    web?.onMessage?.({ data: typeof message === "string" ? message : JSON.stringify(message), origin }),
  );

/**
 * Nothing is loaded; this only reports a new address, which the bridge remembers and checks before
 * it hands over a position.
 */
const go = (url: string) =>
  act(() => web?.onNavigationStateChange?.({ url, title: "", loading: false, canGoBack: false }));

const lets = (loads: boolean) => ({ onShouldStartLoadWithRequest: () => loads });

/**
 * Only `data` is filled in. With `never` as its type, one helper fits the responses of different
 * services.
 */
const answer = (data: object) => ({ data }) as AxiosResponse<never>;

describe("what it shows", () => {
  const uri = "https://partner.example.org/a";

  // The first three rows fix the order of precedence: `uri`, then `html`, then `unstructured`. An
  // `undefined` source means that no web view was rendered at all.
  test.each<[what: string, Partial<WebViewScreenProps>, source: WebViewProps["source"] | undefined]>([
    ["the address before the text", { uri, html: "<p>", unstructured: "/terms" }, { uri }],
    ["text", { html: "<p>Hello", unstructured: "/terms" }, { html: "<p>Hello" }],
    ["the text of a catalog page", { unstructured: "/terms" }, { html: "<p>Terms" }],
    ["no catalog page without text", { unstructured: "/listing" }, undefined],
    [
      "the wallet, signed in",
      { zarnPay: { pwaUrl: "https://pay.zarn.example" } },
      { uri: "https://pay.zarn.example/in", headers: { Authorization: "Bearer T", _wvnonce: "N" } },
    ],
    ["nothing without a wallet's address", { zarnPay: {} }, undefined],
    ["no script as an address", { uri: "javascript:alert(1)" }, undefined],
    ["no local file", { uri: "file:///etc/hosts" }, undefined],
    [
      "the live show as opened from the app",
      { uri: "https://live.zarn.example/show?id=1#now" },
      { uri: "https://live.zarn.example/show?id=1&context=app&platform=ios#now" },
    ],
  ])("%s", async (_what, props, source) => {
    // Every path except `/terms` gets an empty object, which makes `/listing` a page without text.
    vi.spyOn(CatalogService, "getDynamicLoaderData").mockImplementation(async (path) =>
      answer(path === "/terms" ? ({ html: "<p>Terms" } satisfies Partial<CatalogPageData>) : {}),
    );
    vi.spyOn(CustomerService, "getZarnPayToken").mockImplementation(async ({ redirect_url }) =>
      answer({ token: "T", _wvnonce: "N", pwa_auth_url: `${redirect_url}/in` }),
    );
    await open(props);
    expect(web?.source).toEqual(source);
    // The one button is the retry button of the error view; a page that is shown has none around
    // it.
    expect(screen.queryAllByRole("button")).toHaveLength(source ? 0 : 1);
  });

  test("a page that failed comes with the next try", async () => {
    // The two prepared answers are used in order: the first load fails and the retry gets the
    // text.
    const get = vi.spyOn(CatalogService, "getDynamicLoaderData").mockRejectedValueOnce(new Error("Down"));
    get.mockResolvedValueOnce(answer({ html: "<p>Terms" }));
    await open({ unstructured: "/terms" });
    await act(async () => void fireEvent.click(screen.getByRole("button")));
    expect(web?.source).toEqual({ html: "<p>Terms" });
  });
});

describe("a page's links to a phone number or a mailbox", () => {
  // In each row the web view is told not to load the address. The opener is asked first, and its
  // `false` ends the matter before the phone is asked to open anything, hence the 0.
  test.each<[string, string, Partial<WebViewScreenProps>, opened: number]>([
    ["open on the phone", "tel:+9718000", {}, 1],
    ["open also where the opener lets them through", "mailto:care@zarn.example", lets(true), 1],
    ["are the opener's where it opens them itself", "tel:+9718000", lets(false), 0],
  ])("%s", async (_what, url, props, opened) => {
    // Clears the calls that an earlier row may have left, since each row counts its own.
    const openURL = vi.spyOn(Linking, "openURL").mockClear().mockResolvedValue(undefined);
    await open({ html: "<p>Help", ...props });
    expect(web?.onShouldStartLoadWithRequest?.({ url })).toBe(false);
    expect(openURL).toHaveBeenCalledTimes(opened);
  });
});

describe("the customer's position", () => {
  const found = { status: "OK", data: { latitude: 25.2048, longitude: 55.2708 } };

  // The page asked for is the same in each row; `origin` is where it has moved to and who sends
  // the request. `evilzarn.example` ends in the shop's name without being a subdomain, so
  // comparing endings alone would let it in.
  test.each([
    ["the shop's own page", "https://help.zarn.example", true],
    ["the page that was asked for", "https://partner.example.org", true],
    ["a page that it led to", "https://ads.example.net", false],
    ["a page with a similar name", "https://evilzarn.example", false],
    ["a page given as text", "null", false],
  ])("%s: %s gets it: %s", async (_who, origin, gets) => {
    await open({ uri: "https://partner.example.org/map" });
    go(`${origin}/`);
    // Reads the storage at the moment of the event, so the position has to be stored before the
    // event is fired.
    const told = vi.fn();
    window.addEventListener("device_location", () => told(localStorage.getItem("device_location")), {
      once: true,
    });
    await post({ device_location_request: true }, origin);
    // A page that may not know the position doesn't even cause the phone to be asked.
    expect(phone.location.getCurrentPosition).toHaveBeenCalledTimes(gets ? 1 : 0);
    expect(told.mock.calls.map(([text]) => JSON.parse(text))).toEqual(gets ? [found] : []);
  });

  test.each([
    [1, "PERMISSION_DENIED"],
    [3, "ERROR"],
  ])("a failure with code %d is told as %s", async (code, error) => {
    phone.location.getCurrentPosition.mockRejectedValueOnce({ code });
    await open({ uri: "https://www.zarn.example/map" });
    go("https://www.zarn.example/map");
    // Any truthy value counts as a request, not just `true`.
    await post({ device_location_request: "yes" });
    expect(JSON.parse(localStorage.getItem("device_location") ?? "")).toEqual({ status: "ERROR", error });
  });
});

describe("a page's messages", () => {
  test("reach the opener, also those that mean nothing here", async () => {
    const onMessage = vi.fn();
    await open({ uri: "https://bank.example.org", onMessage });
    await post(WebViewScreen.closeMessage, "https://bank.example.org");
    // The text isn't JSON, so the bridge does nothing with it but still passes it on. The sender's
    // origin arrives as `url`.
    const event = { nativeEvent: { data: "zarn_app_webview_close", url: "https://bank.example.org" } };
    expect(onMessage.mock.calls).toEqual([[event, navigator]]);
  });

  test("may open a page of the shop", async () => {
    await open({ uri: "https://www.zarn.example/help" });
    await post({ action: "presentDynamicLoader", url: "/deals?a=1" });
    expect(navigator.push.mock.calls).toEqual([
      [{ screen: "zarn.DynamicLoaderScreen", passProps: { unstructured: "/deals?a=1" } }],
    ]);
  });

  // The same message is sent from three origins. The second begins with the live show's whole
  // address but belongs to another host, so comparing beginnings would not do.
  test("shop for the customer only when they come from the live show", async () => {
    const heard = vi.fn();
    const subscription = EventEmitter.onDeepLink(heard);
    await open({ uri: "https://live.zarn.example/show" });
    const message = { sender: "LiSA", target: "cart", action: "view" };
    await post(message, "https://www.zarn.example");
    await post(message, "https://live.zarn.example.evil.org");
    expect(heard).not.toHaveBeenCalled();
    await post(message, "https://live.zarn.example");
    // Removed ahead of the last check, so that a failure there leaves no listener behind.
    subscription.remove();
    expect(heard.mock.calls).toEqual([[{ payload: "inAppDeepLink", link: "/cart" }]]);
  });
});

describe("the back button", () => {
  test("goes back in the page only while the page says that it can", async () => {
    const onCancel = vi.fn();
    await open({ uri: "https://www.zarn.example/help", onCancel });
    await post({ canGoBack: true });
    // A string isn't a boolean and is ignored: the `true` before it still holds, and the first
    // press goes back in the page.
    await post({ canGoBack: "false" });
    expect(pressBack()).toBe(true);
    expect(page.goBack).toHaveBeenCalledTimes(1);
    // The failure resets what the page said, so the second press reaches `onCancel` and `goBack`
    // stays at one call.
    act(() => web?.onError?.({ description: "Offline" }));
    expect(pressBack()).toBe(false);
    expect(page.goBack).toHaveBeenCalledTimes(1);
    expect(onCancel).toHaveBeenCalledTimes(1);
  });

  test("isn't the only way out: whoever opened the page hears when it is gone", async () => {
    const onClosed = vi.fn();
    const view = await open({ uri: "https://www.zarn.example/help", onClosed });
    // Checked before the unmount as well, because the call belongs to the effect's cleanup and
    // must not come at mount.
    expect(onClosed).not.toHaveBeenCalled();
    view.unmount();
    expect(onClosed).toHaveBeenCalledOnce();
  });

  test("closes an overlay, which the phone would leave open", async () => {
    const onCancel = vi.fn();
    await open({ uri: "https://www.zarn.example/help", onCancel, isOverlay: true });
    // True, where an ordinary screen answers false: the overlay is dismissed by the screen itself,
    // and the phone has nothing left to do.
    expect(pressBack()).toBe(true);
    expect(onCancel).toHaveBeenCalledTimes(1);
    expect(navigator.dismissOverlay).toHaveBeenCalledTimes(1);
  });
});
