/*
 * Shows a sheet that explains the trade-in one step at a time, with steps from the server or, if
 * there are none, a short text of its own. The index picks the step and moves only forward,
 * through the main button, which on the last step closes the sheet instead. Skipping and starting
 * both end in finish, and the caller hears of it only when the sheet reports that it is dismissed.
 */
import { useRef, useState } from "react";
import { View } from "react-native";
import { useAPI } from "../../api/useAPI";
import { I18n } from "../../i18n/I18n";
import { Image } from "../../kit/Image";
import { Loader } from "../../kit/Loader";
import { Overlay, type OverlayHandle } from "../../kit/Overlay";
import { PrimaryButton } from "../../kit/PrimaryButton";
import { Text } from "../../kit/Text";
import type { ScreenProps } from "../../navigation/screens";
import { ScreenState } from "../../store/states";
import { ThemeManager } from "../../theme/ThemeManager";
import { present } from "../../utils/present";
import type { Purchase } from "../TradeInData";
import { TradeInService } from "../TradeInService";
import { wire } from "../wire";
import { styles } from "./styles";

export interface TradeInAssistantProps extends ScreenProps, Purchase {
  /** The customer knows how it works, or does without. The sheet has gone by then. */
  onAssistantDone: () => void;
}

/** Tells how a trade-in works, step by step. */
export function TradeInAssistant({ navigator, onAssistantDone }: TradeInAssistantProps) {
  const [data, state] = useAPI(TradeInService.tradeInAssistant, undefined);
  const [index, setIndex] = useState(0);
  const sheet = useRef<OverlayHandle>(null);
  // A ref, so that onDismiss sees the new value at once, without a render in between. It stays
  // false when the sheet is dismissed in another way, and then onAssistantDone is not called.
  const isDone = useRef(false);
  const steps = present(data && wire.stepsIn(data));
  const step = steps[index];
  // With three steps only index 2 is the last. An empty list counts as last too, since 0 >= -1, so
  // the customer gets the start button and no skip button.
  const isLast = index >= steps.length - 1;

  // The mark has to be set before the sheet closes, because onDismiss reads it.
  const finish = () => {
    isDone.current = true;
    sheet.current?.close(true);
  };
  // Only LOADING has a view of its own. In every other state the presence of a step decides, so a
  // request that fails and leaves no steps still ends in the short text with a way on, not in an
  // error.
  return (
    <Overlay
      ref={sheet}
      navigator={navigator}
      accessibilityLabel={I18n.t("trade_in_how_it_works")}
      onDismiss={() => isDone.current && onAssistantDone()}
      contentContainerStyle={styles.sheet}
    >
      {() => (
        <>
          <View accessibilityLiveRegion="polite" style={styles.step}>
            {state === ScreenState.LOADING ? (
              <Loader style={styles.loader} />
            ) : (
              <>
                {step ? (
                  <View style={styles.number}>
                    <Text style={styles.digit}>{I18n.toNumber(index + 1, { precision: 0 })}</Text>
                  </View>
                ) : (
                  <Image source={ThemeManager.icons.tradeInPDPIcon()} style={styles.icon} />
                )}
                <Text allowFontScaling accessibilityRole="header" style={styles.title}>
                  {step ? step.title : I18n.t("trade_in_how_it_works")}
                </Text>
                <Text allowFontScaling style={styles.description}>
                  {step ? step.description : I18n.t("trade_in_in_short")}
                </Text>
              </>
            )}
          </View>
          <View style={styles.dots}>
            {steps.map(({ title }, position) => (
              <View key={title} style={[styles.dot, position === index && styles.current]} />
            ))}
          </View>
          {isLast ? null : (
            <PrimaryButton
              isOutlined
              title={I18n.t("trade_in_skip")}
              onPress={finish}
              style={styles.button}
              textStyle={styles.label}
            />
          )}
          <PrimaryButton
            title={I18n.t(isLast ? "trade_in_start" : "trade_in_next")}
            onPress={isLast ? finish : () => setIndex(index + 1)}
            style={styles.button}
            textStyle={styles.label}
          />
        </>
      )}
    </Overlay>
  );
}
