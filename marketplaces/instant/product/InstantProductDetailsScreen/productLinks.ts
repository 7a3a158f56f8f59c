import { ModuleHelper } from "../../../../src/cms/ModuleHelper";
import { isForPhone, openOutside } from "../../../../src/links/openOutside";
import type { ScreenNavigator } from "../../../../src/navigation/ScreenNavigator";
import { isExternalUrl } from "../../../../src/utils/isExternalUrl";
import type { InstantProductDetailsV2Props } from "./InstantProductDetailsV2";

/** Mails and calls leave the page where it is. */
const staysInPage = ({ url }: { url: string }): boolean => {
  if (isForPhone(url)) openOutside(url);
  return !isForPhone(url);
};

/** Where a product's page leads. It closes first; a web page that is cancelled brings it back. */
export function productLinks(props: InstantProductDetailsV2Props) {
  const { navigator, parentNavigator, discountCode, parentContext, productDetails, leave, analytics } = props;
  // The sheet's own navigator leaves with it.
  const stage: ScreenNavigator = parentNavigator ?? navigator;

  const openWebPage = (page: { uri: string } | { unstructured: string }) => {
    leave();
    void stage.showModal({
      screen: "zarn.WebViewScreenWithCancel",
      passProps: {
        ...page,
        onShouldStartLoadWithRequest: staysInPage,
        onCancel: () =>
          void stage.showOverlay({
            screen: "zarn.InstantProductDetailsScreen",
            passProps: { sku: productDetails.sku, parentNavigator, discountCode, parentContext },
          }),
      },
    });
  };
  /** Of what is sold with a choice. */
  const openChoice = () => {
    leave();
    void stage.showModal({
      screen: "zarn.InstantCustomizationScreen",
      passProps: { sku: productDetails.sku, discountCode, parentContext, parentNavigator, analytics },
    });
  };
  const openPage = (unstructured: string) => {
    leave();
    void parentNavigator?.push({ screen: "zarn.DynamicLoaderScreen", passProps: { unstructured } });
  };
  /** For the rows beneath the product: nothing can be pushed on a sheet, and screens open beneath it. */
  const rowNavigator: ScreenNavigator = {
    ...navigator,
    push: async (request) => {
      if (!parentNavigator) return undefined;
      leave();
      return parentNavigator.push(request);
    },
    showModal: (request) => {
      leave();
      return stage.showModal(request);
    },
  };
  return {
    rowNavigator,
    /** One of the shop's own texts, by its path. */
    openText: (unstructured: string) => openWebPage({ unstructured }),
    openPage,
    openChoice,
    /** Of the server's texts. */
    openLink: (link: string) => {
      if (isExternalUrl(link)) openWebPage({ uri: link });
      else if (link.startsWith("/")) openPage(link);
      else ModuleHelper.handlePress({ linkUrl: link, navigator: rowNavigator });
    },
  };
}
