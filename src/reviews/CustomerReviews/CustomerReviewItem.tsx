/*
 * Draws one review for reading only, with no votes, reports or navigation. Rating, name and date
 * make up the first line; title, comment, pictures and the purchase mark follow, each only where
 * the record has it. It keeps no state and shares its looks through the styles file beside it.
 */
import { View } from "react-native";
import { I18n } from "../../i18n/I18n";
import { Image } from "../../kit/Image";
import { Text } from "../../kit/Text";
import { ThemeManager } from "../../theme/ThemeManager";
import { present } from "../../utils/present";
import type { CustomerReviewRecord } from "../CustomerReviewsData";
import { ProductRating } from "../ProductRating";
import { styles } from "./styles";

export function CustomerReviewItem({ review }: { review: CustomerReviewRecord }) {
  const { rating, displayName, title, comment, date, isVerifiedPurchase, imageUrls } = review;
  // The number of pictures is checked before their box is drawn, as an empty box would still take
  // up a gap of the column. Each address is also the React key, so none should come twice.
  return (
    <View style={styles.review}>
      <View style={styles.line}>
        <ProductRating rating={rating} />
        <Text allowFontScaling numberOfLines={1} style={styles.name}>
          {displayName}
        </Text>
        <Text allowFontScaling style={styles.small}>
          {date}
        </Text>
      </View>
      {title ? (
        <Text allowFontScaling style={styles.title}>
          {title}
        </Text>
      ) : null}
      {comment ? (
        <Text allowFontScaling selectable style={styles.comment}>
          {comment}
        </Text>
      ) : null}
      {present(imageUrls).length > 0 && (
        <View style={styles.pictures}>
          {present(imageUrls).map((url) => (
            <Image key={url} source={url} style={styles.picture} />
          ))}
        </View>
      )}
      {isVerifiedPurchase && (
        <View style={styles.line}>
          <Image source={ThemeManager.icons.tick()} style={styles.mark} />
          <Text allowFontScaling style={styles.small}>
            {I18n.t("review_verified_purchase")}
          </Text>
        </View>
      )}
    </View>
  );
}
