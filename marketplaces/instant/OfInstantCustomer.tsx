import type { ComponentProps, ReactNode } from "react";
import { OfCustomer } from "../../src/account/OfCustomer";
import { EmptyView } from "../../src/kit/EmptyView";
import { ScreenView } from "../../src/kit/ScreenView";
import type { ScreenNavigator } from "../../src/navigation/ScreenNavigator";
import { InstantModalHeader } from "./InstantModalHeader";

interface Props extends Pick<ComponentProps<typeof InstantModalHeader>, "title" | "onClose" | "isPushed"> {
  navigator: ScreenNavigator;
  children: ReactNode;
}

/** Of a screen without a top bar that shows what only customers have: guests sign in beneath a header of its own. */
export const OfInstantCustomer = ({ navigator, children, ...header }: Props) => (
  <OfCustomer
    navigator={navigator}
    renderGuest={(signIn) => (
      <ScreenView offsetHeader="statusbar">
        <InstantModalHeader {...header} />
        <EmptyView type="SIGN_IN_REQUIRED" buttonAction={signIn} />
      </ScreenView>
    )}
  >
    {children}
  </OfCustomer>
);
