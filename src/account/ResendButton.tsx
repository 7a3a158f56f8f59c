import { type StyleProp, type TextStyle, View } from "react-native";
import { I18n } from "../i18n/I18n";
import { Button } from "../kit/Button";
import { Text } from "../kit/Text";
import { useTimeLeft } from "../kit/Timer";
import { StyleSheet } from "../theme/StyleSheet";
import { Timer } from "../utils/Timer";

interface Props {
  /** From this time on another code may be asked for; "" for now. */
  lockedUntil: string;
  /** "" where there is to be no other code. */
  title: string;
  onPress: () => void;
  onUnlock?: () => void;
  isLoading?: boolean;
  disabled?: boolean;
  waitingStyle?: StyleProp<TextStyle>;
  textStyle?: StyleProp<TextStyle>;
}

/** Offers another code; until it may, it says when. */
export function ResendButton(props: Props) {
  const { lockedUntil, title, onPress, isLoading, disabled, waitingStyle, textStyle } = props;
  // The clock counts its last second as over, and the lock holds through it.
  const end = lockedUntil && new Date(Date.parse(lockedUntil) + 999).toISOString();
  const { hours = 0, minutes = 0, seconds = 0 } = useTimeLeft(end, props.onUnlock) ?? {};
  if (hours + minutes + seconds > 0) {
    const time = `${hours * 60 + minutes}:${Timer.padNumber(seconds)}`;
    return (
      <View style={styles.place}>
        <Text allowFontScaling style={[styles.waiting, waitingStyle]}>
          {I18n.t("code_resend_wait", { time })}
        </Text>
      </View>
    );
  }
  return (
    <View style={styles.place}>
      <Button
        title={title}
        onPress={onPress}
        isLoading={isLoading}
        disabled={disabled}
        style={styles.button}
        textStyle={[styles.text, textStyle]}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  place: { minHeight: 44, alignItems: "center", justifyContent: "center" },
  waiting: { fontSize: 14, lineHeight: 20, color: "$steelColor" },
  button: { minHeight: 44, justifyContent: "center", paddingHorizontal: 12 },
  text: { fontSize: 14, fontWeight: "bold", color: "$accentColor" },
});
