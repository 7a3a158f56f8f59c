/*
 * Renders the seller's screen with a fake platform, a fake navigator and a given profile, then
 * checks what is drawn and which overlays and links the presses lead to. The review choice is
 * tested apart, by calling getSellerReviews directly. Texts appear as their translation keys, so
 * the queries look for keys such as "seller_rating".
 */
import { act, fireEvent, render, screen, within } from "@testing-library/react";
import { Linking } from "react-native";
import { Provider } from "react-redux";
import { beforeEach, expect, test, vi } from "vitest";
import { providePlatform } from "../../../platform";
import { fakeNavigator } from "../../../shell/testing/fakeNavigator";
import { fakePlatform } from "../../../shell/testing/fakes";
import { configureStore } from "../../app/configureStore";
import { CatalogService } from "../../catalog/CatalogService";
import { ReviewsService } from "../../reviews/ReviewsService";
import type { SellerProfileData } from "../../reviews/SellerProfileData";
import { SellerScreen } from ".";
import { getSellerReviews } from "./getSellerReviews";

const infos = vi.spyOn(ReviewsService, "getSellerInfos");
/**
 * Records the addresses without opening them, and answers as if each had opened.
 */
const open = vi.spyOn(Linking, "openURL").mockResolvedValue(true);
let navigator: ReturnType<typeof fakeNavigator>;

beforeEach(() => {
  providePlatform(fakePlatform());
  // The catalogue fails in each test, so what is checked comes from the profile alone.
  vi.spyOn(CatalogService, "getCatalogData").mockRejectedValue(new Error("down"));
  navigator = fakeNavigator();
  // The spy lives as long as the file, so its calls are dropped before each test; the stubbed
  // answer stays.
  open.mockClear();
});

async function show(profile: SellerProfileData) {
  // Must be queued before the render, so that the screen's request finds it.
  infos.mockResolvedValueOnce({ data: profile } as never);
  render(
    <Provider store={configureStore()}>
      <SellerScreen componentId="seller" navigator={navigator} partnerCode="p-1" />
    </Provider>,
  );
  // Lets the mocked answers arrive and React apply them before the test looks at the screen.
  await act(async () => undefined);
}

const overlays = () => navigator.showOverlay.mock.calls.map(([request]) => request as never as Overlay);
interface Overlay {
  screen: string;
  passProps: { ratingModal?: object[]; action: { onPress: () => void } };
}

test("a seller's details can't add anything to the links they open", async () => {
  await show({ location: "A & B, #5", contact: "+971 4;x", email: "a+b@c.example?bcc=d@e.example" });
  for (const name of ["address", "telephone", "email"]) {
    fireEvent.click(screen.getByRole("button", { name }));
    // The fake navigator draws no overlay, so the action passed to the newest one is called
    // directly.
    overlays().at(-1)?.passProps.action.onPress();
  }
  // Characters with a meaning in a link, such as & and # in the map query or ? in the email, must
  // arrive encoded. The leading + and the @ stay as they are.
  expect(open.mock.calls.flat()).toEqual([
    "maps:0,0?q=A%20%26%20B%2C%20%235",
    "tel:+971%204%3Bx",
    "mailto:a+b@c.example%3Fbcc%3Dd@e.example",
  ]);
});

test("a new seller has its share button alone, and no figures that it hasn't earned", async () => {
  await show({ sellerName: "New", partnerMetric: [], tooltips: [{ id: "other" }] });
  const names = screen.getAllByRole("button").map((button) => button.getAttribute("aria-label"));
  expect(names).toContain("share");
  expect(names).not.toContain("address");
  const card = screen.getByText("seller_rating").closest("button") as HTMLElement;
  expect(within(card).queryByText("no_seller_rating_message")).not.toBeNull();
  // The only tooltip has the id "other", which belongs to no card, so the press must open nothing.
  fireEvent.click(card);
  expect(overlays()).toEqual([]);
});

test("what the server leaves empty is no figure", async () => {
  await show({ sellerName: "New", rating: null, partnerMetric: [{ id: "m", value: null }, null] } as never);
  expect(screen.getByText("no_seller_rating_message")).toBeTruthy();
  // getByRole fails on more than one match, so this also proves that the null entry drew no bar.
  expect(screen.getByRole("progressbar").getAttribute("aria-valuenow")).toBe("0");
});

test("an odd number of badges ends with a wide one, which says what badges are", async () => {
  const badgesNew = ["fast", "kind", "old"].map((id) => ({ id, title: id }));
  await show({ badgesNew, tooltips: [{ id: "old" }, { id: "fast" }] });
  const wide = screen.getByText("explain_performance_badges").closest("button") as HTMLElement;
  expect(within(wide).queryByText("old")).not.toBeNull();
  fireEvent.click(wide);
  // The tooltip for "fast" is there to show that a badge opens its own explanation alone.
  expect(overlays()).toMatchObject([{ passProps: { ratingModal: [{ id: "old" }] } }]);
});

const rating = { partnerRating: 4.2, totalRating: 9 };
/**
 * Two reviews here against one in "ar", so the length tells which list was chosen.
 */
const xx = { count: 2, reviews: [{ uid: "1" }, { uid: "2" }] };

test.each([
  [
    "in the customer's language",
    { rating, reviewsSnapshot: { ar: { count: 1, reviews: [{ uid: "1" }] }, xx } },
    1,
  ],
  ["in all where there are none in it", { rating, reviewsSnapshot: { ar: { count: 0 }, xx } }, 2],
  ["not without a rating", { reviewsSnapshot: { xx } }, undefined],
  ["not without a snapshot", { rating }, undefined],
])("reviews are shown %s", (_, profile, count) => {
  // With the optional reads, no result and a result without a list both come out as undefined.
  expect(getSellerReviews(profile, "ar")?.list?.length).toBe(count);
});
