import { useEffect, useEffectEvent, useRef, useState } from "react";
import { AddressActions } from "../../address/AddressActions";
import type { AddressData } from "../../address/AddressData";
import { getSelectedAddress } from "../../address/getSelectedAddress";
import type { ScreenNavigator } from "../../navigation/ScreenNavigator";
import { useAppDispatch, useAppSelector } from "../../store/AppHooks";
import { ScreenState } from "../../store/states";
import { CheckoutService } from "../CheckoutService";
import type { EditSession } from "../SessionEdits";

/** Where the session's order goes. */
export function useDeliveryAddress(navigator: ScreenNavigator, edit: EditSession) {
  const dispatch = useAppDispatch();
  const addresses = useAppSelector((store) => store.address.addresses);
  const [chosenId, setChosenId] = useState<AddressData["id"]>();
  const address = getSelectedAddress(addresses, chosenId);
  /** The key of the one that the session has. */
  const known = useRef(address.addressKey);

  const changeAddress = (id: AddressData["id"], latest: readonly AddressData[]) => {
    const addressKey = latest.find((one) => one.id === id)?.addressKey;
    if (!addressKey) return;
    edit(async () => {
      const answer = await CheckoutService.setAddress({ addressKey });
      known.current = addressKey;
      setChosenId(id);
      // The next checkout starts from what the book says.
      dispatch(AddressActions.getAddresses());
      return answer;
    }, ScreenState.LOADING);
  };
  /** The book is loaded again, because only that says whether the phone number is verified now. */
  const confirmPhone = () =>
    void dispatch(AddressActions.getAddresses(undefined, (latest) => changeAddress(address.id, latest)));

  /** In the chooser an address can also be deleted or edited, and no other confirmed. */
  const compare = useEffectEvent(() => {
    if (address.addressKey !== known.current) changeAddress(address.id, addresses);
  });
  useEffect(() => {
    const subscription = navigator.onAppear(() => compare());
    return () => subscription.remove();
  }, [navigator]);
  return { address, changeAddress, confirmPhone };
}
