/*
 * Sends player messages to `LisaControl` through `tell` and checks what reaches the store and the
 * navigator. The store is a real one: the spy on its `dispatch` records each action and then
 * passes it on, so state changes still happen. `changes` narrows the record to cart and wishlist
 * actions, as others are dispatched too.
 */
import { beforeEach, expect, test, vi } from "vitest";
import { providePlatform } from "../../platform";
import { fakeNavigator } from "../../shell/testing/fakeNavigator";
import { fakeServer } from "../../shell/testing/fakeServer";
import { fakePlatform } from "../../shell/testing/fakes";
import { CustomerActions } from "../account/CustomerActions";
import { Analytics } from "../analytics/Analytics";
import { configureStore } from "../app/configureStore";
import { CartActionTypes } from "../cart/CartActions";
import { type AppStore, appStore } from "../store/appStore";
import { WishlistActions, WishlistActionTypes } from "../wishlist/WishlistActions";
import { LisaControl } from "./LisaControl";

let store: AppStore;
let navigator: ReturnType<typeof fakeNavigator>;
/** What was asked of the store. */
let asked: { type: string; data?: { wishlistCodes?: string[] } }[];

/**
 * The offer code O1 sits only in the link's query; the id L1 serves as skuConfig.
 */
const product = {
  additional: { action: "https://www.zarn.example/uae-en/lamp/L1/p/?o=O1", id: "L1", showId: "S" },
  item: { price: { original: { value: 100 }, discounted: { value: 80 } } },
};
/**
 * Lists A and B, of which B is the default; those named in `holders` contain L1.
 */
const lists = (...holders: string[]) =>
  WishlistActions.getWishlistSuccess({
    wishlists: ["A", "B"].map((wishlistCode) => ({
      wishlistCode,
      wishlistName: `List ${wishlistCode}`,
      isDefault: wishlistCode === "B",
      items: holders.includes(wishlistCode) ? [{ skuConfig: "L1" }] : [],
    })),
  } as never);

beforeEach(() => {
  providePlatform(fakePlatform());
  fakeServer({});
  store = configureStore();
  appStore.set(store);
  store.dispatch(CustomerActions.signInSuccess({ id: 1 }));
  asked = [];
  // Taken before the spy replaces it, or the mock would call itself without end.
  const { dispatch } = store;
  vi.spyOn(store, "dispatch").mockImplementation((action) => {
    asked.push(action as (typeof asked)[number]);
    return dispatch(action);
  });
  navigator = fakeNavigator();
});

/**
 * `more` replaces the product altogether, so a test can leave parts out.
 */
const tell = (target: string, action: string, more: object = product) =>
  LisaControl.handleLisaMessage({ sender: "LiSA", target, action, ...more }, navigator);

const { WISHLIST_ADD_ITEM, WISHLIST_REMOVE_ITEM } = WishlistActionTypes;
const kinds: string[] = [CartActionTypes.CART_ADD_PRODUCT, WISHLIST_ADD_ITEM, WISHLIST_REMOVE_ITEM];
const changes = () => asked.filter(({ type }) => kinds.includes(type));

test("a like goes to the default list", () => {
  store.dispatch(lists());
  tell("carousel.item", "like.grant");
  expect(changes()).toMatchObject([
    { data: { itemsList: [{ offerCode: "O1", skuConfig: "L1", sku: "" }], wishlistCodes: ["B"] } },
  ]);
});

// Each row gives the lists that hold the product, those it is removed from, and how often the
// chooser opens. The press is tracked once in each case, even when nothing is removed.
test.each([
  ["one list", ["A"], [["A"]], 0],
  ["two lists, which the customer chooses from", ["A", "B"], [], 1],
  ["no list", [], [], 0],
])("a like is taken back from %s", (_, holders, removedFrom, choosers) => {
  const track = vi.spyOn(Analytics, "trackRemoveFromCart");
  store.dispatch(lists(...holders));
  tell("carousel.item", "like.revoke");
  expect(changes().map(({ data }) => data?.wishlistCodes)).toEqual(removedFrom);
  expect(navigator.showOverlay).toHaveBeenCalledTimes(choosers);
  expect(track).toHaveBeenCalledTimes(1);
  track.mockRestore();
});

test("who likes something without an account signs in first, and buys without one", () => {
  store.dispatch(CustomerActions.signOutSuccess());
  tell("carousel.item", "like.grant");
  expect(navigator.showModal).toHaveBeenCalledTimes(1);
  // The like must not slip through beside the sign-in.
  expect(changes()).toEqual([]);
  tell("carousel.item", "cta");
  expect(changes()).toMatchObject([{ offerCode: "O1", quantity: 1 }]);
});

// The last column is the path handed on: language, query and closing slash are gone. Undefined
// means that no page may open. The third address only begins like ours, and its host belongs to
// others.
test.each([
  ["a product", "carousel.item", "click", product.additional.action, "/lamp/L1/p"],
  ["a page of ours", "cta", "click", "https://food.zarn.example/uae-en/deals?a=1", "/deals"],
  ["no page of others", "cta", "click", "https://zarn.example.evil.org/deals", undefined],
  ["nothing without a link", "carousel.item", "click", null, undefined],
  ["nothing by half a link", "carousel.item", "click", "abc", undefined],
])("a press opens %s", (_, target, name, action, unstructured) => {
  tell(target, name, { additional: { action, showId: "S" } });
  // All calls are compared, so with no path expected even one push fails the test.
  expect(navigator.push.mock.calls).toEqual(
    unstructured
      ? [
          [
            {
              screen: "zarn.DynamicLoaderScreen",
              passProps: { unstructured, parentContext: { previousHitId: "lisa:S" } },
            },
          ],
        ]
      : [],
  );
});

test("two quick presses in the player open one page", () => {
  tell("carousel.item", "click");
  tell("carousel.item", "click");
  expect(navigator.push).toHaveBeenCalledOnce();
});

test("half a message does nothing", () => {
  for (const action of ["click", "cta", "like.grant", "like.revoke"]) {
    // Null and missing parts take different ways through defaults, so both are tried.
    tell("carousel.item", action, { additional: null, item: null });
    tell("carousel.item", action, {});
  }
  // A whole message, but its sender differs in letter case.
  LisaControl.handleLisaMessage(
    { sender: "lisa", target: "carousel.item", action: "cta", ...product },
    navigator,
  );
  expect(changes()).toEqual([]);
  expect(navigator.push).not.toHaveBeenCalled();
});
