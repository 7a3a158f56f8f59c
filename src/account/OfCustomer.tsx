import { Fragment, type ReactNode } from "react";
import { EmptyView } from "../kit/EmptyView";
import { ScreenView } from "../kit/ScreenView";
import type { ScreenNavigator } from "../navigation/ScreenNavigator";
import { useAppSelector } from "../store/AppHooks";
import { CustomerState } from "../store/states";
import { customerStatusHandler } from "./customerStatusHandler";

interface Props {
  navigator: ScreenNavigator;
  /** What guests see instead of the usual view. */
  renderGuest?: (signIn: () => void) => ReactNode;
  children: ReactNode;
}

/** A screen of what only customers have, which begins anew for each of them. Guests can sign in. */
export function OfCustomer({ navigator, renderGuest, children }: Props) {
  const status = useAppSelector(({ customer }) => customer.status);
  const id = useAppSelector(({ customer }) => customer.id);
  if (status !== CustomerState.SIGNED_OUT) return <Fragment key={id}>{children}</Fragment>;
  const signIn = () => customerStatusHandler(navigator, signIn, () => undefined);
  if (renderGuest) return renderGuest(signIn);
  return (
    <ScreenView>
      <EmptyView type="SIGN_IN_REQUIRED" buttonAction={signIn} />
    </ScreenView>
  );
}
