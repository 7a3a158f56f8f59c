import { View } from "react-native";
import { I18n } from "../i18n/I18n";
import { Button } from "../kit/Button";
import { Text } from "../kit/Text";
import { useTimeLeft } from "../kit/Timer";
import { StyleSheet } from "../theme/StyleSheet";
import { Timer } from "../utils/Timer";

interface Props {
  /** From this time on another code may be asked for. */
  lockedUntil: string;
  title: string;
  onPress: () => void;
  isLoading?: boolean;
}

/** Offers another code; until it may, it says when. */
export function ResendButton({ lockedUntil, title, onPress, isLoading }: Props) {
  // The clock counts its last second as over, and the lock holds through it.
  const end = new Date(Date.parse(lockedUntil) + 1000).toISOString();
  const { hours = 0, minutes = 0, seconds = 0 } = useTimeLeft(end) ?? {};
  if (hours + minutes + seconds > 0) {
    const time = `${hours * 60 + minutes}:${Timer.padNumber(seconds)}`;
    return (
      <View style={styles.place}>
        <Text allowFontScaling style={styles.waiting}>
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
        style={styles.button}
        textStyle={styles.text}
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
