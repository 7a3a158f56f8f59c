/*
 * Checks when the splash screen hands over through `onDismiss`, and how often. The tests run on a
 * fake platform whose video view draws nothing and only keeps its props, so a test can end or fail
 * the video by hand. Each test gets a fresh platform and store from `beforeEach`, then renders
 * through `show`, which returns once the start has settled as far as it can.
 */
import { act, fireEvent, render, screen, waitFor } from "@testing-library/react";
import { AppState } from "react-native";
import { Provider } from "react-redux";
import { beforeEach, describe, expect, test, vi } from "vitest";
import { providePlatform, type VideoProps } from "../../../../platform";
import { type FakePlatform, fakePlatform } from "../../../../shell/testing/fakes";
import { I18n } from "../../../i18n/I18n";
import { Marketplace } from "../../../marketplace/Marketplace";
import type { MarketplaceKey } from "../../../marketplace/MarketplaceContext";
import { WhoamiActions } from "../../../marketplace/whoami";
import type { AppStore } from "../../../store/appStore";
import { configureStore } from "../../configureStore";
import { texts } from "../../texts";
import { SplashScreenControl } from "../SplashScreenControl";
import { SplashState } from "../SplashState";
import { SplashScreen, type SplashScreenProps } from "./SplashScreen";

let phone: FakePlatform;
let video: VideoProps;
let store: AppStore;

beforeEach(async () => {
  phone = fakePlatform();
  // Keeps the props of the latest render, so `video` is set only after a splash with a video has
  // been shown.
  phone.views.Video = (props) => {
    video = props;
    return null;
  };
  // The platform comes first, with its video view already replaced, because the steps after it may
  // use it.
  providePlatform(phone);
  I18n.configure(...texts);
  store = configureStore();
  await Marketplace.setMarketplace("zarn");
});

const onDismiss = vi.fn<SplashScreenProps["onDismiss"]>();

/**
 * The mock is shared by the tests, so its calls are cleared here and the counts start at zero. The
 * given props come last and override the defaults.
 */
async function show(props: Partial<SplashScreenProps> = {}) {
  onDismiss.mockClear();
  render(
    <Provider store={store}>
      <SplashScreen loadWhoami onDismiss={onDismiss} {...props} />
    </Provider>,
  );
  // Lets the promises of the start effect run, so that the chosen screen is rendered before the
  // test looks.
  await act(async () => {});
}

test("waits for the changeover before it goes on", async () => {
  let finish = () => {};
  const init = () =>
    new Promise<void>((resolve) => {
      // `finish` does nothing until the splash calls `init`; from then on it resolves that
      // promise.
      finish = resolve;
    });
  await show({ screen: SplashState.LOADER, init });
  expect(onDismiss).not.toHaveBeenCalled();
  finish();
  await waitFor(() => expect(onDismiss).toHaveBeenCalledTimes(1));
});

describe("a video", () => {
  test.each<[string, () => void]>([
    ["ends", () => video.onEnd?.()],
    ["fails", () => video.onError?.()],
    ["is skipped", () => fireEvent.click(screen.getByRole("button", { name: "Skip" }))],
  ])("that %s gives way once", async (_, finish) => {
    await show({ screen: SplashState.VIDEO });
    expect(onDismiss).not.toHaveBeenCalled();
    // Taken before the video gives way, to send a late end afterwards: two signals must still make
    // one call.
    const { onEnd } = video;
    act(finish);
    act(() => onEnd?.());
    expect(onDismiss).toHaveBeenCalledTimes(1);
  });

  test("gives way when the app is left", async () => {
    // The spy has to be there before the render, or it would miss the listener that is called
    // below.
    const listen = vi.spyOn(AppState, "addEventListener");
    await show({ screen: SplashState.VIDEO });
    act(() => listen.mock.lastCall?.[1]("background"));
    expect(onDismiss).toHaveBeenCalledTimes(1);
  });

  test("that never starts is not waited for", async () => {
    // Fake timers go in before the render, so that a timer started on mounting is already one of
    // them.
    vi.useFakeTimers();
    await show({ screen: SplashState.VIDEO });
    act(() => vi.advanceTimersByTime(10_000));
    vi.useRealTimers();
    expect(onDismiss).toHaveBeenCalledTimes(1);
  });

  test("is left out once after it was asked to be", async () => {
    await SplashScreenControl.setSkipOnNextStart();
    await show({ screen: SplashState.VIDEO });
    await waitFor(() => expect(onDismiss).toHaveBeenCalledTimes(1));
    // The splash does not wait for the flag to be cleared, so this asks until it reads false.
    await waitFor(async () => expect(await SplashScreenControl.shouldSkipThisStart()).toBe(false));
  });
});

test.each<MarketplaceKey>(["zarn", "money", "rerududire"])(
  "a failed load says why in %s, and its retry loads again",
  async (key) => {
    await Marketplace.setMarketplace(key);
    await show({ screen: SplashState.LOADER });
    act(() => {
      // The message is stored first; the callback that `onDismiss` received then turns the splash
      // to its error state, which reads it.
      store.dispatch(WhoamiActions.getWhoamiFailure("No connection"));
      onDismiss.mock.lastCall?.[0]();
    });
    expect(screen.getByText("No connection")).toBeTruthy();
    fireEvent.click(screen.getByRole("button", { name: I18n.t("retry") }));
    // One call from the start and one from the retry, which also puts the loader in place of the
    // error.
    expect(onDismiss).toHaveBeenCalledTimes(2);
    expect(screen.queryByText("No connection")).toBeNull();
  },
);
