/*
 * Checks the player screen from the outside: showScreen mounts it with canned answers keyed by
 * request path, and the tests look at the rendered text, the requests the fake server has recorded
 * and the calls made on the navigator. The answers are shared by the tests, so one that needs a
 * refusal spreads them into a new object and overrides the keys it cares about.
 */
import { act, screen } from "@testing-library/react";
import { expect, test } from "vitest";
import { pressBack } from "../../../../shell/react-native/backHandler";
import { Refused } from "../../../../shell/testing/fakeServer";
import { press, settle, showScreen } from "../../../../shell/testing/showScreen";
import { CustomerActions } from "../../../account/CustomerActions";
import { ZURPlayerScreen } from "./ZURPlayerScreen";

const video = { id: 70, matchId: 7, title: "Raadan – Lulwaan", videoUrl: "https://cdn/v.mp4" };
const score = { matchId: 7, team1: { name: "Raadan" }, customStatus: "Half-time" };
/**
 * The empty "saves" category is here to prove that a kind without videos gets no row, while
 * "goals" with its one video does.
 */
const answers = {
  "match-page/70": {
    video,
    relevantVideos: [
      { videoType: "goals", videoTypeLabel: "Goals", videos: [{ id: 71, description: "Every goal" }] },
      { videoType: "saves", videoTypeLabel: "Saves", videos: [] },
    ],
  },
  "score/7": score,
  "streaming/token": { token: "t" },
};

test("a video comes with its score, the notice about it and more to watch", async () => {
  const { server } = await showScreen(ZURPlayerScreen, { videoId: 70, matchId: 7 }, { answers });
  expect(screen.getByText("Raadan – Lulwaan")).toBeTruthy();
  // This text is in the score answer and not in the video's, so finding it shows that the score
  // was loaded as well.
  expect(screen.getByText("Half-time")).toBeTruthy();
  expect(screen.getByText("Goals")).toBeTruthy();
  expect(screen.queryByText("Saves")).toBeNull();
  expect(screen.getByText("Show the full scorecard")).toBeTruthy();
  expect(server.asked).toContain("get /mp-zur-api/streaming/token");
});

// NaN is falsy just like undefined, so both values must skip the request for the video.
test.each([undefined, Number.NaN])("without a video (%s) the page is the open scorecard", async (videoId) => {
  const { server } = await showScreen(ZURPlayerScreen, { videoId, matchId: 7 }, { answers });
  // Compares the whole list, so a stray request for a video or a token would fail the test too.
  expect(server.asked).toEqual(["get /mp-zur-api/streaming/score/7"]);
  expect(screen.getByText("Hide the scorecard")).toBeTruthy();
});

test("whom the server has forgotten can sign in to watch", async () => {
  const { navigator } = await showScreen(
    ZURPlayerScreen,
    { videoId: 70 },
    {
      answers: { ...answers, "streaming/token": new Refused("", 403), "customer/get": new Refused("", 401) },
      actions: [CustomerActions.signInSuccess({ id: 1 })],
    },
  );
  await settle();
  await press("Sign in");
  expect(navigator.showModal).toHaveBeenCalledOnce();
});

test("who watches elsewhere may take over, and the back key stays with the player while it is in view", async () => {
  const { server, navigator } = await showScreen(
    ZURPlayerScreen,
    { videoId: 70 },
    { answers: { ...answers, "streaming/token": new Refused("Elsewhere", 400) } },
  );
  expect(screen.getByText("You're watching elsewhere")).toBeTruthy();
  // The reply has to change before the press, as the press is what asks for the token again.
  server.replies["streaming/token"] = { token: "t" };
  await press("Watch here");
  await settle();
  expect(screen.queryByText("You're watching elsewhere")).toBeNull();
  expect(pressBack()).toBe(true);
  expect(navigator.pop).not.toHaveBeenCalled();
  await act(async () => navigator.disappear());
  expect(pressBack()).toBe(false);
});
