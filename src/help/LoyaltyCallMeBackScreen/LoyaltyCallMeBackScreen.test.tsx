/*
 * Tests the call-back screen from the customer's side, with a fake server and navigator. One test
 * picks a number and asks twice, first refused and then accepted; the other starts without numbers
 * and goes through adding one.
 */
import { fireEvent, render, screen, waitFor } from "@testing-library/react";
import { Alert } from "react-native";
import { Provider } from "react-redux";
import { legacy_createStore } from "redux";
import { expect, test, vi } from "vitest";
import { providePlatform } from "../../../platform";
import { fakeNavigator } from "../../../shell/testing/fakeNavigator";
import { fakeServer, Refused } from "../../../shell/testing/fakeServer";
import { fakePlatform } from "../../../shell/testing/fakes";
import { press, settle, showScreen } from "../../../shell/testing/showScreen";
import { rootReducer } from "../../app/configureStore";
import { texts as core } from "../../i18n/coreTexts";
import { I18n } from "../../i18n/I18n";
import { texts } from "../texts";
import { LoyaltyCallMeBackScreen } from "./LoyaltyCallMeBackScreen";

test("the call goes to the chosen number, and can be asked for again after a failure", async () => {
  providePlatform(fakePlatform());
  I18n.configure({ ...core, ...texts });
  const alert = vi.spyOn(Alert, "alert").mockImplementation(() => undefined);
  // The null among the numbers checks that gaps in the answer don't disturb the list.
  const server = fakeServer({
    "customer/phones": { data: ["+971-50-1111111", null, "+971-50-2222222"] },
    "phone-callback": new Refused("Everybody is busy"),
  });
  render(
    <Provider store={legacy_createStore(rootReducer)}>
      <LoyaltyCallMeBackScreen componentId="call" navigator={fakeNavigator()} />
    </Provider>,
  );
  // Takes the second number because the first is preselected; otherwise the test couldn't tell a
  // choice from the default.
  fireEvent.click(await screen.findByRole("radio", { name: /2222222/ }));
  const ask = () => fireEvent.click(screen.getByRole("button", { name: I18n.t("call_back_button") }));
  ask();
  await waitFor(() => expect(alert).toHaveBeenCalledOnce());
  // Only the reply changes. The number isn't picked again, which shows that the choice outlives
  // the failure.
  server.replies["phone-callback"] = {};
  ask();
  await screen.findByText(I18n.t("call_back_done_title"));
  // The first body belongs to the request for the numbers, so the two calls start at index 1.
  expect(server.bodies.slice(1)).toEqual([{ phone: "+971-50-2222222" }, { phone: "+971-50-2222222" }]);
});

test("who has no number can add one, which the shops know from then on", async () => {
  const { navigator, server } = await showScreen(LoyaltyCallMeBackScreen, {});
  await press(I18n.t("add_phone_number"));
  await waitFor(() => expect(navigator.showModal).toHaveBeenCalledOnce());
  // The verification screen isn't mounted here, so the test calls its callback itself.
  const [{ passProps }] = navigator.showModal.mock.lastCall as [{ passProps: { onVerify: () => void } }];
  passProps.onVerify();
  await settle();
  expect(server.asked).toContain("get /whoami-v1/whoami");
});
