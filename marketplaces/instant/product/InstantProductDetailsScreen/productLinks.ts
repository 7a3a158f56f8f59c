import { ModuleHelper } from "../../../../src/cms/ModuleHelper";
import { isForPhone, openOutside } from "../../../../src/links/openOutside";
import type { ScreenNavigator } from "../../../../src/navigation/ScreenNavigator";
import { isExternalUrl } from "../../../../src/utils/isExternalUrl";
import { followLink } from "../../followLink";
import type { InstantProductDetailsV2Props } from "./InstantProductDetailsV2";

/** Mails and calls leave the page where it is. */
const staysInPage = ({ url }: { url: string }): boolean => {
  if (isForPhone(url)) openOutside(url);
  return !isForPhone(url);
};

/** Where a product's page leads. A web page that is cancelled brings it back. */
export function productLinks(props: InstantProductDetailsV2Props) {
  const { navigator, parentNavigator, discountCode, parentContext, productDetails, analytics } = props;
  const { closeOverlay, screenTabIndex } = props;
  const { sku } = productDetails;
  // The sheet's own navigator leaves with it.
  const stage: ScreenNavigator = parentNavigator ?? navigator;

  /**
   * Closes the sheet for whatever opens: nothing can be pushed on it, and screens open beneath it. A product that
   * lies over this one has this as its `parentNavigator`, and so closes both.
   */
  const onward: ScreenNavigator = {
    ...navigator,
    push: async (request) => {
      if (parentNavigator) {
        closeOverlay();
        return parentNavigator.push(request);
      }
      // The cart hands over no screen to push on.
      if (request.screen === "zarn.WebViewScreen") {
        return onward.showModal({ ...request, screen: "zarn.WebViewScreenWithCancel" });
      }
      const shelf = request.screen === "zarn.DynamicLoaderScreen" && request.passProps?.unstructured;
      // It closes all that lies over the shelf.
      return shelf ? followLink(shelf, screenTabIndex) : undefined;
    },
    showModal: (request) => {
      closeOverlay();
      return stage.showModal(request);
    },
  };
  const openWebPage = (page: { uri: string } | { unstructured: string }) =>
    void onward.showModal({
      screen: "zarn.WebViewScreenWithCancel",
      passProps: {
        ...page,
        onShouldStartLoadWithRequest: staysInPage,
        onCancel: () =>
          void stage.showOverlay({
            screen: "zarn.InstantProductDetailsScreen",
            passProps: { sku, parentNavigator, discountCode, parentContext },
          }),
      },
    });
  const openPage = (unstructured: string) =>
    void onward.push({ screen: "zarn.DynamicLoaderScreen", passProps: { unstructured } });
  return {
    onward,
    /** One of the shop's own texts, by its path. */
    openText: (unstructured: string) => openWebPage({ unstructured }),
    openPage,
    /** Of what is sold with a choice. */
    openChoice: () =>
      void onward.showModal({
        screen: "zarn.InstantCustomizationScreen",
        passProps: { sku, discountCode, parentContext, parentNavigator, analytics },
      }),
    /** Of the server's texts. */
    openLink: (link: string) => {
      if (isExternalUrl(link)) openWebPage({ uri: link });
      else if (link.startsWith("/")) openPage(link);
      else ModuleHelper.handlePress({ linkUrl: link, navigator: onward });
    },
  };
}
