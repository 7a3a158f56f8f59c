/*
 * Tests choosing an address through the real store and screen, with only the service calls and the
 * platform replaced. Before each test the service is set to answer with four addresses, one for
 * each case that matters: plain, unverified phone, gift and locker. `show` renders the screen and
 * waits for that book; `press` then acts as the customer. The checks look at what the service, the
 * navigator and the opener were told, or at whether confirming is possible.
 */
import { act, fireEvent, render, screen } from "@testing-library/react";
import { Alert } from "react-native";
import { Provider } from "react-redux";
import { beforeEach, expect, test, vi } from "vitest";
import { providePlatform } from "../../../platform";
import { fakeNavigator } from "../../../shell/testing/fakeNavigator";
import { type FakePlatform, fakePlatform } from "../../../shell/testing/fakes";
import { configureStore } from "../../app/configureStore";
import { texts } from "../../app/texts";
import { I18n } from "../../i18n/I18n";
import { Marketplace } from "../../marketplace/Marketplace";
import { WhoamiService } from "../../marketplace/WhoamiService";
import { appStore } from "../../store/appStore";
import type { AddressData } from "../AddressData";
import { AddressService } from "../AddressService";
import { AddressSelectScreen } from "./AddressSelectScreen";
import type { AddressSelectScreenProps } from "./AddressSelectScreenProps";

const home: AddressData = { id: 1, type: "latlng", label: "HOME", city: { id: 1 } };
/**
 * The only address here that asks for a verified phone and hasn't got one, so confirming it leads
 * to the verification screen.
 */
const work: AddressData = {
  ...home,
  id: 2,
  label: "WORK",
  requiresPhoneVerification: true,
  isPhoneVerified: false,
};
const gift: AddressData = { ...home, id: 3, type: "gift", label: "Grandma" };
const locker: AddressData = { id: 4, type: "collection", collectionType: "locker" };

let phone: FakePlatform;
let navigator: ReturnType<typeof fakeNavigator>;
const get = vi.spyOn(AddressService, "getAddresses");
const choose = vi.spyOn(AddressService, "setDefaultAddress");
/**
 * The inner `data` is the address book and the outer one the body of the response, as the service
 * hands it over.
 */
const answer = (data: readonly AddressData[], selected = {}) => ({ data: { data, selected } }) as never;

// Clearing forgets earlier calls, so "not called" and "called once" count within one test. A fresh
// store keeps the address book and choice of one test out of the next.
beforeEach(() => {
  vi.clearAllMocks();
  phone = fakePlatform();
  providePlatform(phone);
  navigator = fakeNavigator();
  I18n.configure(...texts);
  Marketplace._selectedMarketplace = "zarn";
  vi.spyOn(WhoamiService, "getWhoami").mockRejectedValue(new Error("down"));
  appStore.set(configureStore());
  get.mockResolvedValue(answer([home, work, gift, locker], { id: 1 }));
});

async function show(props: Partial<AddressSelectScreenProps> = {}) {
  const store = appStore.get();
  if (!store) throw new Error("No store");
  render(
    <Provider store={store}>
      <AddressSelectScreen componentId="screen" navigator={navigator} {...props} />
    </Provider>,
  );
  // An empty async `act` lets the resolved answers reach the store and the screen before the
  // caller looks at them.
  await act(async () => undefined);
}
/**
 * Waits in the same way, so that what a press sets off has settled before the next line.
 */
const press = (role: string, name: RegExp) =>
  act(async () => void fireEvent.click(screen.getByRole(role, { name })));
/**
 * Ignores case because the button's title is put in capitals.
 */
const confirm = () => screen.getByRole("button", { name: /^confirm$/i });

test("changes the address of the whole app, and stays open when that fails", async () => {
  const alert = vi.spyOn(Alert, "alert").mockImplementation(() => undefined);
  // Rejects once only; the text "Too far" has to reach the alert.
  choose.mockRejectedValueOnce({ response: { status: 422, data: { error: "Too far" } } });
  await show({ isGlobalAddressChange: true });
  await press("radio", /grandma/i);
  await press("button", /^confirm$/i);
  expect(alert).toHaveBeenCalledWith(expect.anything(), "Too far");
  expect(navigator.dismissModal).not.toHaveBeenCalled();

  // Grandma isn't pressed again: the choice has to outlast the failure, so the second confirmation
  // still sends id 3.
  choose.mockResolvedValueOnce(answer([home, work, gift], { id: 3 }));
  await press("button", /^confirm$/i);
  expect(choose).toHaveBeenLastCalledWith(3);
  expect(navigator.dismissModal).toHaveBeenCalledOnce();
});

test("a phone is verified first, and the opener gets the address book as it is then", async () => {
  const onConfirmAddress = vi.fn();
  await show({ preSelectedAddressId: 2, returnLatestAddressesOnVerify: true, onConfirmAddress });
  await press("button", /^confirm$/i);
  expect(onConfirmAddress).not.toHaveBeenCalled();
  // The default keeps the destructuring from throwing when no modal was opened; the next line then
  // fails with a clear message.
  const [[request] = []] = navigator.showModal.mock.calls;
  expect(request).toMatchObject({ screen: "zarn.PhoneVerificationScreen" });
  // The service's answer changes between opening the verification and finishing it. The opener
  // must therefore get the book loaded after `onDone`, not the one that was on the screen.
  const verified = { ...work, isPhoneVerified: true };
  get.mockResolvedValue(answer([home, verified]));
  await act(async () => (request as { passProps: { onDone: () => void } }).passProps.onDone());
  expect(onConfirmAddress).toHaveBeenCalledExactlyOnceWith(2, [home, verified]);
  expect(phone.navigation.dismissAllModals).toHaveBeenCalledOnce();
});

// Id 99 is in no entry of the book. The gift is in city 1, which the trade-in supports, so it is
// its type that rules it out. Locker 4 exists, but tab 0 shows the delivery addresses.
test.each<[string, Partial<AddressSelectScreenProps>]>([
  ["was deleted", { preSelectedAddressId: 99 }],
  [
    "is a gift, for a trade-in",
    { preSelectedAddressId: 3, isTradeInAddress: true, tradeInSupportedCities: [1] },
  ],
  ["is in the other tab", { preSelectedAddressId: 4, initialActiveAddressTab: 0 }],
])("an address that %s can't be confirmed", async (_, props) => {
  await show({ onConfirmAddress: vi.fn(), ...props });
  expect(confirm().getAttribute("aria-disabled")).toBe("true");
});

test("an old device is never fetched at a pick-up point", async () => {
  await show({ isTradeInAddress: true, tradeInSupportedCities: [1] });
  expect(screen.queryByText("Pick-up points")).toBeNull();
  // This renders a second screen beside the first in the same document, so the check that the text
  // is absent has to come before it.
  await show({});
  expect(screen.getByText("Pick-up points")).toBeTruthy();
});
