/*
 * Checks that the food home's overlays take turns and that a flush drops those still waiting.
 */
import { expect, test } from "vitest";
import { FoodHomeOverlaysQueue } from "./FoodHomeOverlaysQueue";

test("one overlay comes after another, and what waits when the home is left never does", () => {
  const shown: string[] = [];
  const enqueue = (name: string) =>
    FoodHomeOverlaysQueue.enqueue((one) => void shown.push(one), null, [name]);
  enqueue("nudge");
  enqueue("news");
  FoodHomeOverlaysQueue.start();
  // A second start while "nudge" is up must not bring "news" forward; that takes `runNext`.
  FoodHomeOverlaysQueue.start();
  expect(shown).toEqual(["nudge"]);
  FoodHomeOverlaysQueue.runNext();
  expect(shown).toEqual(["nudge", "news"]);
  enqueue("too late");
  FoodHomeOverlaysQueue.flush();
  FoodHomeOverlaysQueue.runNext();
  enqueue("next visit");
  FoodHomeOverlaysQueue.start();
  expect(shown).toEqual(["nudge", "news", "next visit"]);
});
