/*
 * Runs the return form against a fake platform, a fake server and a fake navigator, from the first
 * choice to the pushed success screen. Most tests go through `fill`, which completes the form,
 * then call `submit` and look at what the server was asked and what the navigator was told.
 * Screens opened by the form are not drawn: a test takes the callback from the recorded navigator
 * call and calls it, as that screen would. Failures show as calls of the mocked alert.
 */
import { act, fireEvent, render, screen, waitFor } from "@testing-library/react";
import { Alert } from "react-native";
import { Provider } from "react-redux";
import { legacy_createStore } from "redux";
import { beforeEach, expect, test, vi } from "vitest";
import { providePlatform } from "../../../platform";
import { fakeNavigator } from "../../../shell/testing/fakeNavigator";
import { fakeServer, Refused, silence } from "../../../shell/testing/fakeServer";
import { fakeAnswer, fakePlatform } from "../../../shell/testing/fakes";
import { press, showScreen } from "../../../shell/testing/showScreen";
import { rootReducer } from "../../app/configureStore";
import { texts } from "../../app/texts";
import { I18n } from "../../i18n/I18n";
import { appStore } from "../../store/appStore";
import { ReturnsSubmitItemScreen } from "./ReturnsSubmitItemScreen";

/**
 * The phone counts as verified, so that a press on the button goes straight to sending.
 */
const address = { id: 1, addressCode: "A1", addressVersion: 2, phone: "+971-50-1", isPhoneVerified: true };
const photo = { uri: "file:///tmp/a.jpg", type: "image/jpeg", fileName: "a.jpg", width: 1, height: 1 };
/**
 * One address serves both ends: the photo is put there, and the return names it in `imagesUrl`.
 */
const storage = "https://photos.example/1";
let platform: ReturnType<typeof fakePlatform>;
/**
 * The spy lives as long as the module, so its calls are cleared before each test; the counts below
 * depend on that.
 */
const alert = vi.spyOn(Alert, "alert").mockImplementation(() => undefined);

beforeEach(() => {
  platform = fakePlatform();
  providePlatform(platform);
  platform.photos.take.mockResolvedValue(photo);
  I18n.configure(...texts);
  alert.mockClear();
});

/** The form with a reason, a photo and the terms. */
async function fill(shippingAddress: typeof address | null = address) {
  const navigator = fakeNavigator();
  const onSubmitReturnSuccess = vi.fn();
  const store = legacy_createStore(rootReducer);
  appStore.set(store);
  render(
    <Provider store={store}>
      <ReturnsSubmitItemScreen
        componentId="form"
        navigator={navigator}
        returnsListScreenNavigator={fakeNavigator()}
        onSubmitReturnSuccess={onSubmitReturnSuccess}
        productDetails={{ mpItemNr: "N1-1" }}
        reasonList={[{ code: "mind", name: "Changed my mind" }]}
        minimumNumberOfImagesRequired={1}
        shippingAddress={shippingAddress ?? undefined}
      />
    </Provider>,
  );
  fireEvent.click(screen.getByRole("button", { name: "Choose a reason" }));
  // The choice button opens its list as an overlay, which the fake navigator merely records. The
  // test picks the first reason through the recorded `onSelect`, within `act` because it changes
  // the form's state.
  const [sheet] = navigator.showOverlay.mock.calls[0] as [
    { passProps: { list: object[]; onSelect: (reason: unknown) => void } },
  ];
  act(() => sheet.passProps.onSelect(sheet.passProps.list[0]));
  fireEvent.click(screen.getByRole("button", { name: "Take a photo" }));
  fireEvent.click(screen.getByRole("checkbox"));
  // The changed title tells that the photo has reached the draft, as taking it is asynchronous.
  await screen.findByRole("button", { name: "Take another photo" });
  // A button hears of its being enabled a moment after it is drawn.
  await act(async () => undefined);
  return { navigator, onSubmitReturnSuccess };
}
/**
 * It returns at once, without waiting for the sending, so that a test can press again in the
 * middle of it.
 */
