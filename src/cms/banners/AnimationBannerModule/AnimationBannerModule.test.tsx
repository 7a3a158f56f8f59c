/*
 * Checks how the animated banner loads, keeps, plays and replaces its document. ApiClient.get is
 * spied on and the platform's player is swapped for a stub that shows its source and autoPlay as
 * data attributes. Documents are kept in a map that outlives each test, so every test loads
 * addresses of its own; sharing one would skip the request.
 */
import { render, screen, waitFor } from "@testing-library/react";
import { useImperativeHandle } from "react";
import { beforeEach, expect, test, vi } from "vitest";
import { providePlatform, type VectorAnimationProps } from "../../../../platform";
import { fakePlatform } from "../../../../shell/testing/fakes";
import { ApiClient } from "../../../api/ApiClient";
import { AnimationBannerModule, type AnimationBannerModuleProps } from ".";

const get = vi.spyOn(ApiClient, "get");
/**
 * One set of spies for all players, handed to the banner through its ref.
 */
const player = { play: vi.fn(), pause: vi.fn(), reset: vi.fn(), seek: vi.fn() };

function Player({ ref, source, autoPlay }: VectorAnimationProps) {
  // Fills the banner's ref, without which its play and pause calls would reach nothing.
  useImperativeHandle(ref, () => player);
  return <div data-testid="player" data-autoplay={autoPlay} data-source={JSON.stringify(source)} />;
}

beforeEach(() => {
  const phone = fakePlatform();
  providePlatform({ ...phone, views: { ...phone.views, VectorAnimation: Player } });
  // A reset also drops answers that were queued but not used, so they can't leak into the next
  // test.
  get.mockReset();
  player.play.mockClear();
  player.pause.mockClear();
});

const banner = (more: Partial<AnimationBannerModuleProps>) => (
  <AnimationBannerModule
    lottieUrl="https://cdn/a.json"
    fallbackImage="https://cdn/still.png"
    width={300}
    ratio={50}
    isViewable
    {...more}
  />
);
/**
 * Queues one answer for the next request only.
 */
const answer = (data: unknown) => get.mockResolvedValueOnce({ data } as never);

test("plays until it leaves the screen, and is not asked for twice", async () => {
  answer({ layers: [1] });
  const { rerender, unmount } = render(banner({ isViewable: false }));
  // The banner starts off the screen, yet nothing is paused: its effect ran while the loader was
  // still up and there was no player to reach.
  expect((await screen.findByTestId("player")).dataset.autoplay).toBe("true");
  expect(player.pause).not.toHaveBeenCalled();
  rerender(banner({ isViewable: true }));
  expect(player.play).toHaveBeenCalledTimes(1);
  rerender(banner({ isViewable: false }));
  expect(player.pause).toHaveBeenCalledTimes(1);
  unmount();
  render(banner({}));
  // Found at once, without waiting: the second mount starts with the kept document, and the
  // request count stays at one.
  expect(screen.getByTestId("player").dataset.source).toBe('{"layers":[1]}');
  expect(get).toHaveBeenCalledTimes(1);
});

test("another animation that is known already does not wait for the one before it", async () => {
  const known = "https://cdn/known.json";
  answer({ layers: [2] });
  const { unmount } = render(banner({ lottieUrl: known }));
  await screen.findByTestId("player");
  unmount();
  // This request never settles, so the loader would stay for good if the known animation had to
  // wait for it.
  get.mockReturnValueOnce(new Promise(() => undefined) as never);
  const { rerender } = render(banner({ lottieUrl: "https://cdn/slow.json" }));
  expect(screen.getByTestId("loader")).toBeTruthy();
  // The address changes in place, so the kept document must replace the loading state of the slow
  // one.
  rerender(banner({ lottieUrl: known }));
  expect((await screen.findByTestId("player")).dataset.source).toBe('{"layers":[2]}');
});

test("the picture stands for another animation that can't come, and not the one before it", async () => {
  answer({ layers: [3] });
  const { container, rerender } = render(banner({ lottieUrl: "https://cdn/first.json" }));
  await screen.findByTestId("player");
  // The failed request comes after a success, which shows that the earlier animation is cleared
  // and not left standing.
  get.mockRejectedValueOnce(new Error("offline"));
  rerender(banner({ lottieUrl: "https://cdn/next.json" }));
  await waitFor(() => expect(container.querySelector("img")?.src).toContain("still.png"));
  expect(screen.queryByTestId("player")).toBeNull();
});

// Both strings fail the check for a non-empty object, and the rejection is swallowed; all three
// end with no animation and so with the picture.
test.each<[string, () => unknown]>([
  ["an empty answer", () => answer("")],
  ["a page instead of a document", () => answer("<html></html>")],
  ["a failure", () => get.mockRejectedValueOnce(new Error("offline"))],
])("shows the picture after %s", async (name, arrange) => {
  arrange();
  // The case's name goes into the address to keep the cases apart in the map.
  const { container } = render(banner({ lottieUrl: `https://cdn/${name}.json` }));
  expect(screen.getByTestId("loader")).toBeTruthy();
  await waitFor(() => expect(container.querySelector("img")?.src).toContain("still.png"));
  expect(screen.queryByTestId("player")).toBeNull();
});
