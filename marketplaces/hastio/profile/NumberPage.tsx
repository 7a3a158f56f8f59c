/*
 * Lays out the steps of changing a mobile number: back button, picture, title and text, then
 * whatever the step itself adds. OfCustomer stands around it all, so that a guest gets an account
 * page under the same title instead of the step. The page makes room for the keyboard.
 */
import type { ReactNode } from "react";
import { OfCustomer } from "../../../src/account/OfCustomer";
import { I18n } from "../../../src/i18n/I18n";
import { Image } from "../../../src/kit/Image";
import { ScreenView } from "../../../src/kit/ScreenView";
import { ScrollView } from "../../../src/kit/ScrollView";
import { Text } from "../../../src/kit/Text";
import { Touchable } from "../../../src/kit/Touchable";
import type { ScreenNavigator } from "../../../src/navigation/ScreenNavigator";
import { AccountSubpage } from "../account/AccountSubpage";
import { Icons } from "../theme/Icons";
import { styles } from "./styles";

interface NumberPageProps {
  /**
   * Serves the back button, which pops this screen, as well as the guest's page.
   */
  navigator: ScreenNavigator;
  title: string;
  text: string;
  /**
   * Scrolls along with the title and text. Controls in here answer to the first tap while the
   * keyboard is up, instead of the tap merely closing it.
   */
  children: ReactNode;
  /**
   * Stands outside the scroll view, so it stays in place while the rest moves.
   */
  footer: ReactNode;
}

/** A step on the way to another mobile number. */
export const NumberPage = ({ navigator, title, text, children, footer }: NumberPageProps) => (
  <OfCustomer
    navigator={navigator}
    renderGuest={() => (
      // Lets them sign in.
      <AccountSubpage navigator={navigator} title={title}>
        {null}
      </AccountSubpage>
    )}
  >
    <ScreenView offsetHeader="statusbar" isKeyboardAware>
      <ScrollView
        offsetHeader="none"
        keyboardShouldPersistTaps="handled"
        showsVerticalScrollIndicator={false}
        contentContainerStyle={styles.page}
      >
        <Touchable
          accessibilityLabel={I18n.t("back")}
          onPress={() => void navigator.pop()}
          style={styles.back}
        >
          <Image source={Icons.backButton()} />
        </Touchable>
        <Image source={Icons.verifyMobile()} style={styles.illustration} />
        <Text accessibilityRole="header" style={styles.title}>
          {title}
        </Text>
        <Text allowFontScaling style={styles.text}>
          {text}
        </Text>
        {children}
      </ScrollView>
      {footer}
    </ScreenView>
  </OfCustomer>
);
