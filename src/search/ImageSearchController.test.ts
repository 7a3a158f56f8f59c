/*
 * Plays whole photo searches against a fake phone, with the alert, the crop screen and the upload
 * answering as scripted. `answerWith` and `onCropScreen` each prepare a single call, so they have
 * to run before `search`. One test follows a photo to its results, the other goes through the ways
 * in which a search ends early.
 */
import { Alert, type AlertButton } from "react-native";
import { beforeEach, expect, test, vi } from "vitest";
import { providePlatform } from "../../platform";
import { fakeNavigator } from "../../shell/testing/fakeNavigator";
import { type FakePlatform, fakePlatform } from "../../shell/testing/fakes";
import { ImageSearchController } from "./ImageSearchController";
import { ImageSearchService } from "./ImageSearchService";
import type { SearchImageCropScreenProps } from "./SearchImageCropScreen";

const photo = { uri: "file:///a.jpg", type: "image/jpeg", fileName: "a.jpg", width: 10, height: 10 };
/**
 * Made once for all tests, so `beforeEach` has to renew it; the reset also drops a choice that a
 * test prepared but didn't use.
 */
const alert = vi.spyOn(Alert, "alert");
const upload = vi.spyOn(ImageSearchService, "uploadImage");

let phone: FakePlatform;
let navigator: ReturnType<typeof fakeNavigator>;
let setLoader: ReturnType<typeof vi.fn<(isLoading: boolean) => void>>;

beforeEach(() => {
  phone = fakePlatform();
  providePlatform(phone);
  phone.photos.pick.mockResolvedValue(photo);
  navigator = fakeNavigator();
  setLoader = vi.fn();
  alert.mockReset();
  vi.spyOn(ImageSearchService, "getUploadUrl").mockResolvedValue({
    data: { url: "https://signed.example", imageId: "7" },
  } as never);
  // The controller refuses a status from 400 up, so 200 passes here and the 403 further down
  // doesn't.
  upload.mockResolvedValue({ info: () => ({ status: 200 }) } as never);
});

/**
 * Buttons are found by their text. A choice that matches none presses nothing, and the search
 * would then wait without end.
 */
const answerWith = (choice: string) =>
  alert.mockImplementationOnce((_title, _message, buttons: AlertButton[] = []) =>
    buttons.find(({ text }) => text === choice)?.onPress?.(),
  );
/** What the customer does on the crop screen. */
const onCropScreen = (act: (screen: SearchImageCropScreenProps) => Promise<void>) =>
  navigator.showModal.mockImplementationOnce(async (request) => {
    const { passProps } = request as { passProps: SearchImageCropScreenProps };
    // A refused upload rejects here. It is swallowed so that the screen still closes, and
    // `onClose` then reports that nothing was found.
    await act(passProps).catch(() => undefined);
    passProps.onClose();
  });
const search = () => ImageSearchController.onImageSearch({ isCropEnabled: true, setLoader, navigator });

test("the chosen part of a photo is sent, and its results open", async () => {
  answerWith("image_search_pick");
  onCropScreen((screen) => screen.search([1, 2, 3, 4]));
  await search();
  expect(upload).toHaveBeenCalledWith(photo, "https://signed.example");
  expect(navigator.push.mock.calls).toMatchObject([
    [{ passProps: { isImageSearch: true, imageId: "7", imageBox: [1, 2, 3, 4], asset: photo } }],
  ]);
  // Checks the order and the number of calls at once: on, then off, and nothing more.
  expect(setLoader.mock.calls.flat()).toEqual([true, false]);
});

test.each<[string, () => void]>([
  ["no photo is chosen", () => answerWith("alert_cancel")],
  [
    "the photos can't be opened",
    () => {
      // The rejection ends in the controller's `catch`, so `search` itself still resolves.
      phone.photos.pick.mockRejectedValue(new Error("denied"));
      answerWith("image_search_pick");
    },
  ],
  [
    "the camera may not be used",
    () => {
      // The camera would give a photo, so the blocked permission alone has to stop the search.
      phone.permissions.check.mockResolvedValue("blocked");
      phone.photos.take.mockResolvedValue(photo);
      answerWith("image_search_take");
    },
  ],
  [
    "the crop screen is left",
    () => {
      answerWith("image_search_pick");
      onCropScreen(async () => undefined);
    },
  ],
  [
    "the photo is refused",
    () => {
      upload.mockResolvedValue({ info: () => ({ status: 403 }) } as never);
      answerWith("image_search_pick");
      onCropScreen((screen) => screen.search());
    },
  ],
])("nothing opens and the button comes back when %s", async (_, prepare) => {
  // Run in here because `phone` is made anew before each test and doesn't exist yet when the table
  // is built.
  prepare();
  await search();
  expect(navigator.push).not.toHaveBeenCalled();
  expect(setLoader.mock.calls.flat()).toEqual([true, false]);
});
