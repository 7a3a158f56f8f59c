import { expect, test } from "vitest";
import { press, settle, showScreen } from "../../../shell/testing/showScreen";
import { CustomerActions } from "../../account/CustomerActions";
import { AddressActions } from "../../address/AddressActions";
import { GameCardsOrderDetailsScreen } from "./GameCardsOrderDetailsScreen";

test.each([
  ["leads to the payment", false, 1],
  ["leads nowhere once the map was closed", true, 0],
])("an address that the customer lacked %s", async (_, isClosed, payments) => {
  const { navigator } = await showScreen(
    GameCardsOrderDetailsScreen,
    { gameCard: { cardCode: "C1", price: 10 } },
    { actions: [CustomerActions.signInSuccess({ id: 1 }), AddressActions.getAddressesSuccess([])] },
  );
  await press("CONTINUE");
  const [map] = navigator.showModal.mock.lastCall as [
    { screen: string; passProps: { onCreateAddress: () => void } },
  ];
  expect(map.screen).toBe("zarn.AddressMapScreen");
  navigator.disappear();
  if (isClosed) navigator.appear();
  await settle(700);
  map.passProps.onCreateAddress();
  await settle();
  expect(navigator.push).toHaveBeenCalledTimes(payments);
});
