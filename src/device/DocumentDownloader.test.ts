/*
 * Runs the downloader and the sharing of gift cards against a fake phone that is made anew for
 * each test. `answerWith` lets the fake fetch answer with a status and give back the path it was
 * told to save to, so a test can read the chosen file name from the result. Tests that need
 * Android switch the platform themselves, and it is set to iOS after each test.
 */
import { Platform } from "react-native";
import { afterEach, beforeEach, expect, test } from "vitest";
import { type FileAnswer, providePlatform } from "../../platform";
import { type FakePlatform, fakePlatform } from "../../shell/testing/fakes";
import { DocumentDownloader } from "./DocumentDownloader";
import { GiftCardsShareUtils } from "./GiftCardsShareUtils";

const { PDF, JPG, USDZ } = DocumentDownloader.extensions;
let phone: FakePlatform;

beforeEach(() => {
  phone = fakePlatform();
  providePlatform(phone);
});
afterEach(() => void Object.assign(Platform, { OS: "ios" }));

const answerWith = (status: number) =>
  phone.files.fetch.mockImplementation(
    async (_request, { path = "" } = {}): Promise<FileAnswer> => ({
      path: () => path,
      info: () => ({ status, headers: {} }),
      text: async () => "",
      base64: async () => "QQ==",
    }),
  );

const save = (kind: string) => DocumentDownloader.downloadDocument("https://www.zarn.example/a", kind);

test("a document takes the place of the last of its kind; pictures on Android are kept", async () => {
  answerWith(200);
  // Each save ends before the next begins, so the path of the PDF is free again and comes out the
  // same twice. An unknown kind has neither name nor extension, which leaves only the folder.
  const paths = [await save(PDF), await save(PDF), await save(JPG), await save(USDZ), await save(".txt")];
  expect(paths).toEqual([
    "/documents/zarn-doc-80038888.pdf",
    "/documents/zarn-doc-80038888.pdf",
    "/documents/zarn-doc-80038888.jpg",
    "/documents/zarn-ar-file-80038888.usdz",
    "/documents/",
  ]);
  Object.assign(Platform, { OS: "android" });
  expect(await save(PDF)).toBe(paths[0]);
  // The numbers are random from 1 to 1,000,000, so two of them are the same only about once in a
  // million runs.
  const pictures = [await save(JPG), await save(JPG)];
  expect(new Set(pictures).size).toBe(2);
  for (const path of pictures) expect(path).toMatch(/^\/pictures\/zarn-doc-80038888[1-9]\d*\.jpg$/);
});

test("a document that comes late doesn't take the place of a newer one", async () => {
  answerWith(200);
  // Both start before either has its answer, so the second finds the first path awaited and takes
  // the one that ends in `-2`.
  const [late, newer] = await Promise.all([save(PDF), save(PDF)]);
  expect(late).not.toBe(newer);
});

test("an invoice is asked for by its token, and a refusal is no document", async () => {
  answerWith(403);
  // The downloader rejects without a reason, so there is no error to match.
  await expect(DocumentDownloader.downloadInvoicePDF("T")).rejects.toBeUndefined();
  const [request, options] = phone.files.fetch.mock.lastCall ?? [];
  expect(request).toMatchObject({
    method: "POST",
    url: "https://api-app.zarn.example/_svc/com-documents/invoice-token-json",
    headers: { "content-type": "application/json" },
    body: '{"token":"T"}',
  });
  expect(phone.files.remove).toHaveBeenCalledWith(options?.path);
});

test.each([
  [200, "whatsapp"],
  [404, "nothing"],
  ["no answer", "sheet"],
] as const)("on Android a gift card whose picture answers %s is shared by %s", async (status, way) => {
  Object.assign(Platform, { OS: "android" });
  // Only a fetch that throws leads to the general sheet; a 404 is an answer and ends quietly.
  if (status === "no answer") phone.files.fetch.mockRejectedValue(new Error("Offline"));
  else answerWith(status);
  await GiftCardsShareUtils.shareViaWhatsApp("For you", "https://cdn.zarn.example/eid.jpg");
  expect(phone.sharing.openIn).toHaveBeenCalledTimes(way === "whatsapp" ? 1 : 0);
  expect(phone.sharing.open).toHaveBeenCalledTimes(way === "sheet" ? 1 : 0);
});
