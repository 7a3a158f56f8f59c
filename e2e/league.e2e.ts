/*
 * Watches a live match, leaves it for the league table and returns. The state of the page's video
 * elements tells whether the match plays, so the test can see it rest and go on.
 */
import { expect, test } from "vitest";
import { expectNoErrors, shown, usedPhone } from "./phone";

test("a match is watched live, with its scorecard, and rests while the fan looks at the table", async () => {
  const phone = await usedPhone({ isSignedIn: true, os: "android", path: "/zur/schedule" });
  const { page } = phone;
  await shown(page, "ZURScheduleScreen").getByRole("button", { name: "Live score" }).first().click();
  const match = shown(page, "ZURPlayerScreen");
  const isPlaying = () =>
    page.waitForFunction(() => [...document.querySelectorAll("video")].some(({ paused }) => !paused));
  await isPlaying();
  await match.getByRole("button", { name: "Show the full scorecard" }).click();
  await match.getByRole("tab", { name: "Lineup" }).click();
  await match.getByText("Starting eleven").waitFor();

  await page.getByText("Table", { exact: true }).last().click();
  await shown(page, "ZURLeaderboardScreen").getByText("What the colours mean").waitFor();
  // `every` also holds when there is no video at all, so this says only that nothing plays.
  await page.waitForFunction(() => [...document.querySelectorAll("video")].every(({ paused }) => paused));
  await page.getByText("Fixtures", { exact: true }).last().click();
  await isPlaying();
  // The lineup wasn't opened again, so finding it shows that the match kept its state.
  expect(await match.getByText("Starting eleven").count()).toBe(1);
  await match.getByRole("button", { name: "Back" }).first().click();
  await shown(page, "ZURScheduleScreen").waitFor();
  expectNoErrors(phone);
});
