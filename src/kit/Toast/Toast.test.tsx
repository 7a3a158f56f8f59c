/*
 * Runs the toast, the snack bar and the app's animated bar on a fake clock, and checks when each
 * comes, goes and tells its owner. Time moves only where a test passes it on, so the moments just
 * before and after a timeout can be told apart.
 */
import { act, fireEvent, render, screen } from "@testing-library/react";
import { type ReactNode, Suspense, use } from "react";
import { Provider } from "react-redux";
import { legacy_createStore } from "redux";
import { afterEach, beforeEach, expect, test, vi } from "vitest";
import { rootReducer } from "../../app/configureStore";
import { SnackBarActions } from "../../snackbar/snackBar";
import { SnackBar } from "../SnackBar";
import { SnackBarAnimated } from "../SnackBarAnimated";
import { Toast } from "./Toast";

beforeEach(() => {
  vi.useFakeTimers();
});
afterEach(() => vi.useRealTimers());

/**
 * Inside act, so that what the timers change is drawn before the next expectation.
 */
const pass = (time: number) => act(() => vi.advanceTimersByTime(time));

// Fades take no time in tests.
test("a toast tells when it has gone, unless it was taken away before", () => {
  // A duration of 0 falls back to 3000 ms: nothing is told at 2900, and at 3200 it has been.
  const onHide = vi.fn();
  render(<Toast message="Copied" toastDuration={0} onHide={onHide} />);
  pass(2900);
  expect(onHide).not.toHaveBeenCalled();
  pass(300);
  expect(onHide).toHaveBeenCalledOnce();

  // Both times lie before the 3000 ms are over. Unmounting clears the timeout, so the count stays
  // at the one call of the first toast.
  for (const removedAfter of [200, 2900]) {
    const { unmount } = render(<Toast message="Copied" onHide={onHide} />);
    pass(removedAfter);
    unmount();
    pass(5000);
  }
  expect(onHide).toHaveBeenCalledOnce();
});

/**
 * Never settles, so reading it suspends the screen until a rerender stops reading it.
 */
const forever = new Promise<never>(() => undefined);
const Screen = ({ isHidden, children }: { isHidden: boolean; children: ReactNode }) =>
  isHidden ? use(forever) : children;

test("a toast whose screen was hidden meanwhile doesn't come back with it", async () => {
  const onHide = vi.fn();
  const screenWithToast = (isHidden: boolean) => (
    <Suspense>
      <Screen isHidden={isHidden}>
        <Toast message="Sign in first" onHide={onHide} />
      </Screen>
    </Suspense>
  );
  const { rerender } = render(screenWithToast(false));
  await act(async () => rerender(screenWithToast(true)));
  expect(onHide).not.toHaveBeenCalled();
  // Coming back runs the toast's layout effect again while its refs are kept, so it tells at once
  // that it is over instead of fading in.
  await act(async () => rerender(screenWithToast(false)));
  expect(onHide).toHaveBeenCalledOnce();
  pass(5000);
  expect(onHide).toHaveBeenCalledOnce();
});

test("a banner that was closed comes back only after its owner has taken it away", () => {
  const onDismiss = vi.fn();
  const banner = (isVisible: boolean) => (
    <SnackBar isVisible={isVisible} message="Expired" dismissible onDismiss={onDismiss} />
  );
  const { rerender } = render(banner(true));
  fireEvent.click(screen.getByRole("button"));
  expect(onDismiss).toHaveBeenCalledOnce();
  const isShownAfter = (isVisible: boolean) => {
    rerender(banner(isVisible));
    return screen.queryByText("Expired") !== null;
  };
  // Still visible to its owner, it stays closed; false clears that, and the next true shows it.
  expect([true, false, true].map(isShownAfter)).toEqual([false, false, true]);
});

test("the app's bar comes with a show and leaves with the last hide", () => {
  const store = legacy_createStore(rootReducer);
  // Sent before the bar is drawn, and it counts: with "a" there are two shows, so the first hide
  // leaves the bar in place and the second moves it down.
  store.dispatch(SnackBarActions.show("before"));
  const { container } = render(
    <Provider store={store}>
      <SnackBarAnimated />
    </Provider>,
  );
  const places = [
    () => SnackBarActions.show("a"),
    () => SnackBarActions.hide(),
    () => SnackBarActions.hide(),
  ].map((action) => {
    act(() => void store.dispatch(action()));
    pass(600);
    return (container.firstElementChild as HTMLElement).style.transform;
  });
  expect(places).toEqual(["translateY(0px)", "translateY(0px)", "translateY(200px)"]);
});
