import { View } from "react-native";
import { Image } from "../../kit/Image";
import { ThemeManager } from "../../theme/ThemeManager";
import { CustomerReviewsConstants } from "../CustomerReviewsConstants";
import { ReviewUtil } from "../ReviewUtil";

interface Props {
  rating?: number;
  ratingMax?: number;
  /** Width and height of a star. */
  size?: number;
}

/** A row of stars, the last of them as full as the score. */
export function StarsRating({
  rating = 0,
  ratingMax = CustomerReviewsConstants.MAX_RATING,
  size = 14,
}: Props) {
  const star = { width: size, height: size };
  return (
    <View aria-hidden style={{ flexDirection: "row" }}>
      {Array.from({ length: ratingMax }, (_, index) => {
        const share = Math.min(1, Math.max(0, rating - index));
        return (
          <View key={index} style={star}>
            <Image source={ThemeManager.icons.starEmpty()} style={star} />
            <View
              style={{
                position: "absolute",
                overflow: "hidden",
                height: size,
                width: Math.round(size * share),
              }}
            >
              <Image source={ReviewUtil.reviewStar(rating)} style={star} />
            </View>
          </View>
        );
      })}
    </View>
  );
}
