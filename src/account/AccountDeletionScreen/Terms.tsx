/*
 * Draws the numbered terms of the deletion and the checkbox that accepts them. The terms come as
 * HTML, and a pressed link leaves through openLink. Neither component has state: the parent owns
 * the agreement and flips it when Agreement reports a press.
 */
import { View } from "react-native";
import { ModuleHelper } from "../../cms/ModuleHelper";
import { I18n } from "../../i18n/I18n";
import { HtmlView } from "../../kit/HtmlView";
import { Image } from "../../kit/Image";
import { Text } from "../../kit/Text";
import { Touchable } from "../../kit/Touchable";
import type { ScreenNavigator } from "../../navigation/ScreenNavigator";
import { ThemeManager } from "../../theme/ThemeManager";
import { pushWebViewScreen } from "../../webview/pushWebViewScreen";
import { styles } from "./styles";

interface Props {
  navigator: ScreenNavigator;
  subtext?: string;
  /** Fragments of HTML. */
  terms: readonly string[];
}

/**
 * An empty subtext leaves out its line, and an empty list of terms leaves just the heading above.
 * Numbers come from the position, so the term at index 0 is shown as 1.
 */
export function Terms({ navigator, subtext, terms }: Props) {
  const openLink = (link: string) => {
    if (link.startsWith("/")) pushWebViewScreen(navigator, link);
    else ModuleHelper.handlePress({ linkUrl: link, navigator });
  };
  return (
    <>
      <Text allowFontScaling style={styles.label}>
        {I18n.t("account_deleted_terms_conditions_title")}
      </Text>
      {subtext ? (
        <Text allowFontScaling style={styles.text}>
          {subtext}
        </Text>
      ) : null}
      {terms.map((term, index) => (
        <View key={index} style={styles.term}>
          <Text allowFontScaling style={styles.text}>
            {index + 1}.
          </Text>
          <HtmlView value={term} onLinkPress={openLink} stylesheet={termStyle} style={styles.termText} />
        </View>
      ))}
    </>
  );
}

/**
 * Made once for the module, so HtmlView gets the same object on each render.
 */
const termStyle = { p: styles.text };

export function Agreement({ isAgreed, onPress }: { isAgreed: boolean; onPress: () => void }) {
  const { checkboxChecked, checkboxUnchecked } = ThemeManager.icons;
  const text = I18n.t("account_deleted_terms_conditions_agree");
  return (
    <Touchable
      accessibilityRole="checkbox"
      accessibilityLabel={text}
      accessibilityState={{ checked: isAgreed }}
      onPress={onPress}
      style={styles.agreement}
    >
      <Image source={isAgreed ? checkboxChecked() : checkboxUnchecked()} style={styles.icon} />
      <Text allowFontScaling style={styles.termText}>
        {text}
      </Text>
    </Touchable>
  );
}
