/*
 * Drives the product list through its button and through late products, counting tiles by their
 * names. The first test follows one row object over two mounts; the second starts with no products
 * at all.
 */
import { fireEvent, render, screen } from "@testing-library/react";
import { Provider } from "react-redux";
import { beforeEach, expect, test } from "vitest";
import { providePlatform } from "../../../../platform";
import { fakeNavigator } from "../../../../shell/testing/fakeNavigator";
import { fakePlatform } from "../../../../shell/testing/fakes";
import { configureStore } from "../../../app/configureStore";
import { ProductListModule } from ".";

beforeEach(() => providePlatform(fakePlatform()));

const products = Array.from({ length: 18 }, (_, index) => ({ sku: `${index}`, name: `Product ${index}` }));
/**
 * Button labels don't begin with "Product", so they aren't counted.
 */
const shown = () => screen.queryAllByText(/^Product/).length;

test("the first press shows all that is there, and so it stays; the next opens the listing", () => {
  const navigator = fakeNavigator();
  // Both mounts get this same object, which is what the open state is kept by.
  const data = { initialNum: 6, productUrl: "/deals", showAllURL: "/all-deals" };
  const list = (
    <Provider store={configureStore()}>
      <ProductListModule data={data} products={products} navigator={navigator} />
    </Provider>
  );
  const { unmount } = render(list);
  expect(shown()).toBe(6);
  fireEvent.click(screen.getByText("SHOW_MORE"));
  expect(shown()).toBe(18);
  // Unmounting drops the component's own state, so the 18 tiles after the next render can only
  // come from what was remembered for the row.
  unmount();
  render(list);
  expect(shown()).toBe(18);
  // With 18 of 18 shown the label has changed, and the press navigates. The address for "show all"
  // wins over the product one.
  fireEvent.click(screen.getByText("SHOW_ALL"));
  expect(navigator.push).toHaveBeenCalledWith({
    screen: "zarn.DynamicLoaderScreen",
    passProps: { unstructured: "/all-deals" },
  });
});

test("without a first number all products show, whenever they arrive", () => {
  const [store, navigator, data] = [configureStore(), fakeNavigator(), {}];
  const list = (shownProducts: typeof products) => (
    <Provider store={store}>
      <ProductListModule data={data} products={shownProducts} navigator={navigator} />
    </Provider>
  );
  const { rerender } = render(list([]));
  // An empty list draws no button either.
  expect(screen.queryByRole("button")).toBeNull();
  rerender(list(products));
  expect(shown()).toBe(18);
});
