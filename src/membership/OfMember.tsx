/*
 * Puts its children behind `OfCustomer` and tells it what to draw for a guest: the header above an
 * empty view whose button runs the `signIn` that `OfCustomer` supplies.
 */
import type { ComponentProps, ReactNode } from "react";
import { OfCustomer } from "../account/OfCustomer";
import { EmptyView } from "../kit/EmptyView";
import { ScreenView } from "../kit/ScreenView";
import type { ScreenNavigator } from "../navigation/ScreenNavigator";
import { ScreenHeader } from "./ScreenHeader";

/**
 * The header's props are used in the guest view alone, so children have to draw their own header.
 */
interface Props extends ComponentProps<typeof ScreenHeader> {
  navigator: ScreenNavigator;
  children: ReactNode;
}

/** A page that only customers have. Guests sign in beneath the same header. */
export const OfMember = ({ navigator, children, ...header }: Props) => (
  <OfCustomer
    navigator={navigator}
    renderGuest={(signIn) => (
      <ScreenView offsetHeader="none">
        <ScreenHeader {...header} />
        <EmptyView type="SIGN_IN_REQUIRED" buttonAction={signIn} />
      </ScreenView>
    )}
  >
    {children}
  </OfCustomer>
);
