/*
 * Holds at most one notice in state and draws it as a toast at the top of the screen. While
 * mounted it is registered with showNotices, which hands over a notice that is still fresh at once
 * and later ones as they come. Each new notice replaces the one before, and hiding the toast
 * clears it. The same registration answers whether the screen is in front, which decides whether
 * an alert has to tell the news as well.
 */
import { useContext, useEffect, useState } from "react";
import { View } from "react-native";
import { Image } from "../../kit/Image";
import { Text } from "../../kit/Text";
import { Toast } from "../../kit/Toast";
import { CurrentScreen } from "../../navigation/useVisibleEffect";
import { useAppSelector } from "../../store/AppHooks";
import { StyleSheet } from "../../theme/StyleSheet";
import { type Notice, showNotices } from "../notices";

/** Tells what became of a subscription. The last thing on its screen, so that it lies over all others. */
export function VIPToast() {
  const icon = useAppSelector(({ customer }) => customer.loyalty?.banners?.misc?.toastIcon);
  const [notice, setNotice] = useState<Notice>();
  const screen = useContext(CurrentScreen);
  // Without a screen in the context the toast counts as in front. The function that showNotices
  // returns serves as cleanup, so an unmounted toast is neither told nor asked.
  useEffect(
    () => showNotices({ show: setNotice, isInFront: () => screen?.screenIsCurrentlyVisible() ?? true }),
    [screen],
  );
  if (!notice) return null;
  const { title, message, isError, hasIcon } = notice;
  return (
    <Toast
      position="top"
      isErrorMessage={isError}
      toastDuration={6000}
      onHide={() => setNotice(undefined)}
      customMessage={() => (
        <View style={styles.texts}>
          <View style={styles.head}>
            <Text allowFontScaling style={styles.title}>
              {title}
            </Text>
            {hasIcon && icon ? (
              <Image source={{ uri: icon }} resizeMode="contain" style={styles.icon} />
            ) : null}
          </View>
          {message ? (
            <Text allowFontScaling style={styles.message}>
              {message}
            </Text>
          ) : null}
        </View>
      )}
    />
  );
}

const styles = StyleSheet.create({
  texts: { flex: 1, gap: 2 },
  head: { flexDirection: "row", alignItems: "center", gap: 8 },
  title: { flexShrink: 1, fontSize: 14, fontWeight: "bold", color: "$whiteColor" },
  icon: { width: 21, height: 21 },
  message: { fontSize: 13, lineHeight: 18, color: "$whiteColor" },
});
