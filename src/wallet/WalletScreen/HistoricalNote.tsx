/*
 * Draws a collapsible note that names the page for older movements, opens it on a tap, and offers
 * a button to dismiss the note. The parent decides whether it is collapsed, so the button only
 * reports the press.
 */
import { Linking, View } from "react-native";
import config from "../../api/altConfig";
import { I18n } from "../../i18n/I18n";
import { Button } from "../../kit/Button";
import { Collapsible } from "../../kit/Collapsible";
import { Text } from "../../kit/Text";
import { Touchable } from "../../kit/Touchable";
import { styles } from "./styles";

interface Props {
  isCollapsed: boolean;
  onDismiss: () => void;
}

/** Where older movements are to be found. */
export function HistoricalNote({ isCollapsed, onDismiss }: Props) {
  // Used both as the visible text and as the target of the tap, so the two can't drift apart. If
  // opening it fails, the rejection is swallowed and the note stays as it is.
  const address = `${config.productionBaseUrl}/credit-history`;
  return (
    <Collapsible isCollapsed={isCollapsed}>
      <View style={styles.note}>
        <Touchable
          accessibilityRole="link"
          accessibilityLabel={undefined}
          onPress={() => void Linking.openURL(address).catch(() => undefined)}
        >
          <Text allowFontScaling style={styles.noteText}>
            {I18n.t("historical_transactions_info")} <Text style={styles.noteLink}>{address}</Text>
          </Text>
        </Touchable>
        <Button
          title={I18n.t("dismiss")}
          onPress={onDismiss}
          style={styles.dismiss}
          textStyle={styles.dismissText}
        />
      </View>
    </Collapsible>
  );
}
