import { act, fireEvent, render, screen, waitFor } from "@testing-library/react";
import { Alert } from "react-native";
import { beforeEach, expect, test, vi } from "vitest";
import { providePlatform } from "../../../platform";
import { fakeNavigator } from "../../../shell/testing/fakeNavigator";
import { fakeServer, Refused, silence } from "../../../shell/testing/fakeServer";
import { fakePlatform } from "../../../shell/testing/fakes";
import { texts } from "../../app/texts";
import { I18n } from "../../i18n/I18n";
import { PickupSection } from "./PickupSection";
import { ReturnDetailsScreen } from "./ReturnDetailsScreen";

const alert = vi.spyOn(Alert, "alert").mockImplementation(() => undefined);
const details = (code: string, more = {}) => ({
  data: { returnItemNr: "R1", status: { code, displayName: `It is ${code}` }, ...more },
});

beforeEach(() => {
  providePlatform(fakePlatform());
  I18n.configure(...texts);
  alert.mockClear();
});

async function open(replies: Record<string, unknown>) {
  const server = fakeServer({ "details/R1": details("submitted"), ...replies });
  const props = { navigator: fakeNavigator(), returnNumber: "R1", onCancelReturn: vi.fn() };
  render(<ReturnDetailsScreen componentId="return" {...props} />);
  await screen.findByText("It is submitted");
  return { server, ...props };
}

/** Presses the button, and the answer to the question that follows. */
async function cancel(answer: "no" | "yes") {
  fireEvent.click(screen.getByRole("button", { name: "Cancel the return" }));
  const buttons = alert.mock.calls.at(-1)?.[2];
  alert.mockClear();
  await act(async () => buttons?.[answer === "yes" ? 1 : 0]?.onPress?.());
}

test("a return is cancelled only after a yes", async () => {
  const { server, onCancelReturn } = await open({});
  await cancel("no");
  expect(server.asked).toHaveLength(1);
  server.replies["details/R1"] = details("cancelled");
  await cancel("yes");
  await screen.findByText("It is cancelled");
  expect(server.bodies).toContainEqual({ returnItemNr: "R1" });
  expect(onCancelReturn).toHaveBeenCalledOnce();
});

test.each([
  ["the driver has been", new Refused("Too late"), "approved", false],
  ["the answer is lost, and it is cancelled", silence, "cancelled", true],
  ["the request is lost", silence, "submitted", false],
])("where %s, the screen says how it stands", async (_case, answer, state, isCancelled) => {
  const { server, onCancelReturn } = await open({ "return_item/cancel": answer });
  server.replies["details/R1"] = details(state);
  await cancel("yes");
  await screen.findByText(`It is ${state}`);
  await waitFor(() => expect(alert).toHaveBeenCalledTimes(isCancelled ? 0 : 1));
  expect(onCancelReturn).toHaveBeenCalledTimes(isCancelled ? 1 : 0);
});

test("nothing is drawn for a pick-up of which nothing is said", () => {
  const { container } = render(<PickupSection pickupArranged={{}} openTrackingRequestTimeline={undefined} />);
  expect(container.innerHTML).toBe("");
});

test("a pick-up without a title, unread messages and a credit note that is no web address", async () => {
  const more = { pickupArranged: { pickupArrangedDesc: "Tomorrow" }, creditNoteUrl: "javascript:alert(1)" };
  const hollow = { numberOfUnreadMessages: 2, answers: null, pickupAddress: { address: null } };
  await open({ "details/R1": details("submitted", { ...more, ...hollow }) });
  for (const text of ["Tomorrow", "You have a new message", "2"])
    expect(screen.getByText(text)).toBeDefined();
  expect(screen.queryByText("Credit note")).toBeNull();
  expect(screen.queryByText("Pick-up address")).toBeNull();
  expect(screen.queryByText(/^Requested on/)).toBeNull();
});
