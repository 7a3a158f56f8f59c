/*
 * Tests the home page's rows through HTModuleWrapper, the thumb arithmetic of thumbOf, and the
 * tooltip for a customer far from the chosen address. The row tests go through draw, which renders
 * modules with a fake navigator, then press something by its label and read the pushes with
 * opened. The tooltip test fakes the phone's position and puts an address into the state before it
 * renders.
 */
import { screen } from "@testing-library/react";
import { beforeEach, expect, test, vi } from "vitest";
import { fakeNavigator } from "../../../shell/testing/fakeNavigator";
import { fakePlatform } from "../../../shell/testing/fakes";
import { press, settle, show } from "../../../shell/testing/showScreen";
import { AddressActions } from "../../../src/address/AddressActions";
import { HTAnalytics } from "../utils/HTAnalytics";
import { thumbOf } from "../widgets/thumbOf";
import { HTFarAwayTooltip } from "./HTFarAwayTooltip";
import { HTModuleWrapper, type HTModuleWrapperProps } from "./HTModuleWrapper";

const marketplace = "rerududire";
/**
 * Has a type of its own, so it can stand inside a widget's stores or be a storeModule widget by
 * itself.
 */
const store = { storeCode: "noor", name: "Noor", areaName: "Marina", type: "storeModule" };
/**
 * Headers are on because Cards leaves titles out without showHeaders. What is passed as more comes
 * last and can override that.
 */
const draw = (modules: HTModuleWrapperProps["modules"], more: Partial<HTModuleWrapperProps> = {}) => {
  const navigator = fakeNavigator();
  const list = <HTModuleWrapper showHeaders modules={modules} navigator={navigator} {...more} />;
  return show(list, { marketplace, navigator });
};
/**
 * Joins the arguments of all pushes into one list, so comparing it also checks how many there were
 * and in which order.
 */
const opened = (navigator: ReturnType<typeof fakeNavigator>) => navigator.push.mock.calls.flat();

// Takes the spy on HTAnalytics.ZAT off again, so no test sees another's calls. The void keeps the
// hook from returning a value, as vitest takes a returned function for a cleanup.
beforeEach(() => void vi.restoreAllMocks());

// The type "constructor" is a name that plain objects inherit; looking it up in a Map finds
// nothing.
test("each row shows what it is for, and an unknown one nothing", async () => {
  const { container } = await draw([
    { type: "constructor", widgetCode: "x", stores: [store] },
    { type: "searchQueryResults", results: [store] },
    {
      type: "storeList",
      moduleHeader: { titleText: "All stores" },
      stores: [store, { ...store, storeCode: "b" }],
    },
    { type: "storeCarousel", moduleHeader: { titleText: "Nobody here" }, stores: [] },
    { ...store, name: "Alone" } as never,
    { type: "storeHeader" },
  ]);
  // The list of two stores becomes two rows with the title on the first: "All stores", "Noor",
  // "Noor". The carousel without stores loses its title too, and storeHeader draws nothing because
  // no store is passed.
  expect(container.textContent?.match(/All stores|Noor|Alone|Nobody/g)).toEqual([
    "All stores",
    "Noor",
    "Noor",
    "Alone",
  ]);
});

// Opening the last of five shows that the department's code travels on as storeType.
test("departments stand in columns, and open their stores", async () => {
  const departments = ["a", "b", "c", "d", "e"].map((code) => ({ departmentCode: code, title: code }));
  const { navigator } = await draw([{ type: "bannerModule", departments }]);
  await press("e");
  expect(opened(navigator)).toMatchObject([
    { screen: "zarn.HTStoreListingScreen", passProps: { data: { storeType: "e", title: "e" } } },
  ]);
});

test("a banner is reported, also where its link leads nowhere", async () => {
  // The replaced track records its calls without running the real one.
  const track = vi.spyOn(HTAnalytics.ZAT, "track").mockReturnValue(undefined);
  const banner = (name: string, linkUrl?: string) => ({
    imageUrl: "a.png",
    linkUrl,
    altText: `Offer ${name}`,
    gapt: { name },
  });
  // Banner one has a link that opens a store, two a link to an unknown screen, three no link at
  // all. The second slider has a title but no banners.
  const { navigator } = await draw([
    {
      type: "bannerSlider",
      widgetCode: "top",
      banners: [
        banner("one", "/?screen=store_screen&store_code=noor"),
        banner("two", "/?screen=x"),
        banner("three"),
      ],
    },
    { type: "bannerSlider", widgetCode: "homepage_nearbystore_title", moduleHeader: { titleText: "Title" } },
  ]);
  // Throws if the text is absent, so it checks by itself that a slider without banners keeps its
  // title.
  screen.getByText("Title");
  await press("Offer one");
  await press("Offer two");
  expect(opened(navigator)).toMatchObject([
    { screen: "zarn.HTStoreHomePage", passProps: { storeCode: "noor" } },
  ]);
  // Two clicks reported against one push: reporting doesn't depend on the link. The event's name
  // begins with the widgetCode, "top".
  expect(track.mock.calls).toEqual([
    ["top_click", { name: "one" }],
    ["top_click", { name: "two" }],
  ]);
  expect(screen.queryByRole("button", { name: "Offer three" })).toBeNull();
});

// Half of 600 is in view at 300, so the thumb is 15 of 30 wide; scrolled to the end it sits at 15
// and fills the other half.
test("the thumb below a row is as long as what is seen of it", () => {
  expect(thumbOf(300, 300, 0)).toEqual({ width: 30, offset: 0 });
  expect(thumbOf(300, 600, 0)).toEqual({ width: 15, offset: 0 });
  expect(thumbOf(300, 600, 300)).toEqual({ width: 15, offset: 15 });
  // Scrolling past the end leaves the thumb at its last place.
  expect(thumbOf(300, 600, 9000).offset).toBe(15);
  // Nothing measured yet must give 0, not the NaN of a division by zero.
  expect(thumbOf(0, 0, 0).offset).toBe(0);
});

/**
 * Addresses hold degrees times ten million: 252_000_000 is latitude 25.2, which the second case
 * below matches.
 */
const here = { lat: 252_000_000, lng: 552_000_000, id: 1, defaultShipping: true };

// Latitude 25.4 is 0.2 degrees, some 22 km, from the address. Latitude 0 is much farther off, yet
// must not warn.
test.each([
  ["far from the address", true, 25.4, here],
  ["at the address", false, 25.2, here],
  ["at latitude 0, which is no position,", false, 0, here],
  ["without an address that things go to", false, 25.4, { ...here, defaultShipping: false }],
])("somebody %s is warned: %s", async (_case, isWarned, latitude, address) => {
  const phone = fakePlatform();
  phone.location.getCurrentPosition.mockResolvedValue({ coords: { latitude, longitude: 55.2 } } as never);
  const setBannerVisibility = vi.fn();
  const navigator = fakeNavigator();
  await show(<HTFarAwayTooltip {...{ navigator, setBannerVisibility }} />, {
    marketplace,
    phone,
    actions: [AddressActions.getAddressesSuccess([address] as never)],
  });
  // The position arrives through a promise, so the outcome can be checked only after things have
  // settled.
  await settle();
  expect(setBannerVisibility).toHaveBeenLastCalledWith(isWarned);
  // The button to change the address is pressed only in the case that warns.
  if (!isWarned) return;
  await press("Change address");
  expect(navigator.showModal).toHaveBeenCalledWith({
    screen: "zarn.AddressSelectScreen",
    passProps: { isGlobalAddressChange: true },
  });
});
