/*
 * Runs the popup of an added product through the real store, with a fake server and platform in
 * place of the outside world. A test files its replies under the path's name, dispatches an
 * action, lets the saga settle and then reads the instantCatalog slice. Replies made with later()
 * are held back, so that a test can put a sign-out or a second product between request and answer.
 * What the customer is told is read from the mocked Alert.
 */
import { Alert } from "react-native";
import { afterEach, beforeEach, expect, test, vi } from "vitest";
import { providePlatform } from "../../../platform";
import { fakeServer, later, Refused } from "../../../shell/testing/fakeServer";
import { fakePlatform } from "../../../shell/testing/fakes";
import { CustomerActions } from "../../../src/account/CustomerActions";
import { configureStore } from "../../../src/app/configureStore";
import type { AppStore } from "../../../src/store/appStore";
import { StoreActions } from "../../../src/store/StoreActions";
import { InstantCatalogActions } from "./InstantCatalogActions";

const { getPostATCPopupCMS, insertPopupCatIdPair, updatePopupCatIdPair, removePopupCatIdPair } =
  InstantCatalogActions;
const added = { sku: "milk", quantity: 1, canonicalUrl: "/dairy" };
/**
 * Wraps modules the way the server answers them: results are sections, and the modules lie inside.
 */
const sections = (...modules: object[]) => ({ results: [{ modules }] });

let store: AppStore;
let server: ReturnType<typeof fakeServer>;
const state = () => store.getState().instantCatalog;
/**
 * Replies pass through promises and the saga, so a check right after a dispatch would come too
 * early; a few milliseconds let both finish.
 */
const settle = () => new Promise<void>((resolve) => setTimeout(resolve, 5));

// The platform and the server have to be there before the store, whose sagas work with them. The
// listing "list" starts with popupsSeen 0 and maxPopups 3, which the counts below build on.
beforeEach(() => {
  providePlatform(fakePlatform());
  vi.spyOn(Alert, "alert").mockReturnValue(undefined);
  server = fakeServer({});
  store = configureStore();
  store.dispatch(insertPopupCatIdPair("list", 3));
});
afterEach(() => vi.restoreAllMocks());

test("what goes with a product shows under its row, and counts once it has come", async () => {
  server.replies["post-atc-cms"] = sections({ type: "instantRec", widgetCode: "w" }, { type: "other" });
  store.dispatch(getPostATCPopupCMS("list", 4, added));
  // Checked before anything is awaited: the reducer opens the place under row 4 on the request
  // itself, not on the answer.
  expect(state()).toMatchObject({ visiblePopupModuleIndex: 4, visibleCatId: "list", popupIsLoading: true });
  await settle();
  expect(server.bodies).toEqual([added]);
  // The first of the two modules is the popup; the one of type "other" is dropped. The count goes
  // from 0 to 1 and maxPopups stays 3.
  expect(state()).toMatchObject({
    popupIsLoading: false,
    postATCCMS: { type: "instantRec", widgetCode: "w" },
    plpPopupsMap: { list: { popupsSeen: 1, maxPopups: 3 } },
  });
});

test("a carousel that comes without products gets them, and loses its link", async () => {
  const moduleHeader = { titleText: "With it", linkUrl: "/dairy" };
  const carousel = { type: "productCarousel", productUrl: "/near?limit=3", moduleHeader, products: [] };
  // The listing's reply is filed under its path without the query. Its null max_qty is there to be
  // stripped.
  Object.assign(server.replies, {
    "post-atc-cms": sections(carousel),
    "/near": { hits: [{ sku: "bread", max_qty: null }] },
  });
  store.dispatch(getPostATCPopupCMS("list", 1, added));
  await settle();
  // A null that was kept would fail here, as toEqual overlooks undefined but not null.
  expect(state().postATCCMS.products).toEqual([{ sku: "bread" }]);
  expect(state().postATCCMS.moduleHeader?.titleText).toBe("With it");
  expect(state().postATCCMS.moduleHeader?.linkUrl).toBeUndefined();
});

// Three ways to fail, at different steps: an answer without modules, a refused request, and a
// carousel whose products can't be asked for. All three have to end in the same closed state.
test.each([
  ["nothing goes with it", { results: [] }, "common_something_went_wrong"],
  ["the server says no", new Refused("Not now"), "Not now"],
  ["a path leads out of the catalog", sections({ type: "productCarousel", productUrl: "/../session" }), ""],
])("where %s the place closes again, and the customer is told", async (_, reply, text) => {
  server.replies["post-atc-cms"] = reply;
  store.dispatch(getPostATCPopupCMS("list", 1, added));
  await settle();
  expect(state()).toMatchObject({ visiblePopupModuleIndex: -1, visibleCatId: "", popupIsLoading: false });
  expect(Alert.alert).toHaveBeenCalledExactlyOnceWith(expect.anything(), expect.stringContaining(text));
  // One request in each case. For the path out of the catalog this shows that the carousel's own
  // request never reached the server.
  expect(server.asked).toHaveLength(1);
});

test("a sign-out doesn't leave the place waiting", async () => {
  const answer = later();
  server.replies["post-atc-cms"] = answer.reply;
  store.dispatch(getPostATCPopupCMS("list", 2, added));
  // Signing out while the answer is pending must not cancel the load, or popupIsLoading would stay
  // true with nothing left to clear it.
  store.dispatch(CustomerActions.signOutSuccess());
  answer.answer(sections({ type: "instantRec", widgetCode: "w" }));
  await settle();
  expect(state()).toMatchObject({ popupIsLoading: false, postATCCMS: { widgetCode: "w" } });
});

test("of two products added quickly the last one's counts", async () => {
  const answer = later();
  server.replies["post-atc-cms"] = answer.reply;
  store.dispatch(getPostATCPopupCMS("list", 2, added));
  await settle();
  server.replies["post-atc-cms"] = sections({ type: "instantRec", widgetCode: "second" });
  store.dispatch(getPostATCPopupCMS("list", 5, added));
  await settle();
  // The first product's answer comes last, when the second's is already in the state. It has to be
  // dropped whole: neither its content nor its count may land, so popupsSeen is 1 and not 2.
  answer.answer(sections({ type: "instantRec", widgetCode: "first" }));
  await settle();
  expect(state()).toMatchObject({ visiblePopupModuleIndex: 5, postATCCMS: { widgetCode: "second" } });
  expect(state().plpPopupsMap.list?.popupsSeen).toBe(1);
});

test("a listing's allowance changes field by field, and goes with its content", () => {
  // An undefined field is left alone, so popupsSeen stays 0, while a 0 is a value like any other
  // and replaces the 3.
  store.dispatch(updatePopupCatIdPair("list", undefined, 0));
  expect(state().plpPopupsMap).toEqual({ list: { popupsSeen: 0, maxPopups: 0 } });
  // This listing was never inserted; the update makes an entry that has just the field it was
  // given.
  store.dispatch(updatePopupCatIdPair("next", undefined, 2));
  store.dispatch(removePopupCatIdPair("list"));
  expect(state().plpPopupsMap).toEqual({ next: { maxPopups: 2 } });
  store.dispatch(InstantCatalogActions.setFloatingOverlayVisibility(true));
  store.dispatch(StoreActions.reset());
  expect(state()).toMatchObject({ plpPopupsMap: {}, isFloatingOverlayVisible: false });
});
