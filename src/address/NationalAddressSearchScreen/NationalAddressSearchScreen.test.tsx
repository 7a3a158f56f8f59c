import { act, fireEvent, render, screen } from "@testing-library/react";
import { beforeEach, expect, test, vi } from "vitest";
import { providePlatform } from "../../../platform";
import { fakeNavigator } from "../../../shell/testing/fakeNavigator";
import { fakePlatform } from "../../../shell/testing/fakes";
import { texts } from "../../app/texts";
import { I18n } from "../../i18n/I18n";
import { AddressService } from "../AddressService";
import { NationalAddressSearchScreen } from "./NationalAddressSearchScreen";

const find = vi.spyOn(AddressService, "getNationalAddress");
const onSelectLocation = vi.fn();
/**
 * In the server's scale; this longitude is 46.6 degrees.
 */
const answer = (lat: number) => ({ data: { lat, lng: 466000000 } }) as never;

beforeEach(() => {
  vi.clearAllMocks();
  providePlatform(fakePlatform());
  I18n.configure(...texts);
  const navigator = fakeNavigator();
  const props = { componentId: "screen", navigator, onSelectLocation };
  render(<NationalAddressSearchScreen {...props} />);
});
/**
 * The async act lets promises that are already settled take effect before the test goes on.
 */
const type = (value: string) =>
  act(async () => void fireEvent.change(screen.getByRole("textbox"), { target: { value } }));

// Seven characters bring neither a request nor a message. Eight in the wrong order bring the
// message without a request, and Arabic digits are read as 0 to 9.
test.each([
  ["RRRD292", 0, null],
  ["rrrd2929", 1, /rrrd2929/],
  ["RRR12929", 0, /four letters/],
  ["RRRD292A", 0, /four letters/],
  ["RRRD٢٩٢٩", 1, /RRRD2929/],
])("%s asks the server %d times", async (value, times, message) => {
  find.mockResolvedValue(answer(1));
  await type(value);
  expect(find).toHaveBeenCalledTimes(times);
  if (message) expect(screen.getByText(message)).toBeTruthy();
  else expect(screen.queryByRole("alert")).toBeNull();
});

// The second answer comes first. The late 247000000 belongs to the replaced code and must not
// displace 215000000, which is handed over as 21.5.
test("the position handed over is that of the code in the field", async () => {
  const answers: ((value: never) => void)[] = [];
  find.mockImplementation(() => new Promise((resolve) => answers.push(resolve)));
  await type("RRRD2929");
  await type("JJJD1111");
  await act(async () => answers[1]?.(answer(215000000)));
  await act(async () => answers[0]?.(answer(247000000)));
  fireEvent.click(screen.getByRole("button", { name: /JJJD1111/ }));
  expect(onSelectLocation).toHaveBeenCalledExactlyOnceWith({ latitude: 21.5, longitude: 46.6 });
});

// The alert shows the server's own words from the rejected response.
test("a code that the server refuses leads nowhere", async () => {
  find.mockRejectedValue({ response: { data: { error: "No such building" } } });
  await type("RRRD2929");
  expect(screen.getByRole("alert").textContent).toBe("No such building");
});
