/*
 * Drives the filing screen through a reload that changes what may be returned, with a fake server,
 * navigator and platform around the real reducer. Three items are chosen, the refund preference is
 * changed, and the list then comes back in two pages without one of them. The request handed to
 * address selection must hold just the two items still offered.
 */
import { act, fireEvent, render, screen, waitFor } from "@testing-library/react";
import { Provider } from "react-redux";
import { legacy_createStore } from "redux";
import { beforeEach, expect, test } from "vitest";
import { providePlatform } from "../../../platform";
import { fakeNavigator } from "../../../shell/testing/fakeNavigator";
import { fakeServer } from "../../../shell/testing/fakeServer";
import { fakePlatform } from "../../../shell/testing/fakes";
import { rootReducer } from "../../app/configureStore";
import { texts } from "../../app/texts";
import { I18n } from "../../i18n/I18n";
import { ReturnsFileScreen } from "./ReturnsFileScreen";

beforeEach(() => {
  providePlatform(fakePlatform());
  I18n.configure(...texts);
});

const reasonList = [{ code: "mind", name: "Changed my mind" }];
const item = (itemId: number) => ({ itemId, title: `Item ${itemId}`, reasonList });
const refundPref = { name: "Credits", displayMessage: "At once", link: "Change" };

test("after a new way of refund only what is still offered is filed, on whatever page it stands", async () => {
  // One answer for each request, in order: the first load, then both pages of the reload. Item 2
  // is missing from the reload, and item 3 stands on its second page.
  const pages = [
    { items: [item(1), item(2), item(3)], refundPref, totalPages: 1 },
    { items: [item(1)], refundPref, totalPages: 2 },
    { items: [item(3)], refundPref, totalPages: 2 },
  ];
  fakeServer({ returnable: () => pages.shift() });
  const navigator = fakeNavigator();
  // Reads the props of the latest call, so the test can act as the screen that was opened.
  const opened = <Props,>(open: (typeof navigator)["push"]) =>
    (open.mock.calls.at(-1)?.[0] as { passProps: Props } | undefined)?.passProps;
  render(
    <Provider store={legacy_createStore(rootReducer)}>
      <ReturnsFileScreen componentId="file" navigator={navigator} />
    </Provider>,
  );
  // Pressing an unchosen item opens the reason sheet; the item counts as chosen once onSelect has
  // run.
  const select = async (name: string) => {
    fireEvent.click(await screen.findByRole("checkbox", { name }));
    const sheet = opened<{ onSelect: (reason: object) => void }>(navigator.showOverlay);
    act(() => sheet?.onSelect(reasonList[0] ?? {}));
  };
  for (const name of ["Item 1", "Item 2", "Item 3"]) await select(name);

  fireEvent.click(screen.getByText("Change"));
  await act(async () => opened<{ onChange: () => void }>(navigator.push)?.onChange());
  // An empty queue proves that the second page was fetched without any scrolling.
  await waitFor(() => expect(pages).toHaveLength(0));
  await screen.findByText("Item 3");
  await act(async () => undefined);
  fireEvent.click(screen.getByRole("button", { name: "CONTINUE" }));
  opened<{ showAddressSelection: () => void }>(navigator.showOverlay)?.showAddressSelection();
  // The ids are strings although the server sent numbers, because the selection keeps them as
  // record keys.
  expect(opened<object>(navigator.push)).toMatchObject({ items: [{ itemId: "1" }, { itemId: "3" }] });
});
