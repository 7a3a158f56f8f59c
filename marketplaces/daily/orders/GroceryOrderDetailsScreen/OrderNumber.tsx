/*
 * Shows the order number as a button that copies it, and confirms the copy with a short toast
 * unless the phone does so itself. One flag joins the two: copying sets it and the toast clears it
 * when it hides.
 */
import { useState } from "react";
import { Platform } from "react-native";
import { platform } from "../../../../platform";
import { I18n } from "../../../../src/i18n/I18n";
import { Image } from "../../../../src/kit/Image";
import { Text } from "../../../../src/kit/Text";
import { Toast } from "../../../../src/kit/Toast";
import { Touchable } from "../../../../src/kit/Touchable";
import { ThemeManager } from "../../../../src/theme/ThemeManager";
import { leftToRight } from "../../../../src/utils/leftToRight";
import { styles } from "./styles";

/** From then on Android itself says that something was copied. */
const TELLING_ANDROID = 33;
/**
 * The platform is checked first, as the number 33 means something only for Android's API levels.
 * Level 32 still gets the app's toast, level 33 does not.
 */
const isToldByPhone = () => Platform.OS === "android" && Number(Platform.Version) >= TELLING_ANDROID;

/** A press copies it. */
export function OrderNumber({ orderNr }: { orderNr: string }) {
  const [isTextCopied, setTextCopied] = useState(false);
  const copy = () => {
    // The bare number is copied, not the text from leftToRight, which is for display and the
    // spoken label only.
    platform.clipboard.setString(orderNr);
    setTextCopied(true);
  };
  // The toast stands beside the button and not inside it. Clearing the flag in onHide lets a later
  // press show it again.
  return (
    <>
      <Touchable
        accessibilityLabel={I18n.t("grocery_copy_order_number", { number: leftToRight(orderNr) })}
        onPress={copy}
        style={styles.number}
      >
        <Text allowFontScaling style={styles.numberText}>
          {leftToRight(orderNr)}
        </Text>
        <Image source={ThemeManager.icons.groceryCopyToClipboard()} style={styles.icon} />
      </Touchable>
      {isTextCopied && !isToldByPhone() ? (
        <Toast
          position="top"
          message={I18n.t("grocery_copy_to_clipboard")}
          toastDuration={400}
          onHide={() => setTextCopied(false)}
          style={styles.copied}
        />
      ) : null}
    </>
  );
}
