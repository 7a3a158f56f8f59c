/*
 * Tests the favourites screen with a real store and a fake server, so that a tap on a heart passes
 * through actions, requests and reducers before the list reacts. Replies are matched by a part of
 * the address and can be swapped during a test to play a server whose data has changed. The
 * requests that were made tell whether the list was loaded again or left alone.
 */
import { act, fireEvent, render, screen } from "@testing-library/react";
import { Provider } from "react-redux";
import { beforeEach, expect, test } from "vitest";
import { providePlatform } from "../../../../platform";
import { fakeNavigator } from "../../../../shell/testing/fakeNavigator";
import { fakeServer, later, Refused } from "../../../../shell/testing/fakeServer";
import { fakePlatform } from "../../../../shell/testing/fakes";
import { CustomerActions } from "../../../../src/account/CustomerActions";
import { configureStore } from "../../../../src/app/configureStore";
import { appStore } from "../../../../src/store/appStore";
import { FoodFavoritesActions } from "../../FoodFavoritesActions";
import { FoodFavoritesScreen } from ".";

beforeEach(() => providePlatform(fakePlatform()));

const codes = (...restaurantCodes: string[]) => ({ data: { restaurantCodes } });
/**
 * The outlet code differs from the restaurant code, "o-Wok" against "Wok", so mixing them up would
 * show.
 */
const page = (...names: string[]) => ({
  data: {
    nbPages: 1,
    results: names.map((name) => ({ name, restaurantCode: name, outletCode: `o-${name}` })),
  },
});
/**
 * Runs a step, then waits 10 ms inside act so that replies and the renders they cause are done
 * before anything is checked.
 */
const settle = (step?: () => unknown) =>
  act(async () => {
    step?.();
    await new Promise((resolve) => setTimeout(resolve, 10));
  });

/**
 * The store is in place and the customer signed in or out before the first render, because that
 * decides what the screen shows.
 */
async function open(replies: Parameters<typeof fakeServer>[0], isSignedIn = true) {
  const server = fakeServer(replies);
  const store = configureStore();
  appStore.set(store);
  store.dispatch(isSignedIn ? CustomerActions.signInSuccess({ id: "1" }) : CustomerActions.signOutSuccess());
  const navigator = fakeNavigator();
  await settle(() =>
    render(
      <Provider store={store}>
        <FoodFavoritesScreen componentId="favorites" navigator={navigator} screenTabIndex={2} />
      </Provider>,
    ),
  );
  // Counts loads of the list only: requests to add or remove a favourite end differently.
  const lists = () => server.asked.filter((one) => one.endsWith("/favorites")).length;
  return { server, store, navigator, lists };
}
const heart = () => screen.getByRole("button", { name: /food_favorite/ });

test("a restaurant that was liked a moment ago on the home joins the list", async () => {
  // Holds back the answer to the like, so that the list is loaded, and empty, before the like is
  // confirmed.
  const slow = later();
  const { server, store } = await open({ "favorites/add": slow.reply, "api/favorites": page() });
  expect(screen.getByText("food_favorites_empty")).toBeTruthy();
  await settle(() => store.dispatch(FoodFavoritesActions.addFavorite("o-Wok")));
  // Swapped before the like is answered, since that answer sets off the reload.
  server.replies["api/favorites"] = page("Wok");
  await settle(() => slow.answer(codes("Wok")));
  expect(screen.getByText("Wok")).toBeTruthy();
});

test("a restaurant that loses its heart stays until the customer comes back", async () => {
  const { server, store, navigator, lists } = await open({
    "favorite/restaurants": codes("Wok"),
    "favorites/remove": codes(),
    "favorites/add": codes("Wok"),
    "api/favorites": page("Wok"),
  });
  // Wok has to be known as a favourite first, so that the first tap removes it.
  await settle(() => store.dispatch(FoodFavoritesActions.getFavoritesCodes()));
  // Counted after the codes have arrived, because their arrival may itself reload the list.
  const before = lists();
  // Getting the heart back is included: a code that was there at the last refresh must not count
  // as new.
  for (const end of ["remove", "add", "remove"]) {
    await settle(() => fireEvent.click(heart()));
    expect(server.asked.at(-1)).toMatch(new RegExp(`favorites/${end}$`));
  }
  expect([screen.queryByText("Wok") !== null, lists()]).toEqual([true, before]);
  // The server's list is now empty, yet the row goes only once the screen has disappeared and
  // appeared again.
  server.replies["api/favorites"] = page();
  await settle(navigator.disappear);
  await settle(navigator.appear);
  expect(screen.queryByText("Wok")).toBeNull();
});

test("a heart whose change was refused asks for the same again", async () => {
  // After a refusal the heart must not stay filled; otherwise the second tap would ask for a
  // removal.
  const { server } = await open({
    "favorites/add": new Refused("No", 500),
    "api/favorites": page("Wok"),
  });
  await settle(() => fireEvent.click(heart()));
  await settle(() => fireEvent.click(heart()));
  expect(server.asked.filter((one) => one.includes("outlet/favorites"))).toEqual([
    expect.stringMatching(/add$/),
    expect.stringMatching(/add$/),
  ]);
});

test("a restaurant without a restaurant code has the heart that its record and the last tap give it", async () => {
  // Without a restaurant code the store's codes can't be matched to this record, so its isFavorite
  // decides the first tap: a removal.
  const results = [{ name: "Wok", outletCode: "o-Wok", isFavorite: true }];
  const { server } = await open({
    "favorites/remove": codes(),
    "favorites/add": codes("Wok"),
    "api/favorites": { data: { nbPages: 1, results } },
  });
  // Each pair holds the request that a tap makes and the label that the heart has afterwards,
  // which names the opposite action.
  for (const [end, name] of [
    ["remove", "food_favorite_add"],
    ["add", "food_favorite_remove"],
  ]) {
    await settle(() => fireEvent.click(heart()));
    expect(server.asked.filter((one) => one.includes("outlet/favorites")).at(-1)).toContain(end);
    expect(heart().getAttribute("aria-label")).toContain(name);
  }
});

// No replies are set up, and the count of zero shows that the list was not even asked for.
test("a guest is asked to sign in, and nothing is loaded", async () => {
  const { navigator, lists } = await open({}, false);
  fireEvent.click(screen.getByRole("button", { name: "sign_in" }));
  expect(navigator.showModal).toHaveBeenCalledOnce();
  expect(lists()).toBe(0);
});
