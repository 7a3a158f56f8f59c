/*
 * Counts how often banners are drawn when only the visibility of their row changes. BannerContent
 * is replaced by a counting stub, so the memoised layouts around it are what is tested.
 */
import { render } from "@testing-library/react";
import { beforeEach, expect, test, vi } from "vitest";
import { providePlatform } from "../../../../platform";
import { fakeNavigator } from "../../../../shell/testing/fakeNavigator";
import { fakePlatform } from "../../../../shell/testing/fakes";
import type { CmsBanner } from "../CmsBanner";
import { BannerModule } from ".";

/**
 * Hoisted because vi.mock is moved above the imports and its factory needs the stub by then.
 */
const drawBanner = vi.hoisted(() => vi.fn(() => null));
vi.mock("../BannerContent", () => ({ BannerContent: drawBanner }));

beforeEach(() => {
  providePlatform(fakePlatform());
  drawBanner.mockClear();
});

const still: CmsBanner = { imageUrl: "https://cdn/still.png" };
const video: CmsBanner = { videoUrl: "https://cdn/video.mp4" };

test.each(["bannerModule", "bannerModuleStrip", "bannerModuleCarousel", "bannerModuleScroller"])(
  "the banners of a %s are drawn again as their row comes and goes only when one of them moves",
  (type) => {
    const navigator = fakeNavigator();
    for (const banners of [
      [still, still],
      [still, video],
    ]) {
      // Made once for both renders: a new object would count as a changed row and draw the banners
      // anyway.
      const data = { type, banners };
      const at = (isSeen: boolean) => (
        <BannerModule data={data} navigator={navigator} isViewable={isSeen} isTrackable={isSeen} />
      );
      const { rerender } = render(at(false));
      // Forgets the first drawing, so that only the change to visible is counted.
      drawBanner.mockClear();
      rerender(at(true));
      expect(drawBanner.mock.calls.length > 0).toBe(banners.includes(video));
    }
  },
);
