import { useState } from "react";
import { View } from "react-native";
import { I18n } from "../../i18n/I18n";
import { Text } from "../../kit/Text";
import { Touchable } from "../../kit/Touchable";
import { LINE, styles } from "./styles";

/** The name on the seller's licence. What takes more than a line is cut, with a link to the whole. */
export function TradeName({ name, onShowMore }: { name: string; onShowMore: () => void }) {
  const [isLong, setLong] = useState(false);
  return (
    <View style={styles.tradeName}>
      <Text
        numberOfLines={isLong ? 1 : undefined}
        onLayout={({ nativeEvent }) => setLong((was) => was || nativeEvent.layout.height > 1.5 * LINE)}
        style={styles.tradeText}
      >
        {name}
      </Text>
      {isLong && (
        <Touchable accessibilityLabel={`${I18n.t("show_more")} ${name}`} onPress={onShowMore}>
          <Text style={styles.link}> {I18n.t("show_more")}</Text>
        </Touchable>
      )}
    </View>
  );
}
