/*
 * Runs the favourites saga and reducer in a real store against a fake server, and reads the
 * outcome from the state. Replies made with later() are given by hand, which lets a test put a
 * second tap or a sign-out between a request and its answer. Each test gets a store of its own, so
 * the codes start out empty.
 */
import { beforeEach, expect, test, vi } from "vitest";
import { providePlatform } from "../../platform";
import { fakeServer, later, Refused } from "../../shell/testing/fakeServer";
import { fakePlatform } from "../../shell/testing/fakes";
import { CustomerActions } from "../../src/account/CustomerActions";
import { configureStore } from "../../src/app/configureStore";
import { type AppStore, appStore } from "../../src/store/appStore";
import { FoodFavoritesActions } from "./FoodFavoritesActions";

let store: AppStore;
const favorites = () => Object.keys(store.getState().foodFavorites.restaurantCodes);
const list = (...restaurantCodes: string[]) => ({ data: { restaurantCodes } });

beforeEach(() => {
  providePlatform(fakePlatform());
  store = configureStore();
  appStore.set(store);
});

test("the heart ends up as the last tap wants it, however slow the first was", async () => {
  const first = later();
  const server = fakeServer({
    "customer/favorite/restaurants": list("A", "A"),
    "favorites/add": first.reply,
    "favorites/remove": list("A"),
  });
  store.dispatch(FoodFavoritesActions.getFavoritesCodes());
  await vi.waitFor(() => expect(favorites()).toEqual(["A"]));
  store.dispatch(FoodFavoritesActions.addFavorite("B"));
  store.dispatch(FoodFavoritesActions.removeFavorite("B"));
  // These two are the list and the added favourite: the removal isn't sent while the first tap
  // waits for its answer.
  await vi.waitFor(() => expect(server.asked).toHaveLength(2));
  first.answer(list("A", "B"));
  const seen = new Set<number>();
  // No await stands between the answer and this line, so the listener is there before the saga can
  // go on. It notes the length after each dispatch; a 2 would mean that the list with B was shown
  // for a moment.
  store.subscribe(() => seen.add(favorites().length));
  await vi.waitFor(() => expect(server.asked).toHaveLength(3));
  await vi.waitFor(() => expect(store.getState().foodFavorites.isLoading).toBe(false));
  expect([favorites(), [...seen]]).toEqual([["A"], [1]]);
});

test("a tap counts also where all favourites are asked for before its answer has come", async () => {
  const first = later();
  const server = fakeServer({ "favorites/add": first.reply, "customer/favorite/restaurants": list("B") });
  store.dispatch(FoodFavoritesActions.addFavorite("outlet"));
  store.dispatch(FoodFavoritesActions.getFavoritesCodes());
  first.answer(list("B"));
  await vi.waitFor(() => expect(server.asked).toHaveLength(2));
  await vi.waitFor(() => expect(store.getState().foodFavorites.isLoading).toBe(false));
  // The server answers with B for the code "outlet", so the list alone can't tell this heart that
  // it is on. The tap has to come along with the later answer.
  expect(store.getState().foodFavorites.changedOutlets).toEqual({ outlet: true });
});

test("a refused change tells its heart and leaves the others", async () => {
  fakeServer({ "customer/favorite/restaurants": list("A"), "favorites/add": new Refused("No", 400) });
  store.dispatch(FoodFavoritesActions.getFavoritesCodes());
  const onFailure = vi.fn();
  store.dispatch(FoodFavoritesActions.addFavorite("B", onFailure));
  await vi.waitFor(() => expect(onFailure).toHaveBeenCalledOnce());
  expect(favorites()).toEqual(["A"]);
});

test("what the server said before a failure is not lost", async () => {
  fakeServer({ "favorites/add": list("B"), "favorites/remove": new Refused("No", 500) });
  store.dispatch(FoodFavoritesActions.addFavorite("B"));
  store.dispatch(FoodFavoritesActions.removeFavorite("B"));
  // The refused removal brings no list, so the answer to the first tap is the one left to show.
  await vi.waitFor(() => expect(favorites()).toEqual(["B"]));
});

test("what comes after a sign-out is the last customer's own", async () => {
  const slow = later();
  fakeServer({ "customer/favorite/restaurants": list("A"), "favorites/add": slow.reply });
  store.dispatch(FoodFavoritesActions.getFavoritesCodes());
  await vi.waitFor(() => expect(favorites()).toEqual(["A"]));
  store.dispatch(FoodFavoritesActions.addFavorite("B"));
  store.dispatch(CustomerActions.signOutSuccess());
  slow.answer(list("B"));
  // Nothing is expected to happen, so there is no state to wait for: the pause gives a late answer
  // time to show up.
  await new Promise((resolve) => setTimeout(resolve, 20));
  expect(favorites()).toEqual([]);
});
