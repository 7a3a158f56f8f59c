import { useState } from "react";
import { AddressActions } from "../../address/AddressActions";
import type { AddressData } from "../../address/AddressData";
import { getSelectedAddress } from "../../address/getSelectedAddress";
import { useAppDispatch, useAppSelector } from "../../store/AppHooks";
import { ScreenState } from "../../store/states";
import { CheckoutService } from "../CheckoutService";
import type { EditSession } from "../SessionEdits";

/** Where the session's order goes. */
export function useDeliveryAddress(edit: EditSession) {
  const dispatch = useAppDispatch();
  const addresses = useAppSelector((store) => store.address.addresses);
  const [chosen, setChosen] = useState<AddressData>();
  const address = chosen ?? getSelectedAddress(addresses);

  const changeAddress = (id: AddressData["id"], latest: readonly AddressData[]) => {
    const next = latest.find((one) => one.id === id);
    const addressKey = next?.addressKey;
    if (!addressKey) return;
    edit(async () => {
      const answer = await CheckoutService.setAddress({ addressKey });
      setChosen(next);
      return answer;
    }, ScreenState.LOADING);
  };
  /** The book is loaded again, because only that says whether the phone number is verified now. */
  const confirmPhone = () =>
    void dispatch(AddressActions.getAddresses(undefined, (latest) => changeAddress(address.id, latest)));
  return { address, changeAddress, confirmPhone };
}
