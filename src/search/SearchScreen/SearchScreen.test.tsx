/*
 * Drives the whole search screen through its field and rows, with the suggestion service mocked
 * and the clock faked. A test queues answers with `answer`, types, and moves time on with `wait`;
 * then it checks the rendered texts, the queries asked for or the screens pushed to the fake
 * navigator. Answers are used up in the order they were queued, so they have to be queued before
 * the text that asks for them.
 */
import { act, fireEvent, render, screen } from "@testing-library/react";
import { Provider } from "react-redux";
import { afterEach, beforeEach, expect, test, vi } from "vitest";
import { platform, providePlatform } from "../../../platform";
import { fakeNavigator } from "../../../shell/testing/fakeNavigator";
import { fakePlatform } from "../../../shell/testing/fakes";
import { configureStore } from "../../app/configureStore";
import { StoresUtil } from "../../navigation/StoresUtil";
import { appStore } from "../../store/appStore";
import { SearchActions } from "../SearchActions";
import { SearchService } from "../SearchService";
import { SearchScreen } from ".";

const suggest = vi.spyOn(SearchService, "getSearchSuggestions");
let navigator: ReturnType<typeof fakeNavigator>;
let store: ReturnType<typeof configureStore>;

// The same store goes to `appStore` and, in `show`, to the Provider, so that code outside React
// sees the state that the components see. Resetting the mock drops calls and queued answers of the
// test before.
beforeEach(() => {
  vi.useFakeTimers();
  providePlatform(fakePlatform());
  store = configureStore();
  appStore.set(store);
  navigator = fakeNavigator();
  suggest.mockReset();
});
afterEach(() => {
  appStore.set(undefined);
  vi.useRealTimers();
});

const show = () =>
  render(
    <Provider store={store}>
      <SearchScreen componentId="search" navigator={navigator} screenTabIndex={0} />
    </Provider>,
  );
const type = (value: string) => fireEvent.change(screen.getByRole("textbox"), { target: { value } });
/**
 * The asynchronous form lets promises settle between timers, and `act` has React apply the
 * resulting updates before the checks.
 */
const wait = (time: number) => act(() => vi.advanceTimersByTimeAsync(time));
/**
 * Serves a single request. `after` is counted in faked milliseconds from the moment of the
 * request, not from the typing.
 */
const answer = (suggestions: unknown[], after = 0) =>
  suggest.mockImplementationOnce(async () => {
    await new Promise((resolve) => setTimeout(resolve, after));
    return { data: { suggestions } } as never;
  });
const opened = () =>
  navigator.push.mock.calls.map(([request]) => (request as { passProps: object }).passProps);

test("only the last of several texts is asked for, and an overtaken answer is not shown", async () => {
  // "s" is replaced by "sl" before any time passes, so it is never asked for. "sl" is asked for
  // within the 200 ms, but its answer takes 1000; "qu" overtakes it with one that takes 10. The
  // 2000 ms then let "slow" arrive as well, which proves that it is dropped and not merely
  // pending.
  show();
  answer(["slow"], 1000);
  answer(["quick"], 10);
  type("s");
  type("sl");
  await wait(200);
  type("qu");
  await wait(2000);
  expect(suggest.mock.calls.map(([query]) => query)).toEqual(["?q=sl", "?q=qu"]);
  expect([screen.queryByText("quick"), screen.queryByText("slow")]).toEqual([expect.anything(), null]);

  // Emptying the field has to end the loading at once, and the answer still under way must not
  // bring rows back.
  answer(["late"], 500);
  type("la");
  await wait(250);
  type("");
  expect(screen.queryByTestId("loader")).toBeNull();
  await wait(1000);
  expect(screen.queryByText("late")).toBeNull();
});

test("a failure is told, and keeps what was there", async () => {
  show();
  answer(["one"]);
  type("o");
  await wait(300);
  // Shaped like a failed HTTP response; the alert is expected to show its `error` text.
  suggest.mockRejectedValueOnce({ response: { status: 500, data: { error: "Down" } } });
  type("on");
  await wait(300);
  expect([screen.getByRole("alert").textContent, screen.queryByText("one")]).toEqual([
    "Down",
    expect.anything(),
  ]);
});

test("results open in the row's category and the tab's store; what was typed is told apart", async () => {
  StoresUtil.setStoreInfo({ storeCode: "apl", settings: { name: "Apple" } }, 0);
  show();
  const [mobiles, toys] = [
    { url: "mobiles", name: "Mobiles" },
    { url: "toys", name: "Toys" },
  ];
  // The second entry is the row at position 2, hence "2:ca" below: the position, then what was
  // typed, though the search is for "red car". Enter in the field gives position 0.
  answer([
    { query: "a", highlight: "<b>a</b>" },
    { query: "red car", highlight: "red <b>ca</b>r", categories: [mobiles, toys] },
  ]);
  type("ca");
  await wait(300);
  expect(suggest).toHaveBeenCalledWith("?q=ca&store=apl");
  fireEvent.click(screen.getByText("Mobiles"));
  fireEvent.click(screen.getByText("Toys"));
  fireEvent.keyDown(screen.getByRole("textbox"), { key: "Enter" });
  await wait(0);
  expect(opened()).toEqual([
    { unstructured: "/mobiles/search?q=red%20car&store=apl", userInput: "2:ca", searchQuery: "red car" },
    { unstructured: "/toys/search?q=red%20car&store=apl", userInput: "2:ca", searchQuery: "red car" },
    { unstructured: "/search?q=ca&store=apl", userInput: "0:ca", searchQuery: "ca" },
  ]);
  // "red car" counts twice, as it was searched for in two categories.
  expect(store.getState().search.recentSearches).toHaveLength(3);
});

test("what is no text among suggestions and recent searches counts for nothing", async () => {
  // Has to be stored before `show`, since the screen is expected to load it when it opens.
  await platform.storage.setItem("@ZarnAppStore:recentSearches", '["lamp", 7, { "query": 7 }]');
  show();
  await wait(0);
  expect(screen.getByText("lamp")).toBeDefined();
  // Both 5 and { query: 5 } would show as "5", so one check covers them. "501" doesn't match that
  // check, which compares whole texts; its numeric highlight must not keep its row from showing.
  answer([5, { query: 5 }, null, "sofa", { query: "501", highlight: 501 }]);
  type("s");
  await wait(300);
  expect(screen.getByText("sofa")).toBeDefined();
  expect(screen.getByText("501")).toBeDefined();
  expect(screen.queryByText("5")).toBeNull();
});

test("plain texts are shown as they were typed, mark-up and all", async () => {
  // Finding the whole string as one text shows that it was escaped; unescaped, the tags would have
  // become elements. "1:" is the first row with nothing typed.
  store.dispatch(SearchActions.setRecentSearches(["a<b>c & <img src=x>"]));
  show();
  fireEvent.click(screen.getByText("a<b>c & <img src=x>"));
  expect(opened()).toMatchObject([{ userInput: "1:", searchQuery: "a<b>c & <img src=x>" }]);
  expect(document.querySelector("img[src=x]")).toBeNull();
});
