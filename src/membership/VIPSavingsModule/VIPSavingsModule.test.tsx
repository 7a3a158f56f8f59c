/*
 * Renders the savings row with a real store, a fake platform and a fake navigator, and swaps the
 * request and the error alert for spies. One test follows a loaded amount through to the screen it
 * opens; the other mounts one failing row twice to check what is remembered between mounts.
 */
import { act, cleanup, fireEvent, render, screen } from "@testing-library/react";
import { Provider } from "react-redux";
import { beforeEach, expect, test, vi } from "vitest";
import { providePlatform } from "../../../platform";
import { fakeNavigator } from "../../../shell/testing/fakeNavigator";
import { fakePlatform } from "../../../shell/testing/fakes";
import * as errors from "../../api/showGenericError";
import { configureStore } from "../../app/configureStore";
import { VIPService } from "../VIPService";
import { VIPSavingsModule } from ".";

/**
 * The component calls this through the VIPService object, so replacing the property there is
 * enough to catch the request.
 */
const ask = vi.spyOn(VIPService, "getVIPTouchpoints");
const alert = vi.spyOn(errors, "showGenericError").mockImplementation(() => undefined);

beforeEach(() => {
  providePlatform(fakePlatform());
});

async function show(item: object) {
  const navigator = fakeNavigator();
  const { container } = render(
    <Provider store={configureStore()}>
      <VIPSavingsModule item={item} navigator={navigator} />
    </Provider>,
  );
  // An empty async act lets the mocked promise settle and its state update render before a test
  // looks at the container.
  await act(async () => undefined);
  return { navigator, container };
}

test("the savings lead to their overview", async () => {
  const landing = { savings: 240, savingsTitle: "Saved", savingsButtonText: "See how" };
  ask.mockResolvedValue({ data: { landing } } as never);
  const { navigator, container } = await show({});
  expect(container.textContent).toContain("240");
  fireEvent.click(screen.getByRole("button", { name: "See how" }));
  expect(navigator.push.mock.lastCall?.[0]).toMatchObject({
    screen: "zarn.VIPSavingsOverviewScreen",
    passProps: { source: "/zarnone" },
  });
});

test("a failure is told once, also when the row comes back, and leaves nothing", async () => {
  ask.mockRejectedValue(new Error("offline"));
  // Both rounds share this one object because the row's memory hangs on it; a fresh literal in
  // each round would count as a new row and send a second request.
  const row = {};
  for (const _time of [1, 2]) {
    expect((await show(row)).container.textContent).toBe("");
    cleanup();
  }
  expect(alert).toHaveBeenCalledOnce();
});
