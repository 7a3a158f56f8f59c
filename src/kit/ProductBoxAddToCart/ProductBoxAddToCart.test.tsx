/*
 * Drives the add-to-cart stepper through its buttons against a Redux store whose cart changes only
 * when a test says so. Actions of the component are recorded in `sent` and alter nothing; a test
 * plays the cart by setting a line and then calling the recorded callback. That separation lets it
 * check the waiting, failing and unchanged cases one by one. Time is faked, so both the sending of
 * a request and the closing of the stepper need an explicit wait.
 */
import { act, fireEvent, render, screen } from "@testing-library/react";
import { Profiler } from "react";
import { Provider } from "react-redux";
import { legacy_createStore, type UnknownAction } from "redux";
import { afterEach, beforeEach, expect, test, vi } from "vitest";
import { providePlatform } from "../../../platform";
import { fakePlatform } from "../../../shell/testing/fakes";
import { rootReducer } from "../../app/configureStore";
import { I18n } from "../../i18n/I18n";
import type { AppState } from "../../store/AppState";
import { appStore } from "../../store/appStore";
import { texts } from "../texts";
import { ProductBoxAddToCart } from "./ProductBoxAddToCart";
import type { ProductBoxAddToCartProps } from "./ProductBoxAddToCartProps";

type Line = AppState["cart"]["itemsMap"][string];

/**
 * Every action except the tests' own "lines", in order of dispatch. The onDone carried by an
 * action is how a test answers it.
 */
let sent: (UnknownAction & { onDone?: (isDone?: true) => void })[];
let store: ReturnType<typeof makeStore>;
/**
 * Read by the navigator at the moment of the call, so a test can hide the screen after rendering.
 */
let isVisible: boolean;

/** The real slices, with a cart that the test fills. */
function makeStore() {
  // The real reducers run once, for a complete starting state. After that this reducer alone
  // decides, so a dispatched cart action changes no quantity by itself.
  const initial = rootReducer(undefined, { type: "start" });
  return legacy_createStore((state: AppState = initial, action: UnknownAction): AppState => {
    if (action.type !== "lines") {
      sent.push(action);
      return state;
    }
    // Merged into the existing lines, so setting one offer leaves the others in place.
    const itemsMap = { ...state.cart.itemsMap, ...(action.lines as Record<string, Line>) };
    return { ...state, cart: { ...state.cart, itemsMap, screenState: "SUCCESS" } };
  });
}

beforeEach(() => {
  vi.useFakeTimers();
  providePlatform(fakePlatform());
  I18n.configure(texts);
  // Has to exist before makeStore: Redux dispatches an action of its own when a store is created,
  // and the reducer pushes it here.
  sent = [];
  isVisible = true;
  store = makeStore();
  appStore.set(store);
  // Drops that first action, so that counts of `sent` hold only what the component dispatched.
  sent = [];
});
afterEach(() => vi.useRealTimers());

/**
 * Wrapped in act so that the redraw is finished before the next assertion. The limit is 5 unless a
 * test gives another.
 */
const setLine = (offer: string, quantity: number, quantityMax = 5) =>
  act(() => store.dispatch({ type: "lines", lines: { [offer]: { quantity, quantityMax } } }));
const press = (name: string) => fireEvent.click(screen.getByRole("button", { name }));
/**
 * wait(0) runs the timers that are already due, which is when collected presses go out as a
 * request.
 */
const wait = (time: number) => act(() => vi.advanceTimersByTime(time));
/**
 * Answers the latest action. True means that the cart has accepted it; no argument stands for a
 * failure.
 */
const answer = (isDone?: true) => act(() => sent.at(-1)?.onDone?.(isDone));
/**
 * The accessible names of all buttons on screen, which tell whether the stepper is open or closed.
 */
const names = () => screen.getAllByRole("button").map((button) => button.getAttribute("aria-label"));

const navigator = { screenIsCurrentlyVisible: () => isVisible };
/**
 * The given props are spread last, so they can replace the defaults.
 */
const show = (props: Partial<ProductBoxAddToCartProps> = {}) =>
  render(
    <Provider store={store}>
      <ProductBoxAddToCart offerCode="a" navigator={navigator} {...props} />
    </Provider>,
  );

test("one press adds; the stepper waits for the cart, then closes by itself", () => {
  const onATCDone = vi.fn();
  // A line of another offer puts the cart into its loaded state while offer "a" stays out of it.
  setLine("other", 1);
  show({ onATCDone });
  press("Add to cart");
  wait(0);
  expect(sent.at(-1)).toMatchObject({ type: "CART_ADD_PRODUCT", offerCode: "a", quantity: 1 });
  expect(screen.getByTestId("loader")).toBeTruthy();
  // The line is set before the answer, so the stepper finds the new quantity in the cart when its
  // callback runs.
  setLine("a", 1);
  answer(true);
  expect(onATCDone).toHaveBeenCalledOnce();
  expect(screen.getByText("1")).toBeTruthy();
  wait(1200);
  expect(names()).toEqual(["1 in your cart. Change"]);
});

