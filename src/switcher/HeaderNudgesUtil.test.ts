/*
 * Checks when HeaderNudgesUtil presents an invitation and what becomes of its callbacks. The
 * platform's showModal is a fake, so the tests count its calls and read the layout it was given.
 */
import { expect, test, vi } from "vitest";
import { providePlatform } from "../../platform";
import { fakePlatform } from "../../shell/testing/fakes";
import { HeaderNudgesUtil } from "./HeaderNudgesUtil";

test("an invitation shows until it was closed, and never into the marketplace the customer is in", () => {
  const phone = fakePlatform();
  providePlatform(phone);
  const { showModal } = phone.navigation;
  const nudge = (nudge_code: string) => ({ nudge_code, title: "", description: "" });
  // zarn's own invitation stands first, so food's arriving shows that the first was passed over
  // and didn't block the next.
  const whoami = {
    experiences: [
      { name: "zarn", config: {}, nudge: nudge("own") },
      { name: "food", config: {}, nudge: nudge("dinner") },
    ],
  };
  // Presenting it twice shows it twice, because showing alone doesn't count as closing.
  HeaderNudgesUtil.present(whoami);
  HeaderNudgesUtil.present(whoami);
  expect(showModal).toHaveBeenCalledTimes(2);
  const layout = showModal.mock.lastCall?.[0];
  const screen = layout && "stack" in layout ? layout.stack.children[0] : undefined;
  const props = screen && "component" in screen ? screen.component.passProps : undefined;
  expect(props).toMatchObject({ nudge: { experienceName: "food", data: { nudge_code: "dinner" } } });
  // Called by hand in place of the screen. The next present must then add no third call.
  (props as { onDismiss: () => void }).onDismiss();
  HeaderNudgesUtil.present(whoami);
  expect(showModal).toHaveBeenCalledTimes(2);
});

test("an invitation that doesn't come holds up nothing that waits behind it", async () => {
  const phone = fakePlatform();
  providePlatform(phone);
  phone.navigation.showModal.mockRejectedValue(new Error("offline"));
  const onDone = vi.fn();
  const nudge = { nudge_code: "lunch", title: "", description: "" };
  HeaderNudgesUtil.present({ experiences: [{ name: "food", config: {}, nudge }] }, onDone);
  // The rejection arrives asynchronously, so the check is repeated until onDone has been called.
  await vi.waitFor(() => expect(onDone).toHaveBeenCalledOnce());
});
