/*
 * Plays a score-guessing game on an emulated Android phone, from its intro to a sent prediction
 * and back out to the shop. Each step presses what the step before has brought up, so the order of
 * the presses is the order of the screens. Between presses the page is searched for accessibility
 * barriers, and errors gathered along the way are compared with an empty list at the end.
 */
import { expect, test } from "vitest";
import { findBarriers } from "./barriers";
import { openPath, shown, usedPhone } from "./phone";

test("a fan calls tonight's score in two presses, chooses a team and finds the way back to the shop", async () => {
  const { page, errors } = await usedPhone({ isSignedIn: true, os: "android" });
  await openPath(page, "/zur");
  const intro = shown(page, "ZURIntroScreen");
  await intro.getByRole("button", { name: "Let's go" }).waitFor();
  expect(await findBarriers(page, [], [])).toEqual([]);
  await intro.getByRole("button", { name: "Let's go" }).click();
  const home = shown(page, "ZURHomeScreen");
  expect(await findBarriers(page, [], [])).toEqual([]);
  await home.getByRole("button", { name: /Predict & win/ }).click();

  await shown(page, "ZURHowToPlayScreen").getByRole("button", { name: "Let's play" }).click();
  const teams = shown(page, "ZURFavoriteTeamScreen");
  await teams.getByRole("radio", { name: "Qamrin" }).click();
  expect(await findBarriers(page, [], [])).toEqual([]);
  await teams.getByRole("button", { name: "Choose this team" }).click();
  const question = shown(page, "ZURFavoriteTeamConfirmationScreen");
  await question.getByRole("button", { name: "That's my team" }).click();

  const game = shown(page, "ZURGameScreen");
  await game.getByRole("button", { name: "Predict now" }).first().click();
  // Two quick presses must leave one prediction. No step touches the score, so it goes out as 0-0,
  // and a second entry would make the count below 2.
  await game.getByRole("button", { name: "Send my prediction" }).dblclick();
  await game.getByText("Your prediction is in!").waitFor();
  expect(await game.getByText("0-0, a draw").count()).toBe(1);
  // The game's greens and greys stay as its makers want them.
  expect(await findBarriers(page, [], ["color-contrast"])).toEqual([]);

  await game.getByRole("button", { name: /^Rewards/ }).click();
  const rewards = shown(page, "ZURRewardsScreen");
  await rewards.getByText("Qamrin").waitFor();
  expect(await findBarriers(page, [], ["color-contrast"])).toEqual([]);
  // Team choice and how-to-play aren't among the stops on the way back. Waiting for each screen
  // keeps the next press on back from coming too early.
  for (const next of ["ZURGameScreen", "ZURHomeScreen", "HomeScreen"]) {
    await page.evaluate(() => window.device.back());
    await shown(page, next).waitFor();
  }
  expect(errors).toEqual([]);
});
