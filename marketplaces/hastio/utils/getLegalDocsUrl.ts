/*
 * Builds links to three legal documents under the web app's base URL, with "/ar" before "/docs"
 * for Arabic.
 */
import { getWebAppUrl } from "../baseUrls";

const options = "?showHeader=false&showFooter=false";

export function getLegalDocsUrl(isArabic: boolean) {
  const docs = `${getWebAppUrl()}${isArabic ? "/ar" : ""}/docs`;
  return {
    termsOfSaleUrl: `${docs}/terms_of_sale.html${options}`,
    termsOfUser: `${docs}/terms_of_use.html${options}`,
    privacyPolicy: `${docs}/privacy_policy.html${options}`,
  };
}
