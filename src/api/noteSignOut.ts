import { CustomerActions } from "../account/CustomerActions";
import { appStore } from "../store/appStore";
import { CustomerState } from "../store/states";

/** So long a refusal stands for itself, once the server has said that it knows the customer. */
const UNTIL_ASKED_AGAIN = 60_000;

/** What the server has refused although it knows the customer, and when it said so. */
const refused = new Map<string, number>();

/** Any refusal may mean that the server has forgotten the customer. `OfCustomer` then lets them sign in again. */
export function noteSignOut(failure: unknown): void {
  const { config, response } = (failure ?? {}) as {
    config?: { url?: string };
    response?: { status?: number };
  };
  const path = config?.url?.replace(/\?.*/, "") ?? "";
  if (response?.status !== 401 || path.endsWith("customer/get")) return;
  const { status, isLoading } = appStore.getState()?.customer ?? {};
  if (status === CustomerState.SIGNED_IN) {
    if (Date.now() - (refused.get(path) ?? 0) < UNTIL_ASKED_AGAIN) return;
    appStore.dispatch(CustomerActions.checkSession(() => refused.set(path, Date.now())));
  } else if (status !== CustomerState.SIGNED_OUT && !isLoading) {
    appStore.dispatch(CustomerActions.getCustomer());
  }
}
