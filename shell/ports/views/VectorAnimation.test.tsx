/*
 * Checks that the animation is restarted by a change of content and not by a new object with the
 * same content.
 */
import { render } from "@testing-library/react";
import player from "lottie-web/build/player/lottie_light";
import { expect, test, vi } from "vitest";
import VectorAnimation from "./VectorAnimation";

// The mock has the methods that the component calls on mounting and unmounting, and its calls can
// be counted.
vi.mock("lottie-web/build/player/lottie_light", () => ({
  default: {
    loadAnimation: vi.fn(() => ({ setSpeed: vi.fn(), addEventListener: vi.fn(), destroy: vi.fn() })),
  },
}));

test("goes on playing when its document comes anew, and starts another one", async () => {
  const show = (name: string) => <VectorAnimation source={{ nm: name, layers: [] }} autoPlay />;
  const { rerender } = render(show("cooking"));
  await vi.waitFor(() => expect(player.loadAnimation).toHaveBeenCalledTimes(1));
  // Equal content in a new object: were it loaded again, the count below would reach 3.
  rerender(show("cooking"));
  rerender(show("riding"));
  await vi.waitFor(() => expect(player.loadAnimation).toHaveBeenCalledTimes(2));
  expect(vi.mocked(player.loadAnimation).mock.lastCall?.[0]).toMatchObject({
    animationData: { nm: "riding" },
  });
});
