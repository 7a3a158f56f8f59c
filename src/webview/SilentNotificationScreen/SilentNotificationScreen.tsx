import { useEffect } from "react";
import { BackHandler, View } from "react-native";
import { I18n } from "../../i18n/I18n";
import { Image } from "../../kit/Image";
import { Touchable } from "../../kit/Touchable";
import { DeepLinkManager } from "../../links/DeepLinkManager";
import { EventEmitter } from "../../links/EventEmitter";
import type { ScreenProps } from "../../navigation/screens";
import { ThemeManager } from "../../theme/ThemeManager";
import { styles } from "./styles";

interface Props extends ScreenProps {
  notification?: { imageUrl?: string; imageAction?: string };
}

/** A notification's picture over the whole screen; a tap follows its link. */
export function SilentNotificationScreen({ notification, navigator }: Props) {
  const { imageUrl, imageAction } = notification ?? {};
  useEffect(() => {
    if (!imageUrl) return undefined;
    // The phone's own way back would act on the screen beneath.
    const subscription = BackHandler.addEventListener("hardwareBackPress", () => {
      void navigator.dismissOverlay();
      return true;
    });
    return () => subscription.remove();
  }, [imageUrl, navigator]);
  if (!imageUrl) return null;
  const follow = () => {
    // The picture stays in front while the app changes marketplace, when there are no tabs to open a link on.
    if (imageAction) {
      void DeepLinkManager.onceTabRootsListen(() => EventEmitter.handleDeepLink({ link: imageAction }));
    }
    void navigator.dismissOverlay();
  };
  return (
    <View aria-modal role="dialog" aria-label={I18n.t("notification_picture")} style={styles.backdrop}>
      <View style={styles.card}>
        <Touchable
          accessibilityRole={imageAction ? "button" : "image"}
          accessibilityLabel={I18n.t("notification_picture")}
          disabled={!imageAction}
          onPress={follow}
          style={styles.touchable}
        >
          <Image source={imageUrl} resizeMode="cover" style={styles.picture} />
        </Touchable>
        <Touchable
          accessibilityLabel={I18n.t("notification_close")}
          onPress={() => void navigator.dismissOverlay()}
          style={styles.close}
        >
          <Image source={ThemeManager.icons.close()} style={styles.closeIcon} />
        </Touchable>
      </View>
    </View>
  );
}
