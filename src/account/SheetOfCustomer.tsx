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

/**
 * A sheet of what only customers have. Whom the server has forgotten signs in, and goes on with it. Screens open beneath
 * sheets: this one makes way until the sign-in has closed.
 */
export function SheetOfCustomer({ navigator, children }: Props) {
  /** How many modals were open before the sign-in; nothing while the sheet is there. */
  const [modalsBefore, setModalsBefore] = useState<number>();
  const isAway = modalsBefore !== undefined;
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
  const renderGuest = (signIn: () => void) =>
    isAway ? null : (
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
  return (
    <OfCustomer navigator={navigator} isHidden={isAway} renderGuest={renderGuest}>
      {children}
    </OfCustomer>
  );
}
