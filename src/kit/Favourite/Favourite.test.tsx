/*
 * Tests the heart against the real root reducer, with a fake platform, navigator and clock. The
 * store's reducer records each action in sent before reducing it. No middleware carries out the
 * wishlist requests, so a test calls a request's onSuccess itself to play the server's answer. The
 * helpers are used in turn: signInAs fills the store with a customer and the lists that hold the
 * product, show renders the heart, and press clicks it.
 */
import { act, fireEvent, render, screen } from "@testing-library/react";
import { Profiler } from "react";
import { Provider } from "react-redux";
import { legacy_createStore, type UnknownAction } from "redux";
import { afterEach, beforeEach, expect, test, vi } from "vitest";
import { providePlatform } from "../../../platform";
import { fakeNavigator } from "../../../shell/testing/fakeNavigator";
import { fakePlatform } from "../../../shell/testing/fakes";
import { Analytics } from "../../analytics/Analytics";
import { rootReducer } from "../../app/configureStore";
import { links } from "../../app/links";
import { I18n } from "../../i18n/I18n";
import { connectLinks } from "../../links/linkConnections";
import type { AppState } from "../../store/AppState";
import { appStore } from "../../store/appStore";
import { WishlistActions } from "../../wishlist/WishlistActions";
import type { WishlistData } from "../../wishlist/WishlistService";
import { texts } from "../texts";
import { Favourite } from "./Favourite";

type Request = UnknownAction & { onSuccess?: (lists: WishlistData) => void; onFailure?: () => void };

const product = { offerCode: "o1", skuConfig: "Z1", sku: "Z1-M" };
/**
 * Birthday and Home get the codes B and H from their first letters, and Birthday is the default.
 * Calling listsWith("Home") puts the product in H alone.
 */
const listsWith = (...names: string[]): WishlistData => ({
  wishlists: ["Birthday", "Home"].map((wishlistName, index) => ({
    wishlistCode: wishlistName[0] ?? "",
    wishlistName,
    isDefault: index === 0,
    items: names.includes(wishlistName) ? [product] : [],
  })),
});

let sent: Request[];
let store: ReturnType<typeof makeStore>;
let navigator: ReturnType<typeof fakeNavigator>;

const makeStore = () =>
  legacy_createStore((state: AppState | undefined, action: Request) => {
    sent.push(action);
    return rootReducer(state, action);
  });
/**
 * Filtering by type leaves out sign-in, snack bar and Redux's own actions, which are recorded too.
 */
const requests = () => sent.filter(({ type }) => /^WISHLIST_(ADD|REMOVE)_ITEM$/.test(type));
const signInAs = (...held: string[]) =>
  act(() => {
    store.dispatch({ type: "CUSTOMER_SIGN_IN_SUCCESS", customer: { id: 1 } });
    store.dispatch(WishlistActions.getWishlistSuccess(listsWith(...held)));
  });
const show = () =>
  render(
    <Provider store={store}>
      <Favourite
        {...product}
        navigator={navigator}
        parentContext={{ canonicalUrl: "/p", plx: "page_detail" }}
      />
    </Provider>,
  );
const press = () => fireEvent.click(screen.getByRole("button"));

beforeEach(() => {
  vi.useFakeTimers();
  providePlatform(fakePlatform());
  connectLinks(links);
  I18n.configure(texts);
  // This must come before makeStore, because Redux dispatches an initial action at once and the
  // reducer pushes it to sent.
  sent = [];
  store = makeStore();
  appStore.set(store);
  navigator = fakeNavigator();
});
afterEach(() => vi.useRealTimers());

test("a press saves to the default list, says where, and leads to the choice of lists", () => {
  signInAs();
  show();
  press();
  expect(requests()).toMatchObject([
    {
      type: "WISHLIST_ADD_ITEM",
      isWishlistManageScreen: false,
      data: { itemsList: [product], wishlistCodes: ["B"], canonicalUrl: "/p" },
    },
  ]);
  // The success handler takes the name from the first list in the answer, which is Birthday here.
  act(() => requests()[0]?.onSuccess?.(listsWith("Birthday")));
  const { message, buttonAction } = store.getState().snackBar;
  expect(message).toBe("Saved to Birthday");
  buttonAction?.();
  expect(navigator.showOverlay).toHaveBeenCalledWith({
    screen: "zarn.WishlistManageOverlayScreen",
    passProps: { ...product, parentContext: expect.anything() },
  });
  // Three seconds on the fake clock are enough for the snack bar to hide.
  act(() => vi.advanceTimersByTime(3000));
  expect(store.getState().snackBar.isVisible).toBe(false);
});

test("a saved product leaves its one list; of several the customer chooses", () => {
  const track = vi.spyOn(Analytics, "trackRemoveFromCart").mockImplementation(() => undefined);
  signInAs("Home");
  show();
  press();
  expect(requests()).toMatchObject([{ type: "WISHLIST_REMOVE_ITEM", data: { wishlistCodes: ["H"] } }]);
  // With B and H both holding the product, the press opens the overlay and sends no request, so
  // the count stays at one while both presses are tracked.
  signInAs("Birthday", "Home");
  press();
  expect(requests()).toHaveLength(1);
  expect(navigator.showOverlay).toHaveBeenCalledOnce();
  expect(track).toHaveBeenCalledTimes(2);
});

test("a saved product fills its own heart, and no other is drawn again", () => {
  signInAs();
  const drawn: string[] = [];
  render(
    <Provider store={store}>
      {["Z1", "Z2"].map((skuConfig) => (
        <Profiler key={skuConfig} id={skuConfig} onRender={(id) => drawn.push(id)}>
          <Favourite {...product} skuConfig={skuConfig} navigator={navigator} />
        </Profiler>
      ))}
    </Provider>,
  );
  // The draws from mounting are dropped, so that only those caused by saving are counted.
  drawn.length = 0;
  signInAs("Home");
  expect(drawn).toEqual(["Z1"]);
});

// Each row gives a name, the lists that turn out to hold the product, and the number of add
// requests expected.
test.each([
  ["is saved after signing in", [], 1],
  ["stays saved where it already was", ["Home"], 0],
])("what a signed-out customer wishes for %s", (_, held, count) => {
  act(() => void store.dispatch({ type: "CUSTOMER_SIGN_OUT_SUCCESS" }));
  show();
  press();
  expect(requests()).toHaveLength(0);
  // The modal's onSuccess is called by hand, and only after the wishlists have arrived, so the
  // press resumes with the signed-in customer's lists.
  const [request] = navigator.showModal.mock.calls[0] as [{ passProps: { onSuccess(): void } }];
  signInAs(...held);
  act(() => request.passProps.onSuccess());
  expect(requests().map(({ type }) => type)).toEqual(Array(count).fill("WISHLIST_ADD_ITEM"));
});
