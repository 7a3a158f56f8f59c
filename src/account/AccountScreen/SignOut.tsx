/*
 * Renders the foot of the account page: a sign-out button for who is signed in, and the version
 * for everybody. The press goes straight to the hook's signOut, and its isLeaving keeps the button
 * in its loading state. The version loses one leading "v" before it goes into the translated text,
 * so "v4.2.0" reads "4.2.0" and "4.2.0" stays as it is.
 */
import { View } from "react-native";
import config from "../../api/altConfig";
import { I18n } from "../../i18n/I18n";
import { Button } from "../../kit/Button";
import { Image } from "../../kit/Image";
import { Text } from "../../kit/Text";
import { useAppSelector } from "../../store/AppHooks";
import { CustomerState } from "../../store/states";
import { ThemeManager } from "../../theme/ThemeManager";
import { useSignOut } from "../useSignOut";
import { styles } from "./styles";

/** The end of the page: the way out, and which app this is. */
export function SignOut() {
  const isSignedIn = useAppSelector(({ customer }) => customer.status === CustomerState.SIGNED_IN);
  const { isLeaving, signOut } = useSignOut();
  return (
    <View style={styles.end}>
      {isSignedIn ? (
        <Button
          title={I18n.t("sign_out")}
          isLoading={isLeaving}
          onPress={signOut}
          renderBefore={() => (
            <Image source={ThemeManager.icons.accountSignOut()} style={styles.signOutIcon} />
          )}
          style={styles.signOut}
          textStyle={styles.signOutText}
        />
      ) : null}
      <Text allowFontScaling style={styles.version}>
        {I18n.t("account_version", { version: config.version.replace(/^v/, "") })}
      </Text>
    </View>
  );
}
