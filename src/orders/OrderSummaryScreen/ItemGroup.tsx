/*
 * Draws one group of items, with picture, brand and title for each, and a button that hands over
 * to the caller through onTrack. It holds no state and leaves the choice of tracking numbers to
 * the screen that renders it.
 */
import { View } from "react-native";
import { I18n } from "../../i18n/I18n";
import { Button } from "../../kit/Button";
import { Text } from "../../kit/Text";
import { present } from "../../utils/present";
import { OrderPicture } from "../OrderPicture";
import type { SummaryItemGroup } from "../OrderSummaryData";
import { styles } from "./styles";

interface Props {
  /**
   * Just the first full stop of subText becomes a bullet, since replace with a string stops after
   * one match: "Friday . 3 items. Large" is shown as "Friday • 3 items. Large".
   */
  group: SummaryItemGroup;
  onTrack: () => void;
}

/** Items that travel together, with the way to their tracking. */
export const ItemGroup = ({ group: { text, subText, items }, onTrack }: Props) => (
  <View style={styles.block}>
    <Text accessibilityRole="header" style={styles.title}>
      {text}
    </Text>
    {subText ? <Text style={styles.note}>{subText.replace(".", "•")}</Text> : null}
    {present(items).map((item, index) => (
      <View key={`${item.offerCode} ${index}`} style={styles.item}>
        <OrderPicture item={item} />
        <View style={styles.texts}>
          <Text numberOfLines={1} style={styles.note}>
            {item.brand}
          </Text>
          <Text numberOfLines={2}>{item.title}</Text>
        </View>
      </View>
    ))}
    <Button title={I18n.t("view_more")} onPress={onTrack} style={styles.button} textStyle={styles.link} />
  </View>
);
