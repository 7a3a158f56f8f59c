/*
 * Returns the handler of the button, which checks at each press what still stands before the
 * payment: first the sign-in, then an address. A missing one opens its modal; otherwise
 * openPlacement runs.
 */
import { InitUtil } from "../../account/InitUtil";
import { getDefaultApiError } from "../../api/getDefaultApiError";
import { showGenericError } from "../../api/showGenericError";
import { closeModals } from "../../navigation/closeModals";
import type { ScreenNavigator } from "../../navigation/ScreenNavigator";
import { useAppSelector } from "../../store/AppHooks";
import { CustomerState, ScreenState } from "../../store/states";
import { AddressNote } from "./AddressNote";

/** Leads to the payment, for which customers have signed in and have an address. */
export function useProceed(navigator: ScreenNavigator, openPlacement: () => void): () => void {
  const status = useAppSelector(({ customer }) => customer.status);
  const hasCodeSignIn = useAppSelector(({ settings }) => settings.abTests.otp_login?.config?.enabled);

  // Takes the list from either source below, the one already loaded or the one just fetched.
  const goOn = (addresses: readonly object[]) => {
    if (addresses.length > 0) return openPlacement();
    void navigator.showModal({
      screen: "zarn.AddressMapScreen",
      passProps: {
        // The map and the form behind it are gone before the payment opens.
        onCreateAddress: () => void closeModals().then(openPlacement),
        noteComponent: () => <AddressNote />,
      },
    });
  };
  // Nothing is passed along to the sign-in, so the customer has to press again afterwards.
  return () => {
    if (status !== CustomerState.SIGNED_IN) {
      void navigator.showModal({
        screen: hasCodeSignIn ? "zarn.SingleLoginSignUpScreen" : "zarn.SignInScreen",
      });
    } else if (InitUtil.getAddressesStatus() === ScreenState.SUCCESS) {
      goOn(InitUtil.getAddresses());
    } else {
      // The addresses aren't loaded yet: goOn continues once they arrive, and a failure shows an
      // error and leaves the customer here.
      InitUtil.getAddressActions()?.getAddresses("", goOn, (error) =>
        showGenericError(getDefaultApiError(error)),
      );
    }
  };
}