const submit = () => fireEvent.click(screen.getByRole("button", { name: "Send the return" }));

// The second press comes while the first is still under way, the third after the success screen
// was pushed. Neither may upload or file anything more.
test("photos go to the storage, and the return once to the shop, however often the button is pressed", async () => {
  const server = fakeServer({
    "get-signed-url": { signed_urls: [storage] },
    "return_item/create": { data: { return_item_nr: "R1" } },
  });
  const { navigator, onSubmitReturnSuccess } = await fill();
  submit();
  submit();
  await waitFor(() => expect(navigator.push).toHaveBeenCalledOnce());
  submit();
  expect(platform.files.fetch).toHaveBeenCalledExactlyOnceWith(
    expect.objectContaining({ method: "PUT", url: storage, body: { filePath: "/tmp/a.jpg" } }),
    expect.anything(),
  );
  expect(server.asked.filter((one) => one.endsWith("create"))).toHaveLength(1);
  expect(server.bodies).toContainEqual({
    mpItemNr: "N1-1",
    reasonCode: "mind",
    addressCode: "A1",
    addressVersion: 2,
    note: "",
    imagesUrl: [storage],
    answers: [],
  });
  expect(navigator.push).toHaveBeenCalledWith(
    expect.objectContaining({ passProps: expect.objectContaining({ returnItemNumber: "R1" }) }),
  );
  expect(onSubmitReturnSuccess).toHaveBeenCalledOnce();
});

// Each row gives the reply to the request for upload addresses, the status of the storage and the
// reply to the creation. The first two rows fail before the return is sent, the third at the
// sending itself.
test.each([
  ["the storage refuses the photo", { signed_urls: [storage] }, 403, {}],
  ["the photo gets no address", {}, 200, {}],
  ["the shop refuses the return", { signed_urls: [storage] }, 200, new Refused("Too late")],
])("where %s, nothing is filed and the form stays as it is", async (_case, addresses, status, created) => {
  const server = fakeServer({ "get-signed-url": addresses, "return_item/create": created });
  platform.files.fetch.mockResolvedValue(fakeAnswer({ status }));
  const { navigator, onSubmitReturnSuccess } = await fill();
  submit();
  await waitFor(() => expect(alert).toHaveBeenCalledOnce());
  // Only the row with `Refused` gets as far as asking for the creation.
  expect(server.asked.some((one) => one.endsWith("create"))).toBe(created instanceof Refused);
  expect(navigator.push).not.toHaveBeenCalled();
  expect(onSubmitReturnSuccess).not.toHaveBeenCalled();
  expect(screen.getByText("Changed my mind")).toBeTruthy();
  // A second alert proves that the failure has released the form for another try; with `isSent`
  // still set, this press would do nothing.
  submit();
  await waitFor(() => expect(alert).toHaveBeenCalledTimes(2));
});

// With the creation unanswered, nobody can tell whether the return exists. The first press ends in
// an alert, as the list is silent too; the second finds R1 in the list and goes on with it.
test("where the answer is lost, the return is looked for and not sent again", async () => {
  const returns = [
    { returnItemNr: "R0", productDetails: { mpItemNr: "N1-1" }, status: { code: "cancelled" } },
    { returnItemNr: "R00", productDetails: { mpItemNr: "N1-1" }, status: { code: "declined" } },
    { returnItemNr: "R1", productDetails: { mpItemNr: "N1-1" }, status: { code: "submitted" } },
  ];
  const server = fakeServer({
    "get-signed-url": { signed_urls: [storage] },
    "return_item/create": silence,
    "return_item/list": silence,
  });
  const { navigator } = await fill();
  submit();
  await waitFor(() => expect(alert).toHaveBeenCalledOnce());
  // The null entry must do no harm, and R0 and R00 must be passed over although they are for the
  // same product, being cancelled and declined.
  server.replies["return_item/list"] = { items: [null, ...returns] };
  submit();
  await waitFor(() => expect(navigator.push).toHaveBeenCalledOnce());
  expect(navigator.push).toHaveBeenCalledWith(
    expect.objectContaining({ passProps: expect.objectContaining({ returnItemNumber: "R1" }) }),
  );
  // One request over both presses: the second got its number from the list.
  expect(server.asked.filter((one) => one.endsWith("create"))).toHaveLength(1);
});

