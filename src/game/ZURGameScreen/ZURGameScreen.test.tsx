/*
 * Plays the prediction game through its rendered screen, with a fake server, phone storage and
 * navigator. `show` signs in customer 1, fills the storage and mounts the screen; each test then
 * presses buttons or changes `server.replies` for the next request. The builders at the top make
 * matches, days and whole answers, so a test spells out only what matters to it. Checks look at
 * the text on screen, the requests sent, the stored values and the tracked events.
 */
import { act, fireEvent, screen } from "@testing-library/react";
import { beforeEach, expect, test, vi } from "vitest";
import { later, Refused, silence } from "../../../shell/testing/fakeServer";
import { fakePlatform } from "../../../shell/testing/fakes";
import { press, settle, showScreen } from "../../../shell/testing/showScreen";
import { CustomerActions } from "../../account/CustomerActions";
import { AnalyticsZAT } from "../../analytics/AnalyticsZAT";
import type { MatchesData, ZURMatch } from "../PredictionData";
import { ZURGameScreen } from "./ZURGameScreen";

const track = vi.spyOn(AnalyticsZAT, "track").mockImplementation(() => undefined);
const sentEvents = (name: string) => track.mock.calls.filter(([event]) => event === name);
// The spy lives as long as the module, so its calls are cleared lest one test count the events of
// another.
beforeEach(() => track.mockClear());

const inAnHour = (hours: number) => new Date(Date.now() + hours * 3_600_000).toISOString();
/**
 * The `en-CA` locale writes dates as year-month-day, and does so for the local day; `toISOString`
 * would give the UTC day.
 */
const today = new Date().toLocaleDateString("en-CA");

/**
 * `changes` is spread last, so it overrides the defaults of an open match that begins in three
 * hours.
 */
const match = (matchId: number, changes: Partial<ZURMatch> = {}): ZURMatch => ({
  matchId,
  status: "Predict now",
  matchTime: inAnHour(3),
  team1: { name: `Home ${matchId}` },
  team2: { name: `Away ${matchId}` },
  ...changes,
});
const dayOf = (matches: ZURMatch[]) => ({
  date: today,
  formattedDate: "Today",
  day: "1",
  month: "May",
  status: "Present",
  matches,
});
/**
 * Pro begins at 10 badges, the number that the level test expects to find in storage.
 */
const levels = [
  { title: "Rookie", badges: 0, credit: 0 },
  { title: "Pro", badges: 10, credit: 5 },
];
const answer = (matches: ZURMatch[], level = "Rookie"): MatchesData => ({
  days: [dayOf(matches)],
  currency: "AED",
  totalCredit: 35,
  totalBadges: 12,
  level,
  allLevels: levels,
  cms: {},
});

/** A customer who has seen all that the game has to say by itself. */
async function show(answers: Record<string, unknown>, stored: Record<string, unknown> = {}) {
  const phone = fakePlatform();
  // `stored` comes last, so a test can turn the seen flags back off. The `:1` in the keys is the
  // id of the customer signed in below.
  const seen = { "howToPlaySeen:1": true, "favoriteTeamSeen:1": true, ...stored };
  for (const [key, value] of Object.entries(seen))
    phone.storage.items.set(`zur:${key}`, JSON.stringify(value));
  const actions = [CustomerActions.signInSuccess({ id: 1 })];
  const shown = await showScreen(ZURGameScreen, {}, { answers, phone, actions });
  await settle(30);
  return shown;
}

