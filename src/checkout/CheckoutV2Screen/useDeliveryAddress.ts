import { useEffect, useEffectEvent, useState } from "react";
import { AddressActions } from "../../address/AddressActions";
import type { AddressData } from "../../address/AddressData";
import { AddressService } from "../../address/AddressService";
import { getFormattedAddresses } from "../../address/getFormattedAddresses";
import { getSelectedAddress } from "../../address/getSelectedAddress";
import { isRefusal } from "../../api/isRefusal";
import type { ScreenNavigator } from "../../navigation/ScreenNavigator";
import { useAppDispatch, useAppSelector } from "../../store/AppHooks";
import { ScreenState } from "../../store/states";
import { CheckoutService } from "../CheckoutService";
import { resolutionOf } from "../resolutions";
import type { EditSession } from "../SessionEdits";

/** Where the session's order goes. */
export function useDeliveryAddress(navigator: ScreenNavigator, edit: EditSession) {
  const dispatch = useAppDispatch();
  const addresses = useAppSelector((store) => store.address.addresses);
  const [chosenId, setChosenId] = useState<AddressData["id"]>();
  const address = getSelectedAddress(addresses, chosenId);
  /** The key of the one that the session has. Null where only the server can tell. */
  const [known, setKnown] = useState<string | null | undefined>(address.addressKey);

  const changeAddress = (id: AddressData["id"], latest: readonly AddressData[]) => {
    const addressKey = latest.find((one) => one.id === id)?.addressKey;
    if (!addressKey) return;
    edit(async () => {
      const answer = await CheckoutService.setAddress({ addressKey }).catch((error) => {
        if (!isRefusal(error) || resolutionOf(error)) setKnown(null);
        throw error;
      });
      setKnown(addressKey);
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
    if (known !== null && address.addressKey !== known) changeAddress(address.id, addresses);
  });
  useEffect(() => {
    const subscription = navigator.onAppear(() => compare());
    return () => subscription.remove();
  }, [navigator]);
  return {
    address,
    changeAddress,
    confirmPhone,
    /** Has the session take the address that is shown, where it may have another. */
    correctAddress: (): boolean => {
      const isUnsure = known === null && Boolean(address.addressKey);
      if (isUnsure) changeAddress(address.id, addresses);
      return isUnsure;
    },
    /** What kept the order from an address is settled: the book says where it goes now. */
    readAddress: async () => {
      if (known !== null) return;
      const answer = await AddressService.getAddresses();
      const latest = getFormattedAddresses(answer);
      dispatch(AddressActions.getAddressesSuccess(latest, answer.data.giftEnabled));
      setChosenId(undefined);
      setKnown(getSelectedAddress(latest).addressKey);
    },
  };
}
