/*
 * Checks which place the button names when several are known: the selected address wins over the
 * pin, and the pin over the address book.
 */
import { screen } from "@testing-library/react";
import { expect, test } from "vitest";
import { fakeNavigator } from "../../../shell/testing/fakeNavigator";
import { show } from "../../../shell/testing/showScreen";
import { AddressActions } from "../../address/AddressActions";
import { WhoamiActions } from "../../marketplace/whoami";
import { GlobalInfo } from ".";

// Each row's places are spread into the zarn experience. The address book holds Al Ain in all
// three, so the first two also prove that it is passed over.
test.each([
  ["the selected address", { selectedAddress: { area: "Deira" }, selectedPin: { area: "Marina" } }, "Deira"],
  ["the pin, whatever the address book begins with", { selectedPin: { area: "Marina" } }, "Marina"],
  ["the address book's where there is no other", {}, "Al Ain"],
])("orders go to %s", async (_, places, name) => {
  await show(<GlobalInfo navigator={fakeNavigator()} />, {
    actions: [
      WhoamiActions.getWhoamiSuccess({ experiences: [{ name: "zarn", config: {}, ...places }] }),
      AddressActions.getAddressesSuccess([{ id: 1, area: "Al Ain" }]),
    ],
  });
  expect(screen.getByRole("button", { name: `Deliver to ${name}` })).toBeDefined();
});
