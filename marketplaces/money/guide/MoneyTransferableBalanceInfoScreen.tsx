/*
 * Draws a notice that explains a balance: titled paragraphs from `content`, one beneath the other,
 * then a picture under a title with a red asterisk. It loads nothing and keeps no state. The
 * Balances card passes `content`, `imageTitle` and `image` when its title row is pressed, so the
 * names of these props have to agree on both sides.
 */
import { View } from "react-native";
import { Image } from "../../../src/kit/Image";
import { Text } from "../../../src/kit/Text";
import type { ScreenComponent, ScreenProps } from "../../../src/navigation/screens";
import { present } from "../../../src/utils/present";
import { MoneyNotice } from "../details/MoneySheet";
import type { MoneyInfoData } from "../MoneyData";
import { MoneyStyleSheet } from "../theme/MoneyStyleSheet";

/**
 * The props are the tooltip's own type plus those of a screen, so a field renamed in the data is
 * renamed here too. Titles within `content` serve as React keys and so have to differ from one
 * another.
 */
export type MoneyTransferableBalanceInfoScreenProps = ScreenProps & MoneyInfoData["tooltip"];

/** Which part of the balance can be sent, and why not all of it. */
export const MoneyTransferableBalanceInfoScreen: ScreenComponent = ({
  navigator,
  content,
  imageTitle,
  image,
}: MoneyTransferableBalanceInfoScreenProps) => (
  <MoneyNotice navigator={navigator}>
    <View style={styles.panel}>
      {present(content).map(({ title, description }) => (
        <View key={title} style={styles.section}>
          <Text allowFontScaling style={styles.title}>
            {title}
          </Text>
          <Text allowFontScaling style={styles.description}>
            {description}
          </Text>
        </View>
      ))}
      <View style={styles.section}>
        <Text allowFontScaling style={styles.title}>
          {imageTitle}
          <Text style={styles.asterisk}>*</Text>
        </Text>
        <Image source={image} resizeMode="contain" style={styles.image} />
      </View>
    </View>
  </MoneyNotice>
);

export default MoneyTransferableBalanceInfoScreen;

const styles = MoneyStyleSheet.create({
  panel: { gap: 20, padding: "$edgeSpacing", borderRadius: 16, backgroundColor: "$whiteColor" },
  section: { gap: 6 },
  title: { fontSize: 15, lineHeight: 22, fontWeight: "bold", color: "$charcoalGreyColor" },
  description: { fontSize: 14, lineHeight: 20, color: "$moneyPlaceholder" },
  asterisk: { color: "#D62F2F" },
  image: { width: "100%", height: 90 },
});
