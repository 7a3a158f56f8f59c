/*
 * Checks which request the manage and select screens send for given ticks. `show` renders a screen
 * over a real reducer with lists A to D, and `tickAndSave` presses checkboxes and sums up the
 * first recorded request as "destinations from sources". The store has no middleware, so requests
 * are recorded but not carried out, and a test that needs a success calls the callback itself.
 */
import { act, fireEvent, render, screen } from "@testing-library/react";
import { Provider } from "react-redux";
import { legacy_createStore, type UnknownAction } from "redux";
import { beforeEach, expect, test, vi } from "vitest";
import { providePlatform } from "../../platform";
import { fakeNavigator } from "../../shell/testing/fakeNavigator";
import { fakePlatform } from "../../shell/testing/fakes";
import { AnalyticsZAT } from "../analytics/AnalyticsZAT";
import { rootReducer } from "../app/configureStore";
import { texts as core } from "../i18n/coreTexts";
import { I18n } from "../i18n/I18n";
import { texts as kit } from "../kit/texts";
import type { AppState } from "../store/AppState";
import { appStore } from "../store/appStore";
import { LisaControl } from "../webview/LisaControl";
import { texts } from "./texts";
import { WishlistActions } from "./WishlistActions";
import { WishlistManageScreen } from "./WishlistManageScreen";
import { WishlistSelectScreen } from "./WishlistSelectScreen";

type Request = UnknownAction & { data?: { destWishlistCodes: string[]; sourceWishlistCodes: string[] } };

const product = { offerCode: "o1", skuConfig: "Z1", sku: "Z1" };
let sent: Request[];

/** Lists A to D, of which some hold the product, perhaps in two sizes. */
function show(screenOf: React.ReactNode, holders: string) {
  // Actions with `data` are taken for requests. The helpers look at `sent[0]`, so no earlier
  // action may carry such a field.
  const store = legacy_createStore((state: AppState | undefined, action: Request) => {
    if (action.data) sent.push(action);
    return rootReducer(state, action);
  });
  // Code outside React finds its store here; the live show test reads the snack bar from it.
  appStore.set(store);
  // Each letter puts the product into that list once, so "AA" gives list A two entries with the
  // same `skuConfig`.
  const wishlists = [..."ABCD"].map((code) => ({
    wishlistCode: code,
    wishlistName: `List ${code}`,
    items: [...holders].filter((holder) => holder === code).map(() => product),
  }));
  store.dispatch(WishlistActions.getWishlistSuccess({ wishlists }));
  render(<Provider store={store}>{screenOf}</Provider>);
}

function tickAndSave(codes: string): string | undefined {
  for (const code of codes)
    fireEvent.click(screen.getByRole("checkbox", { name: new RegExp(`List ${code}`) }));
  act(() => void fireEvent.click(screen.getByRole("button", { name: "Save" })));
  const { destWishlistCodes: to, sourceWishlistCodes: from } = sent[0]?.data ?? {};
  // Empty arrays are truthy, so a request without sources still reads "A from ". Undefined means
  // that no request was sent.
  return to && from && `${to.join("")} from ${from.join("")}`;
}

beforeEach(() => {
  providePlatform(fakePlatform());
  I18n.configure({ ...core, ...kit, ...texts });
  // `sent` is shared by the whole file, and an action left over from one test would be read as the
  // next one's request.
  sent = [];
  vi.useRealTimers();
});

// On "AB", pressing B and C keeps A, takes the product out of B and adds C: "AC from B". An
// untouched tick is sent as a destination again ("A from "), and two entries in one list give its
// code just once.
test.each<[holders: string, pressed: string, request: string | undefined]>([
  ["", "", undefined],
  ["A", "", "A from "],
  ["AB", "BC", "AC from B"],
  ["AB", "AB", " from AB"],
  ["AA", "A", " from A"],
])("a product on %j, after pressing %j, is wanted on %s", (holders, pressed, request) => {
  show(<WishlistManageScreen {...product} componentId="" navigator={fakeNavigator()} />, holders);
  expect(tickAndSave(pressed)).toBe(request);
});

test("who chooses the lists of a live show's product may do so again, and the events say where", () => {
  const navigator = fakeNavigator();
  const track = vi.spyOn(AnalyticsZAT, "track");
  LisaControl.showWishlistSelect(product, navigator);
  // The screen gets the very props that the live show passed to the overlay, so the test covers
  // their way from one to the other.
  const [opened] = navigator.showOverlay.mock.lastCall as [{ passProps: typeof product }];
  show(<WishlistManageScreen {...opened.passProps} componentId="" navigator={navigator} />, "AB");
  tickAndSave("B");
  // Stands in for the server's success. The button of the snack bar is pressed next, and the two
  // events expected in all must both name the page "lisa".
  act(() => (sent[0] as unknown as { onSuccess: () => void }).onSuccess());
  appStore.getState()?.snackBar.buttonAction?.();
  const pages = track.mock.calls.filter(([name]) => name === "wishlist_edit_snackbar");
  expect(pages.map(([, event]) => event?.page_name)).toEqual(["lisa", "lisa"]);
});

// C is the list the product comes from and must not be offered. Unlike on the manage screen,
// saving untouched ticks sends nothing. In the last case a move has no destination left, so the
// product goes from A but stays in C.
test.each<[way: string, holders: string, pressed: string, request: string | undefined]>([
  ["copied", "CA", "", undefined],
  ["copied", "CA", "A", " from A"],
  ["copied", "C", "D", "D from "],
  ["moved", "CA", "", undefined],
  ["moved", "C", "D", "D from C"],
  ["moved", "CA", "A", " from A"],
])("a product %s out of C, on %j, after pressing %j: %s", (way, holders, pressed, request) => {
  const choice = { wishlistItem: product, currentWishlistCode: "C", isMoving: way === "moved" };
  show(<WishlistSelectScreen {...choice} componentId="" navigator={fakeNavigator()} />, holders);
  expect(screen.queryByRole("checkbox", { name: /List C/ })).toBeNull();
  expect(tickAndSave(pressed)).toBe(request);
});
