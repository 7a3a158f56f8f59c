/*
 * Takes the tenure screen through one visit against a fake server: a request that fails, a retry,
 * a choice and a double press on the button that confirms. It checks what the caller gets and what
 * the server was sent.
 */
import { fireEvent, render, screen } from "@testing-library/react";
import { Provider } from "react-redux";
import { legacy_createStore } from "redux";
import { beforeEach, expect, test, vi } from "vitest";
import { providePlatform } from "../../../platform";
import { fakeNavigator } from "../../../shell/testing/fakeNavigator";
import { fakeServer, silence } from "../../../shell/testing/fakeServer";
import { fakePlatform } from "../../../shell/testing/fakes";
import { rootReducer } from "../../app/configureStore";
import { texts } from "../../app/texts";
import { I18n } from "../../i18n/I18n";
import { ValuTenuresScreen } from "./ValuTenuresScreen";

beforeEach(() => {
  providePlatform(fakePlatform());
  I18n.configure(...texts);
});

test("two presses choose one tenure, after a failed request was tried again", async () => {
  // The null entry has to be dropped on the way to the list: reading its months would throw.
  const tenures = [null, { tenorMonth: 12, installment: 90, fee: 80, total: 1080 }];
  const server = fakeServer({ "valu/tenures": silence });
  const onSelect = vi.fn();
  render(
    <Provider store={legacy_createStore(rootReducer)}>
      <ValuTenuresScreen
        componentId="screen"
        navigator={fakeNavigator()}
        phone="+20-10"
        invoice={{ total: 1000 }}
        onSelect={onSelect}
      />
    </Provider>,
  );
  // Finding by role fails if several buttons match, so this also shows that the button to confirm
  // isn't there yet.
  const retry = await screen.findByRole("button");
  // Changed before the press, since the press is what sends the next request.
  server.replies = { "valu/tenures": { tenures } };
  fireEvent.click(retry);
  fireEvent.click(await screen.findByRole("radio", { name: /12 months/ }));
  const confirm = screen.getByRole("button", { name: "Place order" });
  fireEvent.click(confirm);
  // The first press has set the screen's flag by now, so this one must not reach onSelect.
  fireEvent.click(confirm);
  expect(onSelect).toHaveBeenCalledExactlyOnceWith(12);
  expect(server.bodies.at(-1)).toEqual({ mobileNumber: "+20-10", amount: 1000 });
});
