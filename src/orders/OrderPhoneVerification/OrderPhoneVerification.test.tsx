/*
 * Renders the phone row against a fake platform and a fake server, and drives it by the names a
 * user would read. One test covers a verified number, the other a full round of opening,
 * cancelling, reopening and entering a code.
 */
import { act, fireEvent, render, screen, waitFor } from "@testing-library/react";
import { beforeEach, expect, test, vi } from "vitest";
import { providePlatform } from "../../../platform";
import { fakeNavigator } from "../../../shell/testing/fakeNavigator";
import { fakeServer } from "../../../shell/testing/fakeServer";
import { fakePlatform } from "../../../shell/testing/fakes";
import { AnalyticsZAT } from "../../analytics/AnalyticsZAT";
import { texts } from "../../app/texts";
import { I18n } from "../../i18n/I18n";
import { OrderPhoneVerification } from "./OrderPhoneVerification";

beforeEach(() => {
  // The platform and the texts are set before each render, since the tests look elements up by
  // their translated words.
  providePlatform(fakePlatform());
  I18n.configure(...texts);
});

const shared = { phone: "+971-50-1234567", orderNumber: "N1", navigator: fakeNavigator() };
const press = (name: string) => fireEvent.click(screen.getByRole("button", { name }));

test("a verified number has nothing to press", () => {
  render(<OrderPhoneVerification {...shared} isPhoneVerified />);
  // The query variant gives null when nothing matches, where the get variant would throw.
  expect(screen.queryByRole("button")).toBeNull();
  expect(screen.queryByText("Not verified")).toBeNull();
});

test("the code goes out for the order once the form opens, and the right one ends it", async () => {
  const track = vi.spyOn(AnalyticsZAT, "track");
  const server = fakeServer({ "phone/verify": { isPhoneVerified: false, data: {} } });
  const onVerify = vi.fn();
  render(<OrderPhoneVerification {...shared} onVerify={onVerify} />);
  // Rendering the row alone must not ask the server for anything; the request belongs to the
  // opened form.
  expect(server.asked).toEqual([]);
  press("Verify");
  await waitFor(() => expect(server.bodies).toContainEqual(expect.objectContaining({ orderNr: "N1" })));
  press("Cancel");
  expect(screen.queryByText("Verify your number")).toBeNull();
  // Opening and cancelling are both tracked, so two events are expected here, before the form is
  // opened again.
  expect(track.mock.calls.filter(([event]) => event === "od_phone_verify")).toHaveLength(2);

  press("Verify");
  const field = await screen.findByLabelText(/^Digit 1/);
  // The whole code goes into the first digit's field in one change.
  await act(async () => fireEvent.change(field, { target: { value: "1234" } }));
  await waitFor(() => expect(onVerify).toHaveBeenCalledOnce());
  expect(screen.queryByText("Verify your number")).toBeNull();
});
