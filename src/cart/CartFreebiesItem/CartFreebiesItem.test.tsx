/*
 * Checks for both card designs that a locked gift without a known progress shows an empty progress
 * bar and not a missing one.
 */
import { screen } from "@testing-library/react";
import { expect, test } from "vitest";
import { fakeNavigator } from "../../../shell/testing/fakeNavigator";
import { show } from "../../../shell/testing/showScreen";
import { CartFreebiesItem } from "./CartFreebiesItem";

test.each([
  ["zarn", "0 / 100"],
  ["daily", "0%"],
] as const)(
  "a locked gift of %s that nobody knows the way to is as far away as can be",
  async (marketplace, name) => {
    // Both cards turn the null into 0 before they draw it.
    const item = { title: "Mug", isUnlocked: false, completionPct: null };
    await show(<CartFreebiesItem item={item} navigator={fakeNavigator()} />, { marketplace });
    expect(screen.getByRole("progressbar", { name })).toBeTruthy();
  },
);
