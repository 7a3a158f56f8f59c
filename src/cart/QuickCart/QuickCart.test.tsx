/*
 * Tests when the panel asks to be closed, using the app's real reducer and a navigator whose page
 * can be made to appear and disappear by hand. One test covers the exception made while a plan is
 * chosen, the other the guard against leaving twice.
 */
import { act, fireEvent, render, screen, waitFor } from "@testing-library/react";
import { Provider } from "react-redux";
import { legacy_createStore } from "redux";
import { beforeEach, expect, test, vi } from "vitest";
import { providePlatform } from "../../../platform";
import { fakeNavigator } from "../../../shell/testing/fakeNavigator";
import { fakePlatform } from "../../../shell/testing/fakes";
import { rootReducer } from "../../app/configureStore";
import { texts } from "../../app/texts";
import { I18n } from "../../i18n/I18n";
import type { DigitalAttachTagProps } from "../../product/blocks/DigitalAttachTag";
import { CartActions } from "../CartActions";
import { QuickCart } from "./QuickCart";

vi.mock("../../product/blocks/DigitalAttachTag", () => ({
  DigitalAttachTag: ({ cartAttachments, onAddPlanPress }: DigitalAttachTagProps) => (
    <button type="button" onClick={onAddPlanPress}>
      {cartAttachments?.title ?? "Add a plan"}
    </button>
  ),
}));

beforeEach(() => {
  providePlatform(fakePlatform());
  I18n.configure(...texts);
});

/**
 * Each call has its own store, navigator and `onClose`, so no state passes from one test to the
 * next.
 */
function show() {
  const store = legacy_createStore(rootReducer);
  const navigator = fakeNavigator();
  const onClose = vi.fn();
  render(
    <Provider store={store}>
      <QuickCart
        title="Phone"
        offerCode="a"
        quantity={1}
        fbtOffers={[{ offer_code: "b", title: "Case" }]}
        navigator={navigator}
        onClose={onClose}
      />
    </Provider>,
  );
  return { store, navigator, onClose };
}

test("the sheet stays while a plan is chosen, shows it, and goes with its page the next time", () => {
  const { store, navigator, onClose } = show();
  fireEvent.click(screen.getByText("Add a plan"));
  act(navigator.disappear);
  expect(onClose).not.toHaveBeenCalled();
  act(navigator.appear);
  // The line of another offer comes first, so the test would fail if the tag took the first line
  // of the cart instead of the one for offer "a".
  const items = [{ offerCode: "b" }, { offerCode: "a", attachments: { title: "2 years" } }];
  act(() => void store.dispatch(CartActions.attachDigitalAttachmentsSuccess({ items })));
  expect(screen.getByText("2 years")).toBeTruthy();
  // The press on the tag excused one disappearance only, so this second one closes the panel.
  act(navigator.disappear);
  expect(onClose).toHaveBeenCalledOnce();
});

test("it leaves once, however often that is asked", async () => {
  const { onClose } = show();
  const goOn = screen.getByRole("button", { name: "Continue shopping" });
  fireEvent.click(goOn);
  fireEvent.click(goOn);
  await waitFor(() => expect(onClose).toHaveBeenCalledOnce());
  // This outlasts the 250 ms slide, so a second slide begun by the second press would have ended
  // and been counted by now.
  await new Promise((resolve) => setTimeout(resolve, 300));
  expect(onClose).toHaveBeenCalledOnce();
});
