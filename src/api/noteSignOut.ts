import { CustomerActions } from "../account/CustomerActions";
import { appStore } from "../store/appStore";
import { CustomerState } from "../store/states";

/** What the server refuses although it knows the customer. It is asked about each of them once. */
const refused = new Set<string>();

/** The server may have forgotten the customer in the middle of something. `OfCustomer` then lets them sign in again. */
export function noteSignOut(failure: unknown): void {
  const { config, response } = (failure ?? {}) as {
    config?: { url?: string };
    response?: { status?: number };
  };
  const { status, isLoading } = appStore.getState()?.customer ?? {};
  const path = config?.url?.replace(/\?.*/, "") ?? "";
  if (response?.status !== 401 || status === CustomerState.SIGNED_OUT || isLoading || refused.has(path))
    return;
  refused.add(path);
  appStore.dispatch(
    CustomerActions.getCustomer(
      (customer) => !customer && refused.clear(),
      () => refused.delete(path),
    ),
  );
}
