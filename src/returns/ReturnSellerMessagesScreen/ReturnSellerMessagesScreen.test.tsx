import { act, fireEvent, render, screen, waitFor } from "@testing-library/react";
import { Alert } from "react-native";
import { beforeEach, expect, test, vi } from "vitest";
import { providePlatform } from "../../../platform";
import { fakeNavigator } from "../../../shell/testing/fakeNavigator";
import { fakeServer, later, Refused } from "../../../shell/testing/fakeServer";
import { fakeAnswer, fakePlatform } from "../../../shell/testing/fakes";
import { texts } from "../../app/texts";
import { I18n } from "../../i18n/I18n";
import { ReturnSellerMessagesScreen } from "./ReturnSellerMessagesScreen";

const chat = {
  sellerName: "Noorvie",
  isReported: false,
  messages: [null, { type: "text", sender: "seller", content: "Hello <script>bad()</script><b>there</b>" }],
};
const upload = "https://photos.example/1";
let platform: ReturnType<typeof fakePlatform>;
const alert = vi.spyOn(Alert, "alert").mockImplementation(() => undefined);

beforeEach(() => {
  platform = fakePlatform();
  providePlatform(platform);
  I18n.configure(...texts);
  alert.mockClear();
});

async function open(replies: Record<string, unknown>) {
  const server = fakeServer({ "chat/R1": chat, "chat/get-signed-url": { url: upload }, ...replies });
  const resetMessagesCount = vi.fn();
  const navigator = fakeNavigator();
  const props = { componentId: "chat", navigator, returnNumber: "R1", resetMessagesCount };
  render(<ReturnSellerMessagesScreen {...props} />);
  await screen.findByText("Noorvie");
  return { server, resetMessagesCount, navigator };
}
const type = (text: string) => fireEvent.change(screen.getByRole("textbox"), { target: { value: text } });
const press = (name: string) => fireEvent.click(screen.getByRole("button", { name }));
const sent = (server: { asked: string[] }) => server.asked.filter((one) => one.endsWith("chat/send"));

test("a message is sent once, stays where it can't be sent, and the opener is told once", async () => {
  const reply = later();
  const { server, resetMessagesCount } = await open({ "chat/send": reply.reply });
  expect(document.body.textContent).not.toContain("bad()");
  expect(screen.getByRole("button", { name: "Send a photo" })).toBeTruthy();
  type("Hi");
  expect(screen.queryByRole("button", { name: "Send a photo" })).toBeNull();
  press("Send");
  press("Send");
  await act(async () => reply.answer(new Refused("Not now")));
  await waitFor(() => expect(alert).toHaveBeenCalledOnce());
  expect(sent(server)).toHaveLength(1);
  expect(screen.getByRole("textbox")).toHaveProperty("value", "Hi");

  server.replies["chat/send"] = {};
  press("Send");
  await waitFor(() => expect(screen.getByRole("textbox")).toHaveProperty("value", ""));
  await screen.findByText("Noorvie");
  expect(resetMessagesCount).toHaveBeenCalledOnce();
});

test("a photo opens once there is something to see", async () => {
  const messages = [...chat.messages, { type: "image", sender: "seller", content: "key" }];
  const view = later();
  const { navigator } = await open({ "chat/R1": { ...chat, messages }, "get-view-signed-url/": view.reply });
  press("Open the photo");
  expect(navigator.showModal).not.toHaveBeenCalled();
  await act(async () => view.answer({ url: upload }));
  press("Open the photo");
  expect(navigator.showModal).toHaveBeenCalledOnce();
});

test("a photo that the storage refuses is not sent as a message", async () => {
  const photo = { uri: "file:///tmp/a.jpg", type: "image/jpeg", fileName: "a.jpg", width: 1, height: 1 };
  platform.photos.take.mockResolvedValue(photo);
  platform.files.fetch.mockResolvedValueOnce(fakeAnswer({ status: 403 }));
  const { server } = await open({});
  press("Send a photo");
  await waitFor(() => expect(alert).toHaveBeenCalledOnce());
  expect(sent(server)).toHaveLength(0);

  press("Send a photo");
  await waitFor(() => expect(sent(server)).toHaveLength(1));
  expect(server.bodies).toContainEqual({ returnItemNr: "R1", content: upload, type: "image" });
});

test("a reported conversation can't be reported again, nor go on", async () => {
  const { server } = await open({});
  const buttons = () => platform.navigation.mergeOptions.mock.calls.at(-1)?.[1].topBar?.rightButtons;
  expect(buttons()).toHaveLength(1);
  server.replies["chat/R1"] = { ...chat, isReported: true };
  type("Hi");
  press("Send");
  await waitFor(() => expect(buttons()).toEqual([]));
  expect(screen.queryByRole("textbox")).toBeNull();
});