test("two presses on plus and one on the button send a score, once, and it can be shared", async () => {
  // The server's reply to the prediction: match 7 now carries the score and the new status.
  const predicted = match(7, { status: "Predicted", customerScoreTeam1: 2, customerScoreTeam2: 0 });
  const { server, phone } = await show({
    matches: answer([match(7), match(8)]),
    predictions: { days: [dayOf([predicted, match(8)])], totalCredit: 35 },
  });
  await press("One more goal for Home 7");
  await press("One more goal for Home 7");
  const send = await screen.findByRole("button", { name: "Send my prediction" });
  // There is no await between the two clicks, so the second one comes before the first request can
  // be answered.
  fireEvent.click(send);
  fireEvent.click(send);
  await settle();
  // `asked` and `bodies` are read in parallel: the path at an index belongs to the body at the
  // same index.
  const sent = server.bodies.filter((_, index) => server.asked[index]?.endsWith("predictions"));
  expect(sent).toEqual([{ matchId: 7, scoreTeam1: 2, scoreTeam2: 0, hasPredictedBefore: false }]);
  expect(sentEvents("zur_prediction_submit")).toEqual([
    [
      "zur_prediction_submit",
      {
        match_id: 7,
        customer_score_team1: 2,
        customer_score_team2: 0,
        submission_frequency: "new",
        submission_status: "successful",
      },
    ],
  ]);
  // Another card is touched before the customer shares what was sent.
  await press("One more goal for Home 8");
  // The screen renders its toast last, so the last Share button is the toast's. It must share
  // match 7, although card 8 is the selected one by now.
  fireEvent.click(screen.getAllByRole("button", { name: "Share" }).at(-1) as HTMLElement);
  const shared = phone.sharing.open.mock.lastCall?.[0];
  expect(shared?.message).toContain("I say Home 7 2–0 Away 7");
  expect(shared?.url).toMatch(new RegExp(`&date=${today}$`));
});

test("an edit is dropped when another card is chosen", async () => {
  await show({ matches: answer([match(7), match(8)]) });
  await press("One more goal for Home 7");
  await press("One more goal for Away 8");
  // The last four single digits are the scores of the two cards. Had the edit on match 7 survived,
  // the first of them would be 1.
  const numbers = screen.getAllByText(/^[0-9]$/).map((text) => text.textContent);
  expect(numbers.slice(-4)).toEqual(["0", "0", "0", "1"]);
});

// A 400 gets the game's own text, a 422 shows the server's message, and a request that is never
// answered gets a connection message. Replies are functions here, so repeated requests are covered
// too.
test.each([
  ["too late", () => new Refused("No", 400), "This match takes no predictions any more."],
  ["refused otherwise", () => new Refused("Closed for today", 422), "Closed for today"],
  ["lost for good", () => silence, /connection|internet|again/i],
])("a prediction that is %s says so and leaves the card to try again", async (_, reply, text) => {
  await show({ matches: answer([match(7)]), predictions: reply });
  await press("Predict now");
  await press("Send my prediction");
  expect((await screen.findByRole("alert")).textContent).toMatch(text);
  expect(screen.getByRole("button", { name: "Send my prediction" })).toBeTruthy();
  expect(sentEvents("zur_prediction_submit")[0]?.[1]).toMatchObject({ submission_status: "unsuccessful" });
});

test("a load that was asked for before a prediction doesn't bring the old days back", async () => {
  // This reply is held back and released only after the prediction has been accepted, which makes
  // the older request the last to answer.
  const slow = later();
  const { server } = await show({
    matches: answer([match(7)]),
    predictions: { days: [dayOf([match(7, { status: "Predicted", customerScoreTeam1: 1 })])] },
  });
  server.replies.matches = slow.reply;
  // The clock jumps 600,000 ms ahead only while the app returns to the foreground, so the first
  // load looks ten minutes old and a second one starts.
  const now = vi.spyOn(Date, "now").mockReturnValue(Date.now() + 600_000);
  // The app comes back after ten minutes, and the customer is quicker than the server.
  const { bringToForeground, sendToBackground } = await import("../../../shell/react-native/AppState");
  act(sendToBackground);
  act(bringToForeground);
  now.mockRestore();
  await settle();
  // One request is the first load, the other the one made on coming back.
  expect(server.asked.filter((path) => path.endsWith("matches"))).toHaveLength(2);
  await press("Predict now");
  await press("Send my prediction");
  await act(async () => slow.answer(answer([match(7)])));
  await settle();
  // The late answer still has match 7 as open. The score stays on screen only if that answer is
  // ignored.
  expect(screen.getByText("1-0 for Home 7")).toBeTruthy();
});

