/*
 * Runs the categories screen on a real store, with only the menu request and the platform
 * replaced. Each test first sets up the answer to the coming request, then shows the screen or
 * dispatches an action, and settles before it looks at the result. Together they cover remembered
 * tiles, the chosen category across refreshes, a sign-out during loading and two requests that
 * overlap.
 */
import { act, fireEvent, render, screen } from "@testing-library/react";
import { Provider } from "react-redux";
import { beforeEach, expect, test, vi } from "vitest";
import { providePlatform } from "../../../platform";
import { fakeNavigator } from "../../../shell/testing/fakeNavigator";
import { fakePlatform } from "../../../shell/testing/fakes";
import { CustomerActions } from "../../account/CustomerActions";
import { configureStore } from "../../app/configureStore";
import { CategoriesActions } from "../CategoriesActions";
import { CategoriesService } from "../CategoriesService";
import { CategoriesScreen } from ".";

const load = vi.spyOn(CategoriesService, "getCategoriesList");
/**
 * Each call queues an answer for one request, so it has to come before whatever starts that
 * request.
 */
const answer = (...items: object[]) => load.mockResolvedValueOnce({ data: { items } } as never);
/**
 * An empty async act gives resolved promises and the renders they cause time to finish.
 */
const settle = () => act(async () => undefined);

const banner = { type: "1-column", items: [{ name: "Sale", url: "/sale" }] };
const grid = { type: "3-column", items: [{ name: "Phones", url: "/phones" }] };
const history = { type: "history", name: "Visited" };

let store: ReturnType<typeof configureStore>;
beforeEach(async () => {
  providePlatform(fakePlatform());
  store = configureStore();
  // Drops answers that an earlier test queued but didn't use, which would otherwise go to the
  // first request of the next one.
  load.mockReset();
});

async function show() {
  const navigator = fakeNavigator();
  render(
    <Provider store={store}>
      <CategoriesScreen componentId="categories" navigator={navigator} />
    </Provider>,
  );
  await settle();
  return navigator;
}

test("followed tiles are remembered and banners are not", async () => {
  answer({ name: "All", items: [history, banner, grid] });
  const navigator = await show();
  // The menu does have a history section, but with nothing visited yet its heading must stay away.
  expect(screen.queryByText("Visited")).toBeNull();
  fireEvent.click(screen.getByRole("button", { name: "Sale" }));
  fireEvent.click(screen.getByRole("button", { name: "Phones" }));
  expect(navigator.push).toHaveBeenCalledTimes(2);
  // Both taps opened a screen, yet only the address from the 3-column section was stored, not the
  // one from the 1-column banner.
  expect(store.getState().categories.recentCategories).toEqual(["/phones"]);
  fireEvent.click(screen.getByRole("button", { name: "clear" }));
  expect(screen.queryByText("Visited")).toBeNull();
});

test("the chosen category stays chosen for as long as a refreshed menu has it", async () => {
  const home = { name: "Home", items: [{ type: "heading", name: "Sofas" }] };
  const toys = (name: string) => ({ name, items: [{ type: "heading", name: "Bears" }] });
  answer(home, toys("Toys"));
  await show();
  fireEvent.click(screen.getByRole("tab", { name: "Toys" }));
  const refresh = async () => {
    store.dispatch(CategoriesActions.refreshCategoriesList());
    await settle();
  };
  // The order is swapped on purpose: a choice kept by its place would now show Home, so Bears
  // appears only if the category is found by what it is.
  answer(toys("Toys"), home);
  await refresh();
  expect(screen.queryByText("Bears")).not.toBeNull();
  // Toys is gone under its old name, although its content is the same, so the choice falls back to
  // the first category and Sofas shows.
  answer(home, toys("Games"));
  await refresh();
  expect([screen.queryByText("Bears"), screen.queryByText("Sofas")]).toEqual([null, expect.anything()]);
});

test("the menu is the same for whoever has been signed out meanwhile", async () => {
  // The promise runs its callback at once, so `finish` is the real resolver by the next statement.
  // The empty function only satisfies the compiler, which can't see that.
  let finish: (value: never) => void = () => undefined;
  load.mockReturnValueOnce(new Promise((resolve) => (finish = resolve as typeof finish)) as never);
  await show();
  // The sign-out comes while the request is still open, and the answer that arrives after it must
  // still be shown.
  store.dispatch(CustomerActions.signOutSuccess());
  finish({ data: { items: [{ name: "Toys" }] } } as never);
  await settle();
  expect(screen.getByText("Toys")).toBeTruthy();
});

test("of a retry and the refresh before it, the later answer is shown", async () => {
  answer({ name: "First" });
  await show();
  let finish: (value: never) => void = () => undefined;
  // This request stays open on purpose. The refresh starts first but answers last, after the retry
  // has already brought Newest.
  load.mockReturnValueOnce(new Promise((resolve) => (finish = resolve as typeof finish)) as never);
  store.dispatch(CategoriesActions.refreshCategoriesList());
  answer({ name: "Newest" });
  store.dispatch(CategoriesActions.getCategoriesList());
  await settle();
  finish({ data: { items: [{ name: "Late" }] } } as never);
  await settle();
  // The late answer changes nothing, and isRefreshing has to be false even though the refresh that
  // began it was overtaken.
  expect(store.getState().categories).toMatchObject({ items: [{ name: "Newest" }], isRefreshing: false });
});
