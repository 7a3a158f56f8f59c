/*
 * Lays out a page behind the account tab: a header and scrolling content, with an optional footer
 * below. OfCustomer chooses between the page's own content and a guest version, which keeps the
 * header and title but offers signing in.
 */
import type { ReactNode } from "react";
import { ScrollView } from "react-native";
import { OfCustomer } from "../../../src/account/OfCustomer";
import { EmptyView } from "../../../src/kit/EmptyView";
import { ScreenView } from "../../../src/kit/ScreenView";
import type { ScreenNavigator } from "../../../src/navigation/ScreenNavigator";
import { StyleSheet } from "../../../src/theme/StyleSheet";
import { HTAccountHeader } from "./HTAccountHeader";

interface AccountSubpageProps {
  navigator: ScreenNavigator;
  title: string;
  children: ReactNode;
  /** Stays in view. */
  footer?: ReactNode;
}

/**
 * The header scrolls away with the content; the footer sits outside the ScrollView and so stays.
 */
const Page = ({ navigator, title, children, footer }: AccountSubpageProps) => (
  <ScreenView offsetHeader="statusbar">
    <ScrollView showsVerticalScrollIndicator={false} contentContainerStyle={styles.content}>
      <HTAccountHeader navigator={navigator} title={title} />
      {children}
    </ScrollView>
    {footer}
  </ScreenView>
);

/** A page behind the account tab. Whom the server has forgotten can sign in there. */
export const AccountSubpage = ({ navigator, title, ...content }: AccountSubpageProps) => (
  <OfCustomer
    navigator={navigator}
    renderGuest={(signIn) => (
      <Page navigator={navigator} title={title}>
        <EmptyView type="SIGN_IN_REQUIRED" buttonAction={signIn} />
      </Page>
    )}
  >
    <Page navigator={navigator} title={title} {...content} />
  </OfCustomer>
);

/**
 * Lets short content fill the whole height of the scroll area.
 */
const styles = StyleSheet.create({ content: { flexGrow: 1 } });
