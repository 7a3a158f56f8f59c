/*
 * Provides the building blocks that the marketplace looks share. Texts and WayOn draw nothing for
 * what is absent, so a look can place them without checking first, and Column stacks them under
 * the picture for looks that need no layout of their own.
 */
import { type StyleProp, type TextStyle, View, type ViewStyle } from "react-native";
import { Image } from "../Image";
import { PrimaryButton } from "../PrimaryButton";
import { Text } from "../Text";
import type { LookProps } from "./LookProps";
import { styles } from "./styles";

interface TextsProps extends Pick<LookProps, "title" | "message"> {
  titleStyle?: StyleProp<TextStyle>;
  messageStyle?: StyleProp<TextStyle>;
}

/**
 * Each text is left out when it is empty or missing, so no blank line or margin remains.
 */
export function Texts({ title, message, titleStyle, messageStyle }: TextsProps) {
  return (
    <>
      {title ? (
        <Text allowFontScaling accessibilityRole="header" style={[styles.title, titleStyle]}>
          {title}
        </Text>
      ) : null}
      {message ? (
        <Text allowFontScaling style={[styles.message, messageStyle]}>
          {message}
        </Text>
      ) : null}
    </>
  );
}

interface WayOnProps extends Pick<LookProps, "buttonText" | "buttonAction"> {
  style?: StyleProp<ViewStyle>;
}

export function WayOn({ buttonText, buttonAction, style }: WayOnProps) {
  if (typeof buttonAction !== "function") return null;
  // The arrow function keeps whatever onPress is given from reaching buttonAction, which takes no
  // arguments.
  return (
    <PrimaryButton title={buttonText ?? ""} onPress={() => buttonAction()} style={[styles.button, style]} />
  );
}

/** Picture, words and button in the middle, one below the other. */
export function Column({ image, ...rest }: LookProps & Pick<TextsProps, "titleStyle">) {
  return (
    <View style={styles.column}>
      {image && <Image source={image()} style={styles.picture} resizeMode="contain" />}
      <Texts {...rest} />
      <WayOn {...rest} />
    </View>
  );
}
