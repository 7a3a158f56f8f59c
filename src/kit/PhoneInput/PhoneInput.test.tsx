/*
 * Renders the phone input with a store and a spied country request, and checks what it reports and
 * what it locks. Each test sets the outcome of the request itself: other countries on, other
 * countries off, a failure, or an answer held back until something is typed. `show` renders and
 * waits for the outcome; the last test renders by itself, as it must act before the answer.
 */
import { act, fireEvent, render, screen, waitFor } from "@testing-library/react";
import { Provider } from "react-redux";
import { beforeEach, expect, test, vi } from "vitest";
import { providePlatform } from "../../../platform";
import { later } from "../../../shell/testing/fakeServer";
import { fakePlatform } from "../../../shell/testing/fakes";
import { CustomerService } from "../../account/CustomerService";
import { configureStore } from "../../app/configureStore";
import { SettingsActions } from "../../marketplace/settings";
import { galleryNavigator } from "../galleryNavigator";
import { PhoneInput } from "./PhoneInput";

const phone = fakePlatform();
providePlatform(phone);
const store = configureStore();
// The input reads the home country at its first render, so it is set before anything is shown:
// +971, with 50 as the first area code.
store.dispatch(
  SettingsActions.getSettingsSuccess({
    country: { code: "AE", dial_code: "+971", phone_area_code: ["50", "52"] },
  }),
);
/**
 * Bahrain has no area codes, so choosing it must take the area-code picker away.
 */
const countries = [
  { dial_code: "+971", name: "United Arab Emirates", country_code: "AE", area_codes: ["50", "52"] },
  { dial_code: "+973", name: "Bahrain", country_code: "BH", area_codes: [], nsn: [8] },
];

const answer = vi.spyOn(CustomerService, "getCountryPhoneCodes");
const serve = (isInternational: boolean) =>
  answer.mockResolvedValue({
    data: { country_phone_codes: countries, is_country_intl_phones_enabled: isInternational },
  } as never);

// Clears the recorded calls, so that index 0 in the checks below is the running test's own request
// or overlay.
beforeEach(() => {
  vi.clearAllMocks();
});

async function show(initialValue?: string) {
  const onChange = vi.fn();
  render(
    <Provider store={store}>
      <PhoneInput initialValue={initialValue} onChange={onChange} navigator={galleryNavigator()} />
    </Provider>,
  );
  // Either outcome will do, fulfilled or rejected; a request still under way is waited for.
  await waitFor(() => expect(answer.mock.settledResults[0]?.type).not.toBe("incomplete"));
  await waitFor(() => expect(screen.getByText(/\+\d+/)).toBeTruthy());
  return { onChange, input: screen.getByLabelText<HTMLInputElement>("phone_number") };
}

const isDisabled = (name: RegExp) =>
  screen.getByRole("button", { name }).getAttribute("aria-disabled") === "true";

test("nothing is reported before the customer changes something; a country keeps the typed number", async () => {
  serve(true);
  const { onChange, input } = await show();
  await waitFor(() => expect(isDisabled(/phone_dial_code/)).toBe(false));
  expect(onChange).not.toHaveBeenCalled();
  fireEvent.change(input, { target: { value: "3612" } });

  fireEvent.click(screen.getByRole("button", { name: /phone_dial_code/ }));
  const [sheet] = phone.navigation.showOverlay.mock.calls[0] ?? [];
  const { passProps, name } = (sheet as { component: { name: string; passProps: object } }).component;
  expect(name).toBe("zarn.ListingOverlayScreen");
  // The choice is made by calling the `onSelect` that was handed to the overlay, inside `act`
  // because it changes state outside an event.
  const { onSelect } = passProps as { onSelect: (entry: object) => void };
  act(() => onSelect(countries[1] ?? {}));
  // Typing is reported with the home's first area code, +971-50-3612; Bahrain then keeps the 3612
  // and drops the 50.
  expect(onChange.mock.calls).toEqual([["+971-50-3612"], ["+973-3612"]]);
  expect(screen.queryByRole("button", { name: /phone_area_code/ })).toBeNull();
});

test("a foreign number is locked where only the shop's own country is served", async () => {
  serve(false);
  // +973 is not the home's +971, and with other countries off that locks the number and leaves the
  // dial-code button without a list.
  const { input } = await show("+973-36123456");
  await waitFor(() => expect(isDisabled(/phone_dial_code/)).toBe(true));
  expect(input.readOnly).toBe(true);
});

test("without the list of countries the number can still be typed", async () => {
  // The failure ends the loading state and leaves the list empty: the dial code is fixed, but a
  // number of the home country stays open to typing.
  answer.mockRejectedValue(new Error("offline"));
  const { onChange, input } = await show("+971-52-1");
  fireEvent.change(input, { target: { value: "12" } });
  expect(onChange).toHaveBeenCalledExactlyOnceWith("+971-52-12");
  await waitFor(() => expect(isDisabled(/phone_dial_code/)).toBe(true));
});

test("a number that was typed before the countries came stays", async () => {
  // The reply is held back, so 3612 is typed while the request is under way. With no initial
  // value, the arriving countries must leave the phone as it is.
  const list = later();
  answer.mockImplementation(list.reply as never);
  render(
    <Provider store={store}>
      <PhoneInput onChange={vi.fn()} navigator={galleryNavigator()} />
    </Provider>,
  );
  const input = screen.getByLabelText<HTMLInputElement>("phone_number");
  fireEvent.change(input, { target: { value: "3612" } });
  await act(async () =>
    list.answer({ data: { country_phone_codes: countries, is_country_intl_phones_enabled: true } }),
  );
  expect(isDisabled(/phone_dial_code/)).toBe(false);
  expect(input.value).toBe("3612");
});
