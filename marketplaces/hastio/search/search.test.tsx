/*
 * Drives the search screens through their visible controls and checks both what they ask the
 * server and what they show. Replies are looked up by path and can be swapped between steps, so a
 * reply has to be set before the action that sends its request. Where the order of answers
 * matters, a reply is held back and released by hand. Tests about typing run on a fake clock that
 * settle moves on, and those about recent searches use a phone whose storage can be read back.
 */
import { act, fireEvent, screen } from "@testing-library/react";
import { afterEach, expect, test, vi } from "vitest";
import { later, Refused, silence } from "../../../shell/testing/fakeServer";
import { fakePlatform } from "../../../shell/testing/fakes";
import { press, settle, showScreen } from "../../../shell/testing/showScreen";
import { CustomerActions } from "../../../src/account/CustomerActions";
import { EventEmitter } from "../../../src/links/EventEmitter";
import HTGlobalSearchResultsScreen from "./HTGlobalSearchResultsScreen";
import HTSearchResultsScreen from "./HTSearchResultsScreen";
import HTSearchScreen from "./HTSearchScreen";
import HTStoreSearchScreen from "./HTStoreSearchScreen";

// The first four tests install fake timers. Without this the fake clock would carry over into the
// tests after them.
afterEach(() => void vi.useRealTimers());

const marketplace = "rerududire";
/**
 * Has the shape in which a recent search is stored, with the query and its text alike.
 */
const recent = (text: string) => ({ q: text, text });
/**
 * Builds an answer made of suggestions. Both the type and the q are needed for an entry to count
 * as a suggestion.
 */
const found = (...texts: string[]) => ({
  results: texts.map((text) => ({ type: "suggestionModule", ...recent(text) })),
});
const milk = { type: "productModule", productCode: "milk", name: "Milk", price: 5 };
/**
 * The code doubles as the name, so a store can be looked up on the screen by its code.
 */
const storeWith = (storeCode: string, ...products: object[]) => ({ storeCode, name: storeCode, products });

/** A phone that remembers. */
function phoneWith(searches: unknown) {
  const phone = fakePlatform();
  // A string is taken as the raw stored content, which lets a test begin with text that isn't
  // JSON. Anything else is serialized first.
  let stored = typeof searches === "string" ? searches : JSON.stringify(searches);
  phone.storage.getItem.mockImplementation(async (key) =>
    key === "@Hastio:recent-searches" ? stored : null,
  );
  // Writes replace the string that getItem hands out, so a later read sees what an earlier change
  // left behind.
  phone.storage.setItem.mockImplementation(async (_, value) => {
    stored = value;
  });
  // Parses what is stored at the moment of the call and gives just the queries, in their stored
  // order.
  return { phone, stored: () => JSON.parse(stored).map(({ q }: { q: string }) => q) };
}
/**
 * Replaces the whole value in one change, so typing "mi" after "m" passes the full text and not
 * one more letter. The async act lets the updates that follow finish before the test goes on.
 */
const type = (value: string) =>
  act(async () => void fireEvent.change(screen.getByRole("textbox"), { target: { value } }));
const submit = () => act(async () => void fireEvent.keyDown(screen.getByRole("textbox"), { key: "Enter" }));

test("typing is answered at once, and again when it rests", async () => {
  vi.useFakeTimers();
  const answers = { "content/search": found("Bakery") };
  const { server } = await showScreen(HTSearchScreen, {}, { marketplace, answers });
  const asked = () => server.params.map((params) => (params as { q?: string }).q);
  // Lets the pause started by the opening search run out. Otherwise "m" would be held back and not
  // sent at once.
  await settle(2000);
  server.replies["content/search"] = found("Full-Fat Milk");
  for (const text of ["m", "mi", "mil", " mil"]) await type(text);
  // The first undefined is the opening search. The second is "m", which is sent at once but
  // without a q because it is a single letter. The three texts after it are waiting.
  expect(asked()).toEqual([undefined, undefined]);
  // 1999 and then 1 pin the limit: nothing more is sent until a full 2000 milliseconds have passed
  // since the last change.
  await settle(1999);
  expect(asked()).toHaveLength(2);
  await settle(1);
  // Of the waiting texts just the last is sent, with its leading space kept.
  expect(asked()).toEqual([undefined, undefined, " mil"]);
  expect(server.params.at(-1)).toEqual({ type: "suggest", page: 1, q: " mil" });
  screen.getByRole("button", { name: "Full-Fat Milk" });
});

