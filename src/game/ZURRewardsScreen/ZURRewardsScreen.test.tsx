import { screen } from "@testing-library/react";
import { expect, test, vi } from "vitest";
import { Refused } from "../../../shell/testing/fakeServer";
import { press, settle, showScreen } from "../../../shell/testing/showScreen";
import { AnalyticsZAT } from "../../analytics/AnalyticsZAT";
import type { ZURRewardsData } from "../PredictionData";
import { ZURRewardsScreen } from "./ZURRewardsScreen";

const track = vi.spyOn(AnalyticsZAT, "track").mockImplementation(() => undefined);
const nbsp = "\u00a0";

const show = (rewards: unknown, locale?: string) =>
  showScreen(ZURRewardsScreen, {}, { answers: { rewards }, locale });

test.each([
  ["en-ae", `AED${nbsp}1,250`],
  ["ar-ae", `1,250${nbsp}AED`],
])("in %s the credit reads %j", async (locale, text) => {
  const { container } = await show({ totalCredit: 1250, currency: "AED" }, locale);
  expect(container.textContent).toContain(text);
});

test("a level has an Arabic name, also in texts; one that the app doesn't know keeps its title", async () => {
  const levels = { level: "Captain", nextLevel: { title: "Wizard" }, allLevels: [{ title: "Captain" }] };
  const { container } = await show(levels, "ar-ae");
  expect(screen.getAllByText("قائد")).toHaveLength(2);
  expect(container.textContent).not.toContain("Captain");
  expect(container.textContent).toContain("Wizard");
});

test("an empty answer shows a page for who has just begun, without gaps in its texts", async () => {
  const { container } = await show({
    totalCredit: "",
    currency: "AED",
    favoriteTeam: {},
    leaderboard: [null],
  });
  expect(container.textContent).not.toMatch(/undefined|NaN|null/);
  expect(container.textContent).toContain(`AED${nbsp}0`);
  expect(screen.getByText("You aren't among the top 10,000 yet")).toBeTruthy();
  expect(screen.getByRole("button", { name: /Choose your star team/ })).toBeTruthy();
});

test.each<[string, ZURRewardsData, string]>([
  ["among the best", { rank: 10, maxRank: 5 }, "You are among those who win. Hold on!"],
  ["near them", { rank: 11 }, "Keep predicting: the top ten are in sight."],
  ["at the last place that counts", { rank: 50, maxRank: 50 }, "Keep predicting: the top ten are in sight."],
  ["beyond it", { rank: 51, maxRank: 50 }, "Each right prediction lifts you up."],
  ["where the server says more", { rank: 3, rankTitleMessage: "Third!", rankTextMessage: "Wow" }, "Wow"],
  ["before it opens", { rank: 3, goatLevel: { isLocked: true, unlockDateMessage: "In May" } }, "In May"],
])("a rank %s is told so", async (_, rewards, text) => {
  await show(rewards);
  expect(screen.getByText(text)).toBeTruthy();
});

test("a chosen team loads the page anew", async () => {
  const { navigator, server } = await show({ totalBadges: 4, level: "Rookie" });
  await press(/Choose your star team/);
  const opened = navigator.showModal.mock.lastCall?.[0] as
    | { passProps: { onSubmit: () => void } }
    | undefined;
  server.replies.rewards = { favoriteTeam: { name: "Waves" } };
  opened?.passProps.onSubmit();
  await settle();
  expect(screen.getByText("Waves")).toBeTruthy();
});

test("who wants to know more about ranks finds the questions", async () => {
  const { navigator } = await show({});
  track.mockClear();
  await press(/Learn more/);
  expect(track.mock.calls.map(([event]) => event)).toEqual([
    "zur_learnmore_rewardspage",
    "zur_faqs_rewardspage",
  ]);
  expect(navigator.push).toHaveBeenCalledWith(
    expect.objectContaining({
      screen: "zarn.ZURStaticScreen",
      passProps: expect.objectContaining({ url: "/zur-faqs" }),
    }),
  );
});

test("a failure keeps the header, and a retry loads again", async () => {
  const { server } = await show(new Refused("Sorry", 500));
  expect(screen.getByRole("button", { name: "Share" })).toBeTruthy();
  server.replies.rewards = { level: "Star" };
  await press("Try again");
  expect(screen.getByText("Star")).toBeTruthy();
});
