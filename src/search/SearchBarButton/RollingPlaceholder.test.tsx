/*
 * Checks that the loop starts only when a step takes time, and that the suggestions are drawn
 * either way.
 */
import { screen } from "@testing-library/react";
import { Animated } from "react-native";
import { expect, test, vi } from "vitest";
import { show } from "../../../shell/testing/showScreen";
import { RollingPlaceholder } from "./RollingPlaceholder";

test.each([
  ["stand still where their steps take no time", 0, 0],
  ["roll by without a pause", 400, 1],
])("suggestions %s", async (_, scrollSpeed, loops) => {
  const loop = vi.spyOn(Animated, "loop").mockClear();
  await show(<RollingPlaceholder config={{ options: ["Tea", "Rice"], scrollDelay: 0, scrollSpeed }} />);
  expect(loop).toHaveBeenCalledTimes(loops);
  // "Tea" would not do here: the first option is drawn twice, and getByText throws on two matches.
  expect(screen.getByText("Rice")).toBeDefined();
});
