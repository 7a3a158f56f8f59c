import { type ReactNode, useEffect, useState } from "react";
import { platform } from "../../platform";
import { EmptyView } from "../kit/EmptyView";
import { Overlay } from "../kit/Overlay";
import type { ScreenNavigator } from "../navigation/ScreenNavigator";
import { OfCustomer } from "./OfCustomer";

interface Props {
  navigator: ScreenNavigator;
  children: ReactNode;
}

/** A sheet of what only customers have. Whom the server has forgotten signs in, and goes on with it. */
export const SheetOfCustomer = ({ navigator, children }: Props) => (
  <OfCustomer
    navigator={navigator}
    renderGuest={(signIn) => <SignInSheet navigator={navigator} signIn={signIn} />}
  >
    {children}
  </OfCustomer>
);

/** Screens open beneath sheets: this one makes way until the sign-in has closed. */
function SignInSheet({ navigator, signIn }: { navigator: ScreenNavigator; signIn: () => void }) {
  /** How many modals were open before the sign-in; nothing while the sheet is there. */
  const [modalsBefore, setModalsBefore] = useState<number>();
  useEffect(() => {
    if (modalsBefore === undefined) return undefined;
    const { navigation } = platform;
    const takeTouches = (interceptTouchOutside: boolean) =>
      navigation.mergeOptions(navigator.componentId, { overlay: { interceptTouchOutside } });
    takeTouches(false);
    const subscription = navigation.onModalDismissed(() => {
      if (navigation.countModals() <= modalsBefore) setModalsBefore(undefined);
    });
    return () => {
      subscription.remove();
      takeTouches(true);
    };
  }, [navigator, modalsBefore]);
  if (modalsBefore !== undefined) return null;
  return (
    <Overlay navigator={navigator}>
      {() => (
        <EmptyView
          type="SIGN_IN_REQUIRED"
          buttonAction={() => {
            setModalsBefore(platform.navigation.countModals());
            signIn();
          }}
        />
      )}
    </Overlay>
  );
}
