import { type ReactNode, useEffect, useEffectEvent, useRef } from "react";
import { View } from "react-native";
import { FeedbackView } from "../kit/FeedbackView";
import { Overlay, useSheet } from "../kit/Overlay";
import type { ScreenNavigator } from "../navigation/ScreenNavigator";
import { ScreenState } from "../store/states";
import { present } from "../utils/present";
import { useIsHere } from "../utils/useIsHere";
import { ctas } from "./ctas";
import { styles } from "./styles";
import type { VIPOffer, VIPTouchpointButton } from "./TouchpointPages";
import { useSubscriptionEnd } from "./useSubscriptionEnd";
import { VIPSubscriptionButton } from "./VIPSubscriptionButton";

interface Props {
  navigator: ScreenNavigator;
  screenState: ScreenState;
  changeScreenState: (state: ScreenState) => void;
  errorView?: { message: string; buttonAction: () => void };
  /** What the server offers here, of which only ways to join are shown. */
  offer: VIPOffer & { buttons?: readonly VIPTouchpointButton[]; footerNote?: string };
  eventType: string;
  /** Keeps the card for the next screen, unless the bank has agreed to it before. */
  ignoreUnverifiedCards?: boolean;
  /** Brings the sheet back once the customer has said what was missing. */
  reopenCallback?: () => void;
  /** The sheet has left, in whatever way. */
  onClosed?: () => void;
  children: ReactNode;
  /** Other ways on, beneath those to join. They close the sheet first. */
  renderMore?: (leaveFor: (open: () => void) => void, close: () => void) => ReactNode;
}

/** A sheet that offers the membership, and where it can be joined at once. */
export function JoinSheet(props: Props) {
  const { navigator, screenState, offer, reopenCallback, ignoreUnverifiedCards, renderMore } = props;
  const { sheet, close, leaveFor } = useSheet();
  const isHere = useIsHere();
  const hasClosed = useRef(false);
  const leave = () => {
    if (hasClosed.current || !isHere()) return;
    hasClosed.current = true;
    close();
  };
  const tellClosed = useEffectEvent(() => props.onClosed?.());
  useEffect(() => () => tellClosed(), []);
  const { onSuccess, onFailure } = useSubscriptionEnd(leave);
  const ways = present(offer.buttons).filter(({ cta }) => cta === ctas.create);
  return (
    <Overlay
      {...sheet}
      navigator={navigator}
      shouldHandleKeyboard
      isLoading={screenState === ScreenState.LOADING}
      contentContainerStyle={styles.sheet}
    >
      {() => (
        <FeedbackView
          state={screenState}
          errorView={props.errorView}
          offsetHeader="none"
          style={screenState === ScreenState.ERROR ? styles.sheetFailure : styles.sheetBody}
        >
          {() => (
            <View style={styles.sheetContent}>
              {props.children}
              {ways.length > 0 || renderMore ? (
                <View style={styles.rule}>
                  {ways.map(({ text }, index) => (
                    <VIPSubscriptionButton
                      key={index}
                      buttonTitle={text}
                      navigator={navigator}
                      planCode={offer.planCode}
                      isTrialValid={offer.isTrialValid}
                      defaultPaymentDetails={offer.defaultPaymentDetails}
                      footerNote={offer.footerNote}
                      eventType={props.eventType}
                      source="/zarnone"
                      ignoreUnverifiedCards={ignoreUnverifiedCards}
                      changeScreenState={props.changeScreenState}
                      closeOverlay={leave}
                      onSuccess={onSuccess}
                      onFailure={onFailure}
                      onVerifyRequiredInfo={() => reopenCallback?.()}
                    />
                  ))}
                  {renderMore?.(leaveFor, close)}
                </View>
              ) : null}
            </View>
          )}
        </FeedbackView>
      )}
    </Overlay>
  );
}
