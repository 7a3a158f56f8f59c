import type { ReactNode } from "react";
import { View } from "react-native";
import { OfCustomer } from "../../src/account/OfCustomer";
import type { ScreenNavigator } from "../../src/navigation/ScreenNavigator";
import { MoneyScreenWrapper } from "./MoneyScreenWrapper";
import { SignInInvite } from "./SignInInvite";
import { MoneyStyleSheet } from "./theme/MoneyStyleSheet";

interface Props {
  navigator: ScreenNavigator;
  title: string;
  children: ReactNode;
}

/** A page that only customers use. Whoever was signed out in the middle of it can sign in again, and go on. */
export const OfMoneyCustomer = ({ navigator, title, children }: Props) => (
  <OfCustomer
    navigator={navigator}
    renderGuest={(signIn) => (
      <MoneyScreenWrapper navigator={navigator} title={title}>
        <View style={styles.content}>
          <SignInInvite onSignIn={signIn} />
        </View>
      </MoneyScreenWrapper>
    )}
  >
    {children}
  </OfCustomer>
);

const styles = MoneyStyleSheet.create({ content: { padding: "$edgeSpacing" } });
