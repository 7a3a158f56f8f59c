/*
 * Renders the leaderboard twice with different ranks and checks that the second set fully replaces
 * the first.
 */
import { screen } from "@testing-library/react";
import { expect, test } from "vitest";
import { show } from "../../../shell/testing/showScreen";
import { ZURGoatLevel } from "./ZURGoatLevel";

const goatLevel = { credit: 500, currency: "AED" };
const boardOf = (ranks: number[]) => (
  <ZURGoatLevel goatLevel={goatLevel} leaderboard={ranks.map((rank) => ({ rank }))} />
);

// Both boards hold a shared rank, so rows keyed by rank would have duplicate keys, and React could
// leave old rows behind.
test("players who share a rank leave the board when others take their places", async () => {
  const { rerender } = await show(boardOf([1, 2, 2, 4]));
  rerender(boardOf([1, 1, 3, 4]));
  expect(screen.getAllByText(/^\d+$/).map(({ textContent }) => textContent)).toEqual(["1", "1", "3", "4"]);
});
