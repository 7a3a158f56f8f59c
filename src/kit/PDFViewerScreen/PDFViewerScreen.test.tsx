/*
 * Runs the PDF screen against a fake platform and checks which requests reach the file service.
 * Where a document can be loaded, the first request fails, the button loads it again, and the
 * saved file is shared. Where too little is known, no request is made.
 */
import { fireEvent, render, screen, waitFor } from "@testing-library/react";
import { expect, test } from "vitest";
import { providePlatform } from "../../../platform";
import { fakeNavigator } from "../../../shell/testing/fakeNavigator";
import { fakeAnswer, fakePlatform } from "../../../shell/testing/fakes";
import { PDFViewerScreen } from "./PDFViewerScreen";

const url = "https://docs.example/a";
const tokenService = async () => ({ data: { invoice_token: "T2" } });

/**
 * The first fetch is answered with 404, so a screen that loads something ends in its error state
 * first; later fetches get the fake's own answer.
 */
function open(props: Partial<Parameters<typeof PDFViewerScreen>[0]>) {
  const phone = fakePlatform();
  providePlatform(phone);
  phone.files.fetch.mockResolvedValueOnce(fakeAnswer({ status: 404 }));
  render(<PDFViewerScreen componentId="1" navigator={fakeNavigator()} {...props} />);
  return phone;
}

test.each([
  ["a document", { url }, { method: "GET", url }],
  ["an invoice", { url, isInvoice: true, token: "T1" }, { method: "POST", url, body: '{"token":"T1"}' }],
  ["an invoice whose token is asked for", { tokenService }, { method: "POST", body: '{"token":"T2"}' }],
])("%s that the server lacks can be tried again, and then shared", async (_name, props, request) => {
  const phone = open(props);
  fireEvent.click(await screen.findByRole("button"));
  fireEvent.click(await screen.findByText("share"));
  // The retry must send the same request again, and the shared address must be the path that the
  // second one saved to.
  expect(phone.files.fetch.mock.calls.map(([sent]) => sent)).toMatchObject([request, request]);
  await waitFor(() => expect(phone.sharing.open).toHaveBeenCalledOnce());
  const [, options] = phone.files.fetch.mock.calls[1] ?? [];
  expect(phone.sharing.open.mock.calls[0]?.[0].url).toBe(`file://${options?.path}`);
});

test.each([
  ["no address", {}],
  ["an invoice without its token", { url, isInvoice: true }],
])("%s loads nothing", (_name, props) => {
  // Without a token service it is decided at once whether there is something to load, so the
  // absence of a call can be checked right after rendering.
  expect(open(props).files.fetch).not.toHaveBeenCalled();
});