test("an unverified phone is verified before anything is sent", async () => {
  const server = fakeServer({
    "get-signed-url": { signed_urls: [storage] },
    "return_item/create": { return_item_nr: "R1" },
  });
  const { navigator } = await fill({ ...address, isPhoneVerified: false });
  // Opening the form may already have asked the server for something, so the test compares with
  // the count just before the press.
  const before = server.asked.length;
  submit();
  expect(server.asked).toHaveLength(before);
  const [modal] = navigator.showModal.mock.calls[0] as [
    { screen: string; passProps: { onVerify: () => void } },
  ];
  expect(modal.screen).toBe("zarn.PhoneVerificationScreen");
  // Verifying carries on with the sending by itself, which is why no second `submit` follows.
  act(() => modal.passProps.onVerify());
  await waitFor(() => expect(navigator.push).toHaveBeenCalledOnce());
});

// The empty `shippingAddress` has no code, so the address comes from the server's list, where A2
// wins as the default although A1 stands first. A policy without title and texts counts as none
// and the link opens the web page. A minimum of 6 lifts the usual limit of 5.
test("a form for which the server leaves all to the app: address, policy and the most photos", async () => {
  const addresses = [
    { id: 1, addressCode: "A1", streetAddress: "Old street" },
    { id: 2, addressCode: "A2", streetAddress: "New street", defaultShipping: true },
  ];
  const { navigator, phone } = await showScreen(
    ReturnsSubmitItemScreen,
    {
      returnsListScreenNavigator: fakeNavigator(),
      shippingAddress: {},
      policy: { desc: [] },
      minimumNumberOfImagesRequired: 6,
    },
    { answers: { "addresses/v2": { data: addresses } } },
  );
  expect(await screen.findByText(/New street/)).toBeTruthy();
  await press("return policy", "link");
  expect(navigator.push.mock.lastCall).toMatchObject([{ passProps: { unstructured: "/return-policy" } }]);
  for (const number of [1, 2, 3, 4, 5, 6]) {
    // Each photo gets a `uri` of its own, since `PhotoSection` uses it as the key.
    phone.photos.take.mockResolvedValue({ ...photo, uri: `file:///tmp/${number}.jpg` });
    // The pattern fits both titles of the button, "Take a photo" and "Take another photo".
    await press(/^Take a/);
  }
  expect(screen.getAllByRole("button", { name: /^Remove photo/ })).toHaveLength(6);
});

test("who has no address adds one first", async () => {
  const server = fakeServer({ "return_item/create": { return_item_nr: "R1" } });
  const { navigator } = await fill(null);
  submit();
  const [map] = navigator.showModal.mock.calls[0] as [
    { screen: string; passProps: { onCreateAddress: (addresses: object[], id: number) => void } },
  ];
  expect(map.screen).toBe("zarn.AddressMapScreen");
  // The new address is found by its id, here 1, and not by its place: the entry with id 5 comes
  // first.
  act(() => map.passProps.onCreateAddress([{ id: 5 }, address], 1));
  // The reply is needed only from here on, because the first press opened the map and uploaded
  // nothing. Adding an address doesn't send the return, so the customer presses again.
  server.replies["get-signed-url"] = { signed_urls: [storage] };
  submit();
  await waitFor(() => expect(navigator.push).toHaveBeenCalledOnce());
  expect(server.bodies).toContainEqual(expect.objectContaining({ addressCode: "A1" }));
});
