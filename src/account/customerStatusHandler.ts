import { getDefaultApiError } from "../api/getDefaultApiError";
import { showGenericError } from "../api/showGenericError";
import type { ScreenNavigator } from "../navigation/ScreenNavigator";
import { appStore } from "../store/appStore";
import { CustomerState } from "../store/states";
import { CustomerActions } from "./CustomerActions";

/**
 * Lets only signed-in customers through; others are asked to sign in first, and `onSuccess` follows. While nobody
 * knows who is there, the server is asked: `retry` then starts over, usually by calling this once more.
 */
export function customerStatusHandler(
  navigator: ScreenNavigator,
  retry: () => void,
  onSuccess: () => void,
): void {
  const state = appStore.getState();
  if (!state) return;
  const { status } = state.customer;
  if (status === CustomerState.SIGNED_IN) {
    onSuccess();
  } else if (status === CustomerState.UNKNOWN || status === CustomerState.ERROR) {
    appStore.dispatch(
      CustomerActions.getCustomer(
        () => retry(),
        (error) => showGenericError(getDefaultApiError(error)),
      ),
    );
  } else {
    const isCodeSignIn = !!state.settings.abTests.otp_login?.config?.enabled;
    void navigator.showModal({
      screen: isCodeSignIn ? "zarn.SingleLoginSignUpScreen" : "zarn.SignInScreen",
      passProps: { onSuccess },
    });
  }
}
