import { useState } from "react";
import { View } from "react-native";
import config from "../../api/altConfig";
import { getDefaultApiError } from "../../api/getDefaultApiError";
import { showGenericError } from "../../api/showGenericError";
import { I18n } from "../../i18n/I18n";
import { Button } from "../../kit/Button";
import { Image } from "../../kit/Image";
import { Text } from "../../kit/Text";
import { useAppDispatch, useAppSelector } from "../../store/AppHooks";
import { CustomerState } from "../../store/states";
import { ThemeManager } from "../../theme/ThemeManager";
import { CustomerActions } from "../CustomerActions";
import { styles } from "./styles";

/** The end of the page: the way out, and which app this is. */
export function SignOut() {
  const dispatch = useAppDispatch();
  const isSignedIn = useAppSelector(({ customer }) => customer.status === CustomerState.SIGNED_IN);
  const [isLeaving, setIsLeaving] = useState(false);

  const signOut = () => {
    setIsLeaving(true);
    const stay = (error: unknown) => {
      setIsLeaving(false);
      showGenericError(getDefaultApiError(error));
    };
    dispatch(CustomerActions.signOut(() => setIsLeaving(false), stay));
  };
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
