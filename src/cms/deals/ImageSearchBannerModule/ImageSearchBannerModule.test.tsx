/*
 * Tests the photo search banner against a real store: it appears and is reported only once the
 * setting is on, and each press starts a search of its own.
 */
import { act, fireEvent, render, screen } from "@testing-library/react";
import { Provider } from "react-redux";
import { expect, test, vi } from "vitest";
import { providePlatform } from "../../../../platform";
import { fakeNavigator } from "../../../../shell/testing/fakeNavigator";
import { fakePlatform } from "../../../../shell/testing/fakes";
import { Analytics } from "../../../analytics/Analytics";
import { configureStore } from "../../../app/configureStore";
import { SettingsActions } from "../../../marketplace/settings";
import { ImageSearchController } from "../../../search/ImageSearchController";
import { ImageSearchBannerModule } from ".";

const gapt = vi.spyOn(Analytics, "trackGapt").mockImplementation(() => undefined);
const search = vi.spyOn(ImageSearchController, "onImageSearch").mockResolvedValue();

test("the banner is there, and seen, once the shop offers searches by photo; each press is one", async () => {
  providePlatform(fakePlatform());
  const store = configureStore();
  render(
    <Provider store={store}>
      <ImageSearchBannerModule payload={{ imageUrl: "a.png" }} navigator={fakeNavigator()} isViewable />
    </Provider>,
  );
  // The setting is not on yet, so there must be neither a button nor an impression.
  expect(screen.queryByRole("button")).toBeNull();
  expect(gapt).not.toHaveBeenCalled();
  await act(async () => {
    store.dispatch(SettingsActions.getSettingsSuccess({ is_img_search_enabled: true }));
  });
  // Turning the setting on reports exactly one impression.
  expect(gapt.mock.calls.map(([{ type }]) => type)).toEqual(["impression"]);
  fireEvent.click(screen.getByRole("button"));
  fireEvent.click(screen.getByRole("button"));
  const jobs = search.mock.calls.map(([{ jid }]) => jid);
  // Two presses must give two different job ids.
  expect(new Set(jobs).size).toBe(2);
  // Past the impression, each tracked press carries the id of the search it started, in the same
  // order.
  expect(gapt.mock.calls.slice(1).map(([{ toUrl }]) => toUrl)).toEqual(jobs);

  // This search turns the loader on and never off, so the banner stays busy.
  search.mockClear().mockImplementation(async ({ setLoader }) => setLoader(true));
  for (const _tap of [1, 2]) fireEvent.click(screen.getByRole("button"));
  // The second tap falls into the running search and starts nothing.
  expect(search).toHaveBeenCalledOnce();
});
