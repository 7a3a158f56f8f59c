import { useEffect, useEffectEvent, useRef, useState } from "react";
import { platform } from "../../../platform";
import { AddressActions } from "../../address/AddressActions";
import type { AddressData } from "../../address/AddressData";
import { AddressService } from "../../address/AddressService";
import { getFormattedAddresses } from "../../address/getFormattedAddresses";
import { getSelectedAddress } from "../../address/getSelectedAddress";
import { isRefusal } from "../../api/isRefusal";
import { useLaterVisits } from "../../navigation/laterVisits";
import type { ScreenNavigator } from "../../navigation/ScreenNavigator";
import { useAppDispatch, useAppSelector } from "../../store/AppHooks";
import { ScreenState } from "../../store/states";
import { AddressTabType } from "../../store/statuses";
import { pause } from "../../utils/pause";
import { CheckoutService } from "../CheckoutService";
import { resolutionOf } from "../resolutions";
import type { EditSession } from "../SessionEdits";

/** How long the page waits for the address book. */
const PATIENCE = 3000;

/** Where the session's order goes. */
export function useDeliveryAddress(navigator: ScreenNavigator, edit: EditSession) {
  const dispatch = useAppDispatch();
  const addresses = useAppSelector((store) => store.address.addresses);
  const [chosenId, setChosenId] = useState<AddressData["id"]>();
  const address = getSelectedAddress(addresses, chosenId);
  /** Of the address that the session has taken last. */
  const [sessionKey, setSessionKey] = useState(address.addressKey);
  /** It may have taken another since: only the server can tell. */
  const [isDoubtful, setDoubtful] = useState(false);
  /** Ends with the book's answer, or without one. */
  const bookAnswer = useRef(Promise.resolve());
  /** What the book named right after the last choice here: some servers keep the session's address apart from it. */
  const namedKey = useRef<string>(undefined);
  const agreeOn = (addressKey: string | undefined) => {
    setSessionKey(addressKey);
    setDoubtful(false);
  };

  const follow = () => {
    const assumed = address.addressKey;
    bookAnswer.current = new Promise((end) => {
      const onAnswer = (latest: readonly AddressData[]) => {
        const { addressKey } = getSelectedAddress(latest);
        const isNews = chosenId === undefined || addressKey !== namedKey.current;
        if (isNews) setSessionKey((key) => (key === assumed ? addressKey : key));
        end();
      };
      dispatch(AddressActions.getAddresses(undefined, onAnswer, () => end()));
    });
  };
  const followFirst = useEffectEvent(follow);
  // The session takes the address that the server has: another phone may have chosen it meanwhile.
  useEffect(() => followFirst(), []);
  useLaterVisits(navigator, follow);

  const changeAddress = (id: AddressData["id"], latest: readonly AddressData[]) => {
    const addressKey = latest.find((one) => one.id === id)?.addressKey;
    if (!addressKey) return;
    edit(async () => {
      const answer = await CheckoutService.setAddress({ addressKey }).catch((error) => {
        if (!isRefusal(error) || resolutionOf(error)) setDoubtful(true);
        throw error;
      });
      agreeOn(addressKey);
      setChosenId(id);
      namedKey.current = undefined;
      // The next checkout starts from what the book says.
      dispatch(
        AddressActions.getAddresses(undefined, (named) => {
          namedKey.current = getSelectedAddress(named).addressKey;
        }),
      );
      return answer;
    }, ScreenState.LOADING);
  };
  const openAddresses = (tab: number) =>
    void navigator.showModal({
      screen: "zarn.AddressSelectScreen",
      passProps: {
        preSelectedAddressId: address.id,
        returnLatestAddressesOnVerify: true,
        trackingParams: { plx: "page_checkout" },
        initialActiveAddressTab: tab,
        onConfirmAddress: (id, latest) => {
          changeAddress(id, latest);
          platform.navigation.dismissAllModals().catch(() => undefined);
        },
      },
    });
  /** The book is loaded again, because only that says whether the phone number is verified now. */
  const confirmPhone = () =>
    void dispatch(AddressActions.getAddresses(undefined, (latest) => changeAddress(address.id, latest)));

  /** In the chooser an address can also be deleted or edited, and no other confirmed. */
  const compare = useEffectEvent(() => {
    if (!isDoubtful && address.addressKey !== sessionKey) changeAddress(address.id, addresses);
  });
  useEffect(() => {
    const subscription = navigator.onAppear(() => compare());
    return () => subscription.remove();
  }, [navigator]);
  return {
    address,
    changeAddress,
    openAddresses,
    confirmPhone,
    /** Until then the screen may show another address than the order would go to. */
    awaitBook: async () => {
      const isAnswered = await Promise.race([
        bookAnswer.current.then(() => true),
        pause(PATIENCE).then(() => false),
      ]);
      // The session can only be told an address that has a key.
      if (!isAnswered && address.addressKey) setDoubtful(true);
    },
    /** Has the session take the address that is shown, where it may have another. Without one the customer chooses. */
    correctAddress: (): boolean => {
      const isAgreed = !isDoubtful && address.addressKey === sessionKey;
      if (isAgreed) return false;
      if (address.addressKey) changeAddress(address.id, addresses);
      else openAddresses(AddressTabType.ADDRESSES);
      return true;
    },
    /** What kept the order from an address is settled: the book says where it goes now. */
    readAddress: async () => {
      if (!isDoubtful) return;
      const answer = await AddressService.getAddresses();
      const latest = getFormattedAddresses(answer);
      dispatch(AddressActions.getAddressesSuccess(latest, answer.data.giftEnabled));
      setChosenId(undefined);
      agreeOn(getSelectedAddress(latest).addressKey);
    },
  };
}