// The customer is at Pro, which is 10 badges. Only a stored 0 is lower, so only that row opens the
// overlay. With nothing stored, 10 is saved silently, and a stored 30 is not lowered to 10.
test.each([
  ["nothing", undefined, 0, "10"],
  ["the first level", "0", 1, "10"],
  ["this level", "10", 0, "10"],
  ["a higher one", "30", 0, "30"],
])("who has seen %s hears of the level this often: %s", async (_, seen, times, kept) => {
  // Without a value the key is left out altogether, which is not the same as storing a level of 0.
  const { navigator, phone } = await show(
    { matches: answer([match(7)], "Pro") },
    seen === undefined ? {} : { "level:1": seen },
  );
  const overlays = navigator.showOverlay.mock.calls.map(
    ([request]) => (request as { screen: string }).screen,
  );
  expect(overlays).toEqual(Array(times).fill("zarn.ZURLevelUpScreen"));
  expect(phone.storage.items.get("zur:level:1")).toBe(JSON.stringify(kept));
});

test("newcomers learn how to play first, and then choose a team", async () => {
  const { navigator, phone } = await show(
    { matches: answer([match(7)]) },
    { "howToPlaySeen:1": false, "favoriteTeamSeen:1": false },
  );
  const opened = () =>
    navigator.showModal.mock.calls.map(([request]) => (request as { screen: string }).screen);
  expect(opened()).toEqual(["zarn.ZURHowToPlayScreen"]);
  // The how-to-play screen is not mounted here, so the test writes the flag itself and then lets
  // the screen disappear and appear again.
  phone.storage.items.set("zur:howToPlaySeen:1", "true");
  act(() => navigator.disappear());
  act(() => navigator.appear());
  await settle();
  expect(opened()).toEqual(["zarn.ZURHowToPlayScreen", "zarn.ZURFavoriteTeamScreen"]);
});

test.each([
  ["no days", {}],
  [
    "empty parts",
    { days: [null, { matches: [null, { matchId: 3, team1: null }] }], allLevels: [null], cms: null },
  ],
])("an answer with %s breaks nothing", async (_, matches) => {
  // Missing values must not leak into the page as text, so the whole content is searched for them.
  const { container } = await show({ matches });
  expect(container.textContent).not.toMatch(/undefined|NaN|null/);
});

// A badge of "0" is a non-empty string and therefore truthy, yet it must not be drawn.
test.each([
  ["0", 0],
  ["2", 1],
])("of %j trophies a day shows those that there are", async (badge, times) => {
  await show({ matches: { ...answer([]), days: [{ ...dayOf([match(7)]), badge }] } });
  expect(screen.queryAllByText(`×${badge}`)).toHaveLength(times);
});

test("a load that fails can be tried again", async () => {
  const { server } = await show({ matches: new Refused("Sorry", 500) });
  server.replies.matches = answer([match(7)]);
  await press("Try again");
  expect(await screen.findByText("Home 7")).toBeTruthy();
});

test("who was signed out in the middle of the game can sign in again", async () => {
  const { server, navigator } = await show({ matches: answer([match(7)]) });
  // The session ends only after a good load, so the 401 meets a game in progress. The cards must
  // give way to a sign-in button that opens a single modal.
  server.replies.predictions = new Refused("Please sign in", 401);
  await press("One more goal for Home 7");
  await press("Send my prediction");
  await settle();
  expect(screen.queryByRole("button", { name: "Send my prediction" })).toBeNull();
  await press("Sign in");
  expect(navigator.showModal).toHaveBeenCalledTimes(1);
});
