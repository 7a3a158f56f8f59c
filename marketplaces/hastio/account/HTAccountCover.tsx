/*
 * Shows the signed-in customer's name and email on top of a banner picture. All three values come
 * from the store, so the cover follows changes to the customer by itself.
 */
import { View } from "react-native";
import { Image, type ImageSource } from "../../../src/kit/Image";
import { Text } from "../../../src/kit/Text";
import { useAppSelector } from "../../../src/store/AppHooks";
import { StyleSheet } from "../../../src/theme/StyleSheet";
import { Images } from "../theme/Images";
import { HTColors, HTFontSizes, HTSpacing } from "../theme/tokens";

/** Who is signed in. */
export function HTAccountCover({ image = Images.waveBanner() }: { image?: ImageSource }) {
  // Each value is selected on its own, as one selector returning a new object would look changed
  // at every comparison. A missing first or last name is filtered out before joining, so no stray
  // space is left.
  const firstName = useAppSelector(({ customer }) => customer.firstName);
  const lastName = useAppSelector(({ customer }) => customer.lastName);
  const email = useAppSelector(({ customer }) => customer.email);
  return (
    <View>
      <Image source={image} style={styles.image} />
      <View style={styles.texts}>
        <Text accessibilityRole="header" numberOfLines={2} style={styles.name}>
          {[firstName, lastName].filter(Boolean).join(" ")}
        </Text>
        <Text numberOfLines={1} style={styles.email}>
          {email}
        </Text>
      </View>
    </View>
  );
}

/**
 * The texts are positioned over the picture and bounded at both sides.
 */
const styles = StyleSheet.create({
  image: { width: "100%", height: 120 },
  texts: { position: "absolute", top: HTSpacing.level8, start: HTSpacing.level8, end: HTSpacing.level8 },
  name: { color: HTColors.fontPrimary, fontSize: HTFontSizes.level12, fontWeight: "bold" },
  email: { color: HTColors.fontPrimary, fontSize: HTFontSizes.level6 },
});
