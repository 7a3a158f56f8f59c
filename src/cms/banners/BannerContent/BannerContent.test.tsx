/*
 * Covers what a banner does when pressed, when it shows the mark of an advertisement, and which
 * style wishes are accepted. The press handler and the ad tracker are spied on, so the tests read
 * the press that BannerContent builds and can call its loader callback by hand.
 */
import { act, fireEvent, render, screen } from "@testing-library/react";
import { beforeEach, expect, test, vi } from "vitest";
import { providePlatform } from "../../../../platform";
import { fakeNavigator } from "../../../../shell/testing/fakeNavigator";
import { fakePlatform } from "../../../../shell/testing/fakes";
import { AnalyticsAds } from "../../../analytics/AnalyticsAds";
import { type LinkPress, ModuleHelper } from "../../ModuleHelper";
import type { CmsBanner } from "../CmsBanner";
import { wishedStyle } from "../wishedStyle";
import { BannerContent, type BannerContentProps } from ".";

/**
 * The cast gives the spy a plain signature, so that its recorded calls are typed as LinkPress.
 */
const handlePress = vi.spyOn(ModuleHelper as { handlePress: (press: LinkPress) => void }, "handlePress");
const trackClick = vi.spyOn(AnalyticsAds, "trackClick").mockImplementation(() => undefined);

beforeEach(() => {
  providePlatform(fakePlatform());
  handlePress.mockReset();
  trackClick.mockClear();
});

/**
 * The extra props are spread last, so a test can replace any of the defaults.
 */
const show = (bannerData: CmsBanner, more?: Partial<BannerContentProps>) =>
  render(
    <BannerContent
      navigator={fakeNavigator()}
      bannerContainerWidth={300}
      bannerData={bannerData}
      {...more}
    />,
  );

test("a press tells the ad server, opens the link, and shows that the cart is at work", () => {
  const banner = { titleText: "Add it", linkUrl: "addToCart://A1", clickUrls: ["https://ads/click"] };
  show(banner, { moduleType: "bannerModule", isHomeScreen: true });
  fireEvent.click(screen.getByRole("button"));
  expect(trackClick).toHaveBeenCalledWith(["https://ads/click"]);
  // The press is kept in order to call its setAddToCartLoader below, as the code that fills the
  // cart would.
  const press = handlePress.mock.calls[0]?.[0];
  expect(press).toMatchObject({
    item: banner,
    linkUrl: "addToCart://A1",
    sourceType: "bannerModule",
    isHomeScreen: true,
  });
  // The callback is the banner's own state setter, so it needs act for the loader to be drawn
  // before the check.
  act(() => press?.setAddToCartLoader?.(true));
  expect(screen.getByTestId("loader")).toBeTruthy();
  act(() => press?.setAddToCartLoader?.(false));
  expect(screen.queryByTestId("loader")).toBeNull();
});

test("a banner without a link takes no presses, but its support links do", () => {
  // The first link has an address and emphasis; the second has only text and must stay inert.
  const links = [{ linkText: "Terms", linkUrl: "/terms", emphasis: true }, { linkText: "From 9 to 5" }];
  show({ titleText: "Sale", supportLinks: links });
  fireEvent.click(screen.getByText("Sale"));
  fireEvent.click(screen.getByText("From 9 to 5"));
  expect(handlePress).not.toHaveBeenCalled();
  // Emphasis draws the text in capitals, so "Terms" is found as "TERMS".
  fireEvent.click(screen.getByText("TERMS"));
  expect(handlePress).toHaveBeenCalledWith(expect.objectContaining({ item: links[0], linkUrl: "/terms" }));
  // Click addresses belong to the banner itself; its support links are opened without them.
  expect(trackClick).not.toHaveBeenCalled();
});

test("advertisements are marked in carousels alone", () => {
  // The same advertisement serves both halves, so only the row type can decide whether the label
  // shows.
  const ad = { imageUrl: "https://cdn/ad.png", isAdBanner: true, label: { text: "Sponsored" } };
  const { unmount } = show(ad, { moduleType: "bannerModuleCarousel" });
  expect(screen.getByText("Sponsored")).toBeTruthy();
  unmount();
  show(ad, { moduleType: "bannerModuleStrip" });
  expect(screen.queryByText("Sponsored")).toBeNull();
});

test("wishes that make no sense leave the look as it is", () => {
  // Each value fails for its own reason: an empty colour, a size given as a string, and a weight
  // and an alignment that are not accepted. All are left out, so the style underneath stands.
  expect(wishedStyle({ color: "", fontSize: "18", fontWeight: "semibold", textAlign: "justify" })).toEqual(
    {},
  );
  // Usable values come through unchanged.
  expect(wishedStyle({ color: "red", fontSize: 18, fontWeight: "bold", textAlign: "right" })).toEqual({
    color: "red",
    fontSize: 18,
    fontWeight: "bold",
    textAlign: "right",
  });
});