test("an offer with a least quantity starts with it, and goes when it falls below", () => {
  show({ quantityMin: 3 });
  press("Add to cart");
  wait(0);
  expect(sent.at(-1)).toMatchObject({ quantity: 3 });
  // The cart holds 4, so one less asks for 3, the least quantity. At 3 the same place offers
  // removal, since 2 would be below the minimum.
  setLine("a", 4);
  answer(true);
  press("One less");
  wait(0);
  expect(sent.at(-1)).toMatchObject({ type: "CART_SET_ITEM_QUANTITY", quantity: 3 });
  setLine("a", 3);
  answer(true);
  press("Remove from cart");
  wait(0);
  expect(sent.at(-1)).toMatchObject({ type: "CART_DELETE_ITEM", offerCode: "a" });
  setLine("a", 0);
  answer(true);
  expect(names()).toEqual(["Add to cart"]);
});

test("quick presses become one request, and nothing goes beyond what can be ordered", () => {
  // Two in the cart and a limit of 3: two quick presses would make 4, but a single request for 3
  // goes out.
  setLine("a", 2, 3);
  show();
  press("2 in your cart. Change");
  press("One more");
  press("One more");
  wait(0);
  expect(sent.map(({ type, quantity }) => [type, quantity])).toEqual([["CART_SET_ITEM_QUANTITY", 3]]);
  setLine("a", 3, 3);
  answer(true);
  press("One more");
  wait(0);
  // At the limit a further press sends nothing, so the count stays at one.
  expect(sent).toHaveLength(1);
});

test.each([null, 0])("a line whose limit is %s has none, and may count in texts", (limit) => {
  // The casts push values past the types that the cart may still hold. With "2" as text, adding
  // one has to give 3 and not "21".
  setLine("a", "2" as never, limit as never);
  show();
  press("2 in your cart. Change");
  press("One more");
  wait(0);
  expect(sent.at(-1)).toMatchObject({ type: "CART_SET_ITEM_QUANTITY", quantity: 3 });
  answer(true);
});

test("a failure leaves the number as it was", () => {
  show();
  press("Add to cart");
  wait(0);
  // The cart was not changed and the answer is empty, so the stepper falls back to 0 and closes
  // after its delay.
  answer();
  expect(screen.getByText("0")).toBeTruthy();
  wait(1200);
  expect(names()).toEqual(["Add to cart"]);

  setLine("a", 1);
  press("1 in your cart. Change");
  press("Remove from cart");
  wait(0);
  // Removal fails the same way: the line still holds 1, and that is what the stepper returns to.
  answer();
  expect(screen.getByText("1")).toBeTruthy();
});

test("a question of the shop changes nothing: the tile goes on from what is in the cart", () => {
  const onATCDone = vi.fn();
  setLine("a", 3);
  show({ onATCDone });
  press("3 in your cart. Change");
  // The answer is true but the line stays at 3. Both rounds must therefore ask for 4; a stepper
  // that kept its own count would ask for 5 the second time.
  for (const _ of [1, 2]) {
    press("One more");
    wait(0);
    expect(sent.at(-1)).toMatchObject({ quantity: 4 });
    answer(true);
    expect(screen.getByText("3")).toBeTruthy();
  }
  // With one piece left the stepper offers removal. The line again survives the answer, so the
  // closed button still says 1.
  setLine("a", 1);
  press("Remove from cart");
  wait(0);
  answer(true);
  wait(1200);
  expect(names()).toEqual(["1 in your cart. Change"]);
  // An answer of true is not enough for onATCDone: the cart never took on the requested quantity.
  expect(onATCDone).not.toHaveBeenCalled();
});

test("a change made elsewhere closes the stepper of a hidden screen", () => {
  setLine("a", 1);
  show();
  press("1 in your cart. Change");
  // Hidden first and changed afterwards, so the new quantity arrives while the screen is out of
  // sight.
  isVisible = false;
  setLine("a", 2);
  expect(names()).toEqual(["2 in your cart. Change"]);
});

test("a changed cart line redraws its own tile only", () => {
  const drawn: string[] = [];
  render(
    <Provider store={store}>
      {["a", "b"].map((offer) => (
        <Profiler key={offer} id={offer} onRender={(id) => drawn.push(id)}>
          <ProductBoxAddToCart offerCode={offer} navigator={navigator} />
        </Profiler>
      ))}
    </Provider>,
  );
  // Forgets the first rendering of both tiles, so that only redraws caused by the changed line are
  // counted.
  drawn.length = 0;
  setLine("b", 1);
  // Reduced to a set because a tile may draw more than once for one change; what matters is that
  // "a" is not among them.
  expect([...new Set(drawn)]).toEqual(["b"]);
});
