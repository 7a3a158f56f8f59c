/*
 * Draws picture, words and button in a column, with the button either following the text or pinned
 * near the bottom.
 */
import { View } from "react-native";
import { Image } from "../Image";
import type { LookProps } from "./LookProps";
import { Texts, WayOn } from "./parts";
import { styles } from "./styles";

export function FoodEmptyView({ image, buttonAligned, ...rest }: LookProps) {
  // Room is kept below the content only when a pinned button will exist, since WayOn draws nothing
  // without an action.
  const isPinned = !buttonAligned && Boolean(rest.buttonAction);
  return (
    <>
      <View style={[styles.food, isPinned && styles.aboveButton]}>
        <Image source={image?.()} style={styles.picture} resizeMode="contain" />
        <Texts {...rest} titleStyle={styles.foodTitle} />
        {buttonAligned && <WayOn {...rest} style={styles.foodButton} />}
      </View>
      {!buttonAligned && <WayOn {...rest} style={styles.foodBottomButton} />}
    </>
  );
}
