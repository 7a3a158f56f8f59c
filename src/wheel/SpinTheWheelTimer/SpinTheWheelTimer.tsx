/*
 * Puts a label above a countdown without days and leaves both the counting and the moment of
 * expiry to `TimerDefault`.
 */
import { View } from "react-native";
import { I18n } from "../../i18n/I18n";
import { Text } from "../../kit/Text";
import { TimerDefault } from "../../kit/Timer";
import { StyleSheet } from "../../theme/StyleSheet";

interface Props {
  /**
   * Handed on as it is, even when it is missing: nothing here parses or checks it.
   */
  spinsRefreshTime?: string;
  /**
   * Goes straight to the timer. This view neither hides itself nor asks for new spins, so that is
   * up to whoever renders it.
   */
  onTimerExpired?: () => void;
}

/** How long it takes until there are new spins. */
export const SpinTheWheelTimer = ({ spinsRefreshTime, onTimerExpired }: Props) => (
  <View style={styles.container}>
    <Text allowFontScaling style={styles.title}>
      {I18n.t("stw_spin_again_in")}
    </Text>
    <TimerDefault
      digitsOnly
      disableDays
      expiry={spinsRefreshTime}
      onExpire={onTimerExpired}
      digitsWrapperStyle={styles.box}
      digitsStyle={styles.digits}
      renderCustomSeparator={() => <Text style={styles.separator}>:</Text>}
    />
  </View>
);

const styles = StyleSheet.create({
  container: { alignItems: "center", gap: 8 },
  title: { fontSize: 16, fontWeight: "600" },
  box: { minWidth: 44, paddingVertical: 6, borderRadius: 8, backgroundColor: "$blackColor" },
  digits: { fontSize: 20, color: "$whiteColor" },
  separator: { marginHorizontal: 6, fontSize: 20, fontWeight: "bold" },
});
