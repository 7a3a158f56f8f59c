import { CustomerActions } from "../account/CustomerActions";
import { appStore } from "../store/appStore";
import { CustomerState } from "../store/states";

/** The server may have forgotten the customer in the middle of something. `OfCustomer` then lets them sign in again. */
export function noteSignOut(failure: unknown): void {
  const { response } = (failure ?? {}) as { response?: { status?: number } };
  if (response?.status !== 401 || appStore.getState()?.customer.status === CustomerState.SIGNED_OUT) return;
  appStore.dispatch(CustomerActions.getCustomer());
}
