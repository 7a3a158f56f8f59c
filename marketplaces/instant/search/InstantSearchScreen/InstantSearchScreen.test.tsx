/*
 * Drives the search screen through its text field and buttons against a fake server, and checks
 * what the customer sees, which requests go out and which screens are pushed. Each test opens a
 * fresh screen with open, types with type and lets time pass with settle before it looks. The
 * tracking spy is shared by the tests, so its calls are cleared before each one.
 */
import { act, fireEvent, screen } from "@testing-library/react";
import { afterEach, beforeEach, expect, test, vi } from "vitest";
import { later, Refused, type Reply } from "../../../../shell/testing/fakeServer";
import { press, settle, showScreen } from "../../../../shell/testing/showScreen";
import { AnalyticsZAT } from "../../../../src/analytics/AnalyticsZAT";
import { registerModules } from "../../../../src/cms/moduleTable";
import { EventEmitter } from "../../../../src/links/EventEmitter";
import { SearchActions } from "../../../../src/search/SearchActions";
import InstantSearchScreen from ".";

// This module draws nothing; the last tests but one need only the row around it.
registerModules({ textLinks: () => null });
const page = vi.spyOn(AnalyticsZAT, "trackPage").mockImplementation(() => undefined);
beforeEach(() => {
  // The fake clock has to be in place before the screen opens, or its timers would run on the real
  // one.
  vi.useFakeTimers();
  page.mockClear();
});
afterEach(() => vi.useRealTimers());

const dairy = { url: "dairy", name: "Dairy" };
/**
 * The null entries are deliberate: they must be dropped before anything is drawn or counted, which
 * leaves two suggestions and one product.
 */
const answer = {
  suggestions: ["milk & honey", { query: "milk", highlight: "<b>mi</b>lk", categories: [dairy] }, null],
  products: [{ sku: "m", title: "Full-fat", is_buyable: true }, null],
  analytics: { td: 7 },
  whCode: "W",
};
/**
 * Holds both stored forms, an object with categories and a plain string, and the same text twice.
 */
const searched = [{ query: "bread", categories: [dairy] }, "bread", "tea"];

/**
 * The reply can be a plain answer, a refusal or one that is held back until the test releases it.
 */
async function open(suggestions: Reply = answer) {
  const shown = await showScreen(
    InstantSearchScreen,
    {},
    {
      marketplace: "zarninstant",
      answers: { "catalog/suggestions": suggestions },
      actions: [SearchActions.setRecentSearches(searched)],
    },
  );
  const asked = () => shown.server.asked.filter((path) => path.includes("suggestions"));
  // Reduces each push to its passProps, read at the time of the call, so later pushes are
  // included.
  const opened = () =>
    shown.navigator.push.mock.calls.map(([request]) => (request as { passProps: object }).passProps);
  return { ...shown, asked, opened };
}
/**
 * Replaces the whole text in one change, not letter by letter.
 */
const type = (value: string) => fireEvent.change(screen.getByRole("textbox"), { target: { value } });

test("a search opens in the suggestion's category, and says what was typed for it", async () => {
  const { opened, store, navigator } = await open();
  expect(screen.getByPlaceholderText("What are you looking for?")).toBeTruthy();
  type("mi");
  await settle(300);
  expect(page.mock.calls).toEqual([
    [
      "catalog",
      { st: "mi", td: 7, curl: "/search?q=mi", usi: "0:mi", nbh: 1, whCode: "W", plx: "page_search" },
    ],
  ]);
  await press("Full-fat");
  expect(navigator.showOverlay.mock.lastCall?.[0]).toMatchObject({ passProps: { analytics: { td: 7 } } });
  await settle(700);
  await press(/Dairy/);
  await settle(700);
  await press("milk & honey");
  await settle(700);
  await press(/View all results/);
  // Typed was "mi" throughout. "milk" is the second suggestion, hence 2, and its category puts
  // /dairy in front; the ampersand is encoded so that it does not end the q parameter; the row for
  // all results counts as 0.
  expect(opened()).toEqual([
    { unstructured: "/dairy/search?q=milk", userInput: "2:mi", searchQuery: "milk" },
    { unstructured: "/search?q=milk%20%26%20honey", userInput: "1:mi", searchQuery: "milk & honey" },
    { unstructured: "/search?q=mi", userInput: "0:mi", searchQuery: "mi" },
  ]);
  // The newest search comes first, so after "milk", "milk & honey" and "mi" the first of them
  // stands at index 2, with its category kept.
  expect(store.getState().search.recentSearches[2]).toEqual({ query: "milk", categories: [dairy] });
});

test("the text of a suggestion goes into the field, and what is offered stays", async () => {
  const { asked } = await open();
  type("mi");
  await settle(300);
  // Index 1 is the button of the second suggestion, "milk".
  fireEvent.click(screen.getAllByRole("button", { name: /^Put into the search field/ })[1] as HTMLElement);
  await settle(300);
  expect((screen.getByRole("textbox") as HTMLInputElement).value).toBe("milk");
  // The same pause that sent the first question has passed again, and there is still only that
  // one.
  expect(asked()).toHaveLength(1);
  expect(screen.getByText("Full-fat")).toBeTruthy();
});

test("an emptied field shows earlier searches, whatever is still on its way", async () => {
  const late = later();
  await open(late.reply);
  type("mi");
  await settle(300);
  type("");
  await settle();
  // The reply comes after the field was emptied, so it must not bring its product onto the screen.
  late.answer(answer);
  await settle(300);
  expect(screen.queryByText("Full-fat")).toBeNull();
  // There are two chips for "bread". Removal goes by text, so one press takes both away.
  fireEvent.click(screen.getAllByRole("button", { name: "Remove: bread" })[0] as HTMLElement);
  await settle();
  expect(screen.queryByText("bread")).toBeNull();
  expect(screen.getByText("tea")).toBeTruthy();
});

test("another address asks again at once, and a failure is told until the next text", async () => {
  const { server, asked } = await open(new Refused("Down", 500));
  type("mi");
  await settle(300);
  expect(screen.getByRole("alert").textContent).toBe("Down");
  // Swapped before the reload, so that the second question succeeds where the first one failed.
  server.replies["catalog/suggestions"] = answer;
  EventEmitter.catalogReload();
  // No pause of 300 here: a reload does not wait as typing does.
  await settle();
  expect(asked()).toHaveLength(2);
  expect(screen.queryByRole("alert")).toBeNull();
  expect(screen.getByText("Full-fat")).toBeTruthy();
});

test("what the shop proposes keeps its place on the screen when the last earlier search is removed", async () => {
  const { store } = await open();
  await act(async () => {
    store.dispatch(SearchActions.setRecentSearches(["tea"]));
    store.dispatch(SearchActions.getPresearchCMSSuccess([{ type: "textLinks" }]));
  });
  const row = screen.getByTestId("textLinks");
  await press("Remove: tea");
  expect(screen.queryByText("tea")).toBeNull();
  // Compares the element itself, so a row that was taken down and built again would fail even if
  // it looked the same.
  expect(screen.getByTestId("textLinks")).toBe(row);
});

test("what the shop proposes is fetched once, however often the field is emptied", async () => {
  const { server, store } = await open();
  await act(async () => {
    store.dispatch(SearchActions.getPresearchCMSSuccess([{ type: "productCarousel", productUrl: "/dairy" }]));
  });
  // Empties the field twice, which builds the presearch list anew each time; the products must
  // still be asked for once.
  for (const text of ["mi", "", "mi", ""]) {
    type(text);
    await settle(300);
  }
  expect(server.asked.filter((path) => path.includes("/dairy"))).toHaveLength(1);
});
