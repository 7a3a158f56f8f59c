import { useRef } from "react";
import { useAppSelector } from "../store/AppHooks";
import { CustomerState } from "../store/states";

/**
 * Who is here, or was until the server forgot them; nobody where a guest has come. What has the `id` as its `key` begins
 * anew for somebody else.
 */
export function useOwner() {
  const isGuest = useAppSelector(({ customer }) => customer.status === CustomerState.SIGNED_OUT);
  const id = useAppSelector(({ customer }) => customer.id);
  const owner = useRef<{ id: typeof id }>(undefined);
  if (!isGuest) owner.current = { id };
  return owner.current;
}
