import { Alert } from "react-native";
import { beforeEach, expect, test, vi } from "vitest";
import { providePlatform } from "../../platform";
import { type FakePlatform, fakePlatform } from "../../shell/testing/fakes";
import { DocumentDownloader } from "../device/DocumentDownloader";
import { I18n } from "../i18n/I18n";
import { ARViewManager } from "./ARViewManager";

const steps: string[] = [];
let phone: FakePlatform;

beforeEach(() => {
  steps.length = 0;
  phone = fakePlatform();
  providePlatform(phone);
  I18n._selectedLocale = "ar-sa";
  vi.spyOn(Alert, "alert").mockImplementation(() => void steps.push("alert"));
  vi.spyOn(DocumentDownloader, "downloadDocument").mockResolvedValue("/files/chair.usdz");
});

const show = () => ARViewManager.showARModel("https://cdn/chair", "/chair/p", () => steps.push("done"));

test("a model opens with the link of its product's page", async () => {
  show();
  await vi.waitFor(() => expect(steps).toEqual(["done"]));
  expect(phone.arViewer.openARModelFile.mock.calls).toEqual([
    ["/files/chair.usdz", expect.stringMatching(/^https:[^?]+example\/ar-sa\/chair\/p$/)],
  ]);
});

test.each([
  ["download", () => vi.mocked(DocumentDownloader.downloadDocument).mockRejectedValue(undefined)],
  ["viewer", () => phone.arViewer.openARModelFile.mockRejectedValue(new Error("No camera"))],
])("a failed %s is told once the opener has been freed", async (_, fail) => {
  fail();
  show();
  await vi.waitFor(() => expect(steps).toEqual(["done", "alert"]));
});
