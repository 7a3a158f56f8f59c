/*
 * Runs one transfer to a foreign host and one to the shop's own through a fake phone, then
 * compares what each hands to the phone's file transfer.
 */
import { expect, test } from "vitest";
import { providePlatform } from "../../platform";
import { fakePlatform } from "../../shell/testing/fakes";
import { setDeviceId } from "./defaultHeaders";
import { FetchBlob } from "./FetchBlob";

test("a file goes out with the headers of its sender, which only the shop learns", async () => {
  const phone = fakePlatform();
  providePlatform(phone);
  setDeviceId("device-1");
  const headers = { "Content-Type": "image/png", "X-Build": "1" };
  await FetchBlob.fetch("PUT", "https://photos.example/signed", headers, FetchBlob.wrap("/tmp/a.png"));
  await FetchBlob.config({ path: "/documents/a.pdf" }).fetch(
    "GET",
    "https://api-app.zarn.example/a",
    headers,
  );
  expect(phone.files.fetch.mock.calls).toMatchObject([
    [{ method: "PUT", headers, body: { filePath: "/tmp/a.png" } }, {}],
    [{ method: "GET", headers: { ...headers, "X-Device-ID": "device-1" } }, { path: "/documents/a.pdf" }],
  ]);
  // toMatchObject lets extra members pass, so the match above would hold even if X-Device-ID had
  // gone to the photo host. Only this exact comparison rules that out.
  expect(phone.files.fetch.mock.calls[0]?.[0].headers).toEqual(headers);
});
