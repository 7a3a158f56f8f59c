/*
 * Follows review photos from the picker to the storage. The first half checks which picked photos
 * the options screen hands over and what it complains about. The second half calls the uploader
 * directly, with a fake server giving out signed addresses and a fake platform taking the files.
 * An upload counts as a whole or not at all.
 */
import { Alert } from "react-native";
import { beforeEach, expect, test, vi } from "vitest";
import { type PickedPhoto, providePlatform } from "../../platform";
import { fakeServer } from "../../shell/testing/fakeServer";
import { fakeAnswer, fakePlatform } from "../../shell/testing/fakes";
import { press, showScreen } from "../../shell/testing/showScreen";
import ImageUploadOptionsScreen from "./ImageUploadOptionsScreen";
import { uploadImagesAndGetSignedUrls } from "./ReviewImageUploader";

const alert = vi.spyOn(Alert, "alert").mockImplementation(() => undefined);
beforeEach(() => void alert.mockClear());

/**
 * The defaults pass the checks, so a test names just the property that it is about.
 */
const photo = (uri: string, more: Partial<PickedPhoto> = {}): PickedPhoto => ({
  uri,
  fileName: "image.jpg",
  type: "image/jpeg",
  fileSize: 1000,
  width: 1,
  height: 1,
  ...more,
});

// The last column lists the expected complaints. 5,000,000 bytes still pass and 5,000,001 don't.
// The large GIF gets one complaint, about its size, as that is checked ahead of the kind.
test.each<[string, Partial<PickedPhoto>, string[]]>([
  ["a photo of exactly five million bytes", { fileSize: 5_000_000 }, []],
  ["one without a size", { fileSize: undefined, type: "image/HEIF" }, []],
  ["one that is too large, whatever it is", { fileSize: 5_000_001, type: "image/gif" }, ["too large"]],
  ["one of another kind", { type: "image/heic" }, ["can't be used"]],
])("of the library: %s", async (_name, more, complaints) => {
  const phone = fakePlatform();
  const onSuccess = vi.fn();
  const good = photo("good");
  const chosen = photo("chosen", more);
  // Three photos come back although the limit is 2, as a picker may ignore the limit.
  phone.photos.pickSeveral.mockResolvedValue([good, chosen, photo("beyond the limit")]);
  await showScreen(ImageUploadOptionsScreen, { selectionLimit: 2, onSuccess }, { phone });
  await press("CHOOSE FROM YOUR PHOTOS");
  // The limit applies before the checks: when the second photo is refused, the third doesn't move
  // up into its place.
  expect(onSuccess).toHaveBeenCalledExactlyOnceWith(complaints.length ? [good] : [good, chosen]);
  expect(alert.mock.calls.map(([title]) => title)).toEqual(
    complaints.map((end) => expect.stringContaining(end)),
  );
});

test("a cancelled camera hands over nothing, a cancelled library doesn't answer", async () => {
  const onSuccess = vi.fn();
  await showScreen(ImageUploadOptionsScreen, { selectionLimit: 2, onSuccess });
  await press("CHOOSE FROM YOUR PHOTOS");
  expect(onSuccess).not.toHaveBeenCalled();
  await press("TAKE A PHOTO");
  // The earlier cancelled library made no call, so this empty list comes from the camera alone.
  expect(onSuccess).toHaveBeenCalledExactlyOnceWith([]);
});

const address = (filename: string, signedUrl: string) => ({ filename, signedUrl });

/**
 * The platform has to be provided before the uploader runs, since the files go out through it. A
 * rejection becomes "failed", so that tests can compare it like any other result.
 */
async function upload(photos: PickedPhoto[], signedUrls: unknown, status = 200) {
  const phone = fakePlatform();
  phone.files.fetch.mockResolvedValue(fakeAnswer({ status }));
  providePlatform(phone);
  const server = fakeServer({ "get-signed-url": { signedUrls } });
  const addresses = await uploadImagesAndGetSignedUrls(photos).catch(() => "failed");
  const sent = phone.files.fetch.mock.calls.map(([{ url, body }]) => [
    url,
    typeof body === "object" && body.filePath,
  ]);
  return { addresses, sent, server };
}

test("two photos of one name go to an address each, in the order of the answer", async () => {
  const photos = [photo("file:///a"), photo("file:///b", { fileName: "b.png" }), photo("file:///c")];
  // Addresses are matched by file name, and each is used once: u1 goes to b.png, u2 to the first
  // image.jpg and u3 to the second.
  const signed = [address("b.png", "u1"), address("image.jpg", "u2"), address("image.jpg", "u3")];
  const { addresses, sent, server } = await upload(photos, signed);
  expect(addresses).toEqual(["u1", "u2", "u3"]);
  expect(sent).toEqual([
    ["u1", "/b"],
    ["u2", "/a"],
    ["u3", "/c"],
  ]);
  expect(server.bodies).toEqual([{ count: 3, files: ["image.jpg", "b.png", "image.jpg"] }]);
});

// In the third row the counts agree but no address carries the second photo's name; counting alone
// wouldn't notice.
test.each([
  ["no addresses", undefined, 200],
  ["fewer addresses than photos", [address("image.jpg", "u1")], 200],
  ["the address of another photo", [address("image.jpg", "u1"), address("x", "u2")], 200],
  ["a storage that refuses", [address("image.jpg", "u1"), address("image.jpg", "u2")], 403],
])("with %s nothing counts as uploaded", async (_name, signed, status) => {
  expect((await upload([photo("a"), photo("b")], signed, status)).addresses).toBe("failed");
});

test("without photos nothing is asked", async () => {
  const { addresses, server } = await upload([], []);
  expect([addresses, server.asked]).toEqual([[], []]);
});
