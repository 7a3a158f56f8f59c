/*
 * Draws a saved card as its brand picture and its last digits. It returns a fragment, so the row
 * around it must set the layout.
 */
import { I18n } from "../../i18n/I18n";
import { Image } from "../../kit/Image";
import { Text } from "../../kit/Text";
import { getPaymentMethodData } from "../../payment/getPaymentMethodData";
import type { SavedPaymentCard } from "../../payment/SavedPaymentCard";
import { lastDigits } from "../../utils/lastDigits";
import { leftToRight } from "../../utils/leftToRight";
import { styles } from "./styles";

export function CardText({ card: { ccType, ccMasked } }: { card: SavedPaymentCard }) {
  // Brands are looked up in capitals, so "visa" and "VISA" give the same picture.
  const { image } = getPaymentMethodData(ccType?.toUpperCase());
  return (
    <>
      <Image source={image()} resizeMode="contain" style={styles.brand} />
      <Text allowFontScaling style={styles.text}>
        {I18n.t("card_ending")} {leftToRight(lastDigits(ccMasked))}
      </Text>
    </>
  );
}