test("an answer that a newer search has overtaken isn't shown, and a failed one leaves what is there", async () => {
  vi.useFakeTimers();
  // Holds back the answer to the opening search, so that it can arrive after that of a later one.
  const slow = later();
  const { server } = await showScreen(
    HTSearchScreen,
    {},
    { marketplace, answers: { "content/search": slow.reply } },
  );
  // Falls into the pause after the opening search, so this query goes out 2000 milliseconds later
  // and by then gets the new reply.
  await type("bread");
  server.replies["content/search"] = found("Brown Bread");
  await settle(2000);
  // The older search is answered last. Its suggestions must not replace those for "bread".
  slow.answer(found("Bakery"));
  await settle();
  expect(screen.queryByText("Bakery")).toBeNull();
  server.replies["content/search"] = new Refused("Too many customers", 503);
  await type("brea");
  await settle(2000);
  // The search for "brea" was refused, and the suggestions found before it are still there.
  screen.getByText("Brown Bread");
});

test("what didn't come is asked for again once the customer is back", async () => {
  vi.useFakeTimers();
  const answers = { "content/search": silence };
  const { server, navigator } = await showScreen(HTSearchScreen, {}, { marketplace, answers });
  await settle(2000);
  server.replies["content/search"] = found("Bakery");
  // The first return repeats the search that brought nothing. The second has nothing to repeat,
  // since that one was answered.
  for (const _ of ["once", "and no more"]) {
    act(() => navigator.disappear());
    act(() => navigator.appear());
    await settle(2000);
  }
  screen.getByRole("button", { name: "Bakery" });
  // Two in all: the search on opening and its one repeat.
  expect(server.asked.filter((path) => path.endsWith("content/search"))).toHaveLength(2);
});

test("what is suggested stays until something else is, also while it is typed and taken back", async () => {
  vi.useFakeTimers();
  const answers = { "content/search": found("Bakery") };
  const { server } = await showScreen(HTSearchScreen, {}, { marketplace, answers });
  await settle(2000);
  server.replies["content/search"] = silence;
  // The clock stands still in this loop: "b" goes out at once, while "bread" and the empty text
  // wait. None of them has brought suggestions yet, so the earlier one has to stay.
  for (const text of ["b", "bread", ""]) {
    await type(text);
    screen.getByRole("button", { name: "Bakery" });
  }
  await type("milk");
  server.replies["content/search"] = found("Full-Fat Milk");
  await settle(2000);
  await type("");
  screen.getByRole("button", { name: "Full-Fat Milk" });
});

// Each row holds a name, what is stored before, the query typed, and the queries expected
// afterwards. In the row with ten searches the new one takes the first place and "9" drops off the
// end.
test.each<[string, unknown, string, string[]]>([
  ["a new search comes first", [recent("tea")], "milk", ["milk", "tea"]],
  ["an old one moves up", ["tea", "milk", "rice"].map(recent), "milk", ["milk", "tea", "rice"]],
  [
    "the tenth leaves",
    Array.from({ length: 10 }, (_, index) => recent(`${index}`)),
    "milk",
    ["milk", "0", "1", "2", "3", "4", "5", "6", "7", "8"],
  ],
  ["what can't be read is forgotten", "{broken", "milk", ["milk"]],
  ["what isn't a search counts for nothing", [null, { q: 1 }, recent("tea")], "milk", ["milk", "tea"]],
])("recent searches: %s", async (_, before, query, after) => {
  const { phone, stored } = phoneWith(before);
  const { navigator } = await showScreen(HTSearchScreen, {}, { marketplace, phone });
  await type(query);
  await submit();
  await settle();
  expect(stored()).toEqual(after);
  // Exactly one push, so submitting doesn't open the results twice.
  expect(navigator.push).toHaveBeenCalledExactlyOnceWith({
    screen: "zarn.HTGlobalSearchResultsScreen",
    passProps: { searchQuery: query },
  });
});

test("recent searches go one by one, or all at once", async () => {
  const { phone, stored } = phoneWith(["tea", "milk", "rice"].map(recent));
  await showScreen(HTSearchScreen, {}, { marketplace, phone });
  // Isn't awaited, so the next removal starts while this one may still be running. If both began
  // from the same stored list, the second write would bring "tea" back.
  fireEvent.click(screen.getByRole("button", { name: "Forget tea" }));
  await press("Forget milk");
  expect(stored()).toEqual(["rice"]);
  await press("Clear all");
  // The fake phone doesn't tie removeItem to its stored string, so clearing is checked by the call
  // and by what is on the screen.
  expect(phone.storage.removeItem).toHaveBeenCalledWith("@Hastio:recent-searches");
  expect(screen.queryByText("rice")).toBeNull();
});

