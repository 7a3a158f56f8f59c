import { useState } from "react";
import { useAppSelector } from "../store/AppHooks";
import { CustomerState } from "../store/states";

/**
 * Who is here, or was until the server forgot them; nobody where a guest has come. What has the `id` as its `key` begins
 * anew for somebody else.
 */
export function useOwner() {
  const isGuest = useAppSelector(({ customer }) => customer.status === CustomerState.SIGNED_OUT);
  const id = useAppSelector(({ customer }) => customer.id);
  const [owner, setOwner] = useState(isGuest ? undefined : { id });
  if (!isGuest && (!owner || owner.id !== id)) setOwner({ id });
  return owner;
}
