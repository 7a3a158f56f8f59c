/*
 * Checks that pressing a return's document opens the PDF viewer with that document's address.
 */
import { expect, test } from "vitest";
import { press, showScreen } from "../../../shell/testing/showScreen";
import { ReturnsScreen } from "./ReturnsScreen";

test("a return leads to its papers", async () => {
  const documents = [{ name: "Credit note", url: "https://docs.example/1" }];
  // The answer holds one return with one document, so the link's name is unambiguous.
  const { navigator } = await showScreen(
    ReturnsScreen,
    {},
    { answers: { "v2/returns": { returns: [{ returnNr: "1", documents }] } } },
  );
  await press("Credit note", "link");
  expect(navigator.push.mock.lastCall).toMatchObject([
    { screen: "zarn.PDFViewerScreen", passProps: { url: "https://docs.example/1" } },
  ]);
});