test("a store is searched, also before its record is there", async () => {
  // This reply is never released, so everything below has to work from the store code alone.
  const slow = later();
  const { navigator, server } = await showScreen(HTStoreSearchScreen, { storeCode: "noor" } as never, {
    marketplace,
    answers: { "content/search": slow.reply },
  });
  // The match is on the whole set of parameters: the opening request names the store and carries
  // no q.
  expect(server.params).toContainEqual({ type: "suggest", "f[store_code]": "noor" });
  await type("milk");
  await submit();
  expect(navigator.push).toHaveBeenCalledWith(
    expect.objectContaining({
      screen: "zarn.HTSearchResultsScreen",
      passProps: { searchQuery: "milk", store: { storeCode: "noor" } },
    }),
  );
});

test("what is found can be narrowed down, and the basket changed last is at hand", async () => {
  const superCategories = [{ superCategoryCode: "dairy", title: "Dairy" }];
  // Held back until the end, to play an answer that is out of date by the time it comes.
  const home = later();
  // Filled in as the test goes on. The session reply looks here when it is asked, by the store
  // code in the latest request body.
  const baskets: Record<string, object> = {};
  const { server } = await showScreen(HTGlobalSearchResultsScreen, { searchQuery: "milk" } as never, {
    marketplace,
    actions: [CustomerActions.signInSuccess({ id: 1 })],
    answers: {
      "content/search": () => ({ results: [storeWith("noor", milk)], nbPages: 1, superCategories }),
      "order/homepage": home.reply,
      "session/active": () => ({ data: baskets[(server.bodies.at(-1) as { storeCode: string }).storeCode] }),
    },
  });
  // The first request has no filter by kind of goods. Pressing the tag has to send a further one
  // that does.
  expect(server.params).toContainEqual({ type: "grouped_product", q: "milk", page: 1, limit: 20 });
  await press("Dairy", "checkbox");
  expect(server.params).toContainEqual(
    expect.objectContaining({ type: "grouped_product", "f[super_category_code]": "dairy" }),
  );
  expect(screen.queryByText("Review cart")).toBeNull();
  // Two stores change their baskets in turn. The second must take the place of the first and not
  // stand beside it.
  for (const name of ["Palm", "Night Owl"]) {
    baskets[name] = { checkoutSessionCode: name, storeInfo: { storeCode: name, name }, products: [milk] };
    act(() => EventEmitter.htCartChange(name));
    await settle();
    screen.getByText(name);
  }
  expect(screen.queryByText("Palm")).toBeNull();
  // That there was none when the screen opened says nothing any more.
  home.answer({ data: {} });
  await settle();
  screen.getByText("Night Owl");
});

test("a collection is named, and a search that fails can be made again", async () => {
  const { server } = await showScreen(
    HTGlobalSearchResultsScreen,
    { collectionKey: "deals", collectionName: "Little treats" } as never,
    { marketplace, answers: { "content/search": new Refused("Not now", 500) } },
  );
  screen.getByRole("heading", { name: "Little treats" });
  // There is no search query here, so the heading stands where a search field would be.
  expect(screen.queryByRole("search")).toBeNull();
  // Set before the press, because the repeated request takes whatever reply is there at that
  // moment.
  server.replies["content/search"] = { results: [storeWith("noor", milk)] };
  await press("Try again");
  expect(server.params).toContainEqual(expect.objectContaining({ "f[collection_key]": "deals" }));
  screen.getByText("noor");
});

test("one store's results come page by page, each product once", async () => {
  const store = { storeCode: "noor", name: "Noor" };
  const { server } = await showScreen(HTSearchResultsScreen, { searchQuery: "milk", store } as never, {
    marketplace,
    answers: {
      "content/search": { results: [storeWith("other", milk), storeWith("noor", milk)], nbPages: 1 },
    },
  });
  screen.getByRole("heading", { name: "Noor" });
  // The store's code goes along as a filter from the very first request.
  expect(server.params[0]).toMatchObject({ type: "grouped_product", q: "milk", "f[store_code]": "noor" });
  // The answer holds the same product under two stores, and still one button is expected.
  expect(screen.getAllByRole("button", { name: /^Milk/ })).toHaveLength(1);
});
