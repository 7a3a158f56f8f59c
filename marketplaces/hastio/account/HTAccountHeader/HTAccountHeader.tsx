/*
 * Draws the header row: a way back or a closing cross, the title, and one extra at the end. That
 * extra is the remaining time, a chat link or the logo, depending on the props.
 */
import { useEffect } from "react";
import { View } from "react-native";
import { I18n } from "../../../../src/i18n/I18n";
import { Image } from "../../../../src/kit/Image";
import { Text } from "../../../../src/kit/Text";
import { Touchable } from "../../../../src/kit/Touchable";
import type { ScreenNavigator } from "../../../../src/navigation/ScreenNavigator";
import { useTimeToAnswer } from "../../orders/useTimeToAnswer";
import { Icons } from "../../theme/Icons";
import { ChatLink } from "../ChatLink";
import { HTZendeskChat } from "../HTZendeskChat";
import { styles } from "./styles";

export interface HTAccountHeaderProps {
  navigator: ScreenNavigator;
  title: string;
  /** Makes the way back a cross. */
  onClose?: () => void;
  showTimer?: boolean;
  /** Until when the timer runs, in UTC. */
  expiredAt?: string;
  chatSupport?: boolean;
  /** What the chat is about. */
  orderNr?: string;
}

/**
 * A component of its own, so that the countdown hook runs only while a timer is shown; the header
 * itself couldn't call it conditionally.
 */
function TimerView({ expiredAt }: { expiredAt?: string }) {
  const left = useTimeToAnswer(expiredAt);
  return (
    <View style={styles.end}>
      <Image source={Icons.timer()} style={styles.icon} />
      <View>
        <Text style={styles.time}>{left}</Text>
        <Text style={styles.remaining}>{I18n.t("ht_order_remaining")}</Text>
      </View>
    </View>
  );
}

/** The top of the screens around the account and its orders. */
export function HTAccountHeader(props: HTAccountHeaderProps) {
  const { navigator, title, onClose, showTimer, expiredAt, chatSupport, orderNr } = props;
  // Passed as it is, so init is called without a receiver, and whatever it returned would be taken
  // as the effect's cleanup. It runs once per mounted header.
  useEffect(HTZendeskChat.init, []);
  const renderEnd = () => {
    // The order sets the priority: with both showTimer and chatSupport, the timer wins. The logo
    // is what remains when neither is set.
    if (showTimer) return <TimerView expiredAt={expiredAt} />;
    if (chatSupport) return <ChatLink orderNr={orderNr} />;
    return <Image source={Icons.hastioLogo()} style={styles.logo} />;
  };
  return (
    <View style={styles.header}>
      <Touchable
        accessibilityLabel={I18n.t(onClose ? "close" : "back")}
        onPress={() => (onClose ? onClose() : void navigator.pop())}
        style={styles.back}
      >
        <Image source={onClose ? Icons.overlayClose() : Icons.backButton()} style={styles.backIcon} />
      </Touchable>
      <Text accessibilityRole="header" numberOfLines={2} style={styles.title}>
        {title}
      </Text>
      {renderEnd()}
    </View>
  );
}
