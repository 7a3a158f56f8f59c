/*
 * Renders one carousel and then hands the same mounted component a second row object, to see which
 * impressions reach the analytics spy.
 */
import { render } from "@testing-library/react";
import { Provider } from "react-redux";
import { expect, test, vi } from "vitest";
import { providePlatform } from "../../../../platform";
import { fakeNavigator } from "../../../../shell/testing/fakeNavigator";
import { fakePlatform } from "../../../../shell/testing/fakes";
import { AnalyticsZAT } from "../../../analytics/AnalyticsZAT";
import { configureStore } from "../../../app/configureStore";
import { ProductCarouselModule } from ".";

const track = vi.spyOn(AnalyticsZAT, "trackCarouselImpression").mockImplementation(() => undefined);

test("a row that comes in the place of another is reported, too", () => {
  providePlatform(fakePlatform());
  const [store, navigator] = [configureStore(), fakeNavigator()];
  const at = (row: object, name: string, isInScreenBounds = true) => (
    <Provider store={store}>
      <ProductCarouselModule
        row={row}
        name={name}
        products={[{ sku: name }]}
        navigator={navigator}
        isInScreenBounds={isInScreenBounds}
      />
    </Provider>
  );
  // Two empty objects are enough, since rows are told apart by identity and not by content.
  const [first, second] = [{}, {}];
  const { rerender } = render(at(first, "First", false));
  // The first pass brings the row on the screen; the second repeats the same values and must add
  // no report.
  for (const _time of [1, 2]) rerender(at(first, "First"));
  for (const _time of [1, 2]) rerender(at(second, "Second"));
  // Two calls for four rerenders, with "First" arriving as "first".
  expect(track.mock.calls.map(([, event]) => event.widgetName)).toEqual(["first", "second"]);
});
