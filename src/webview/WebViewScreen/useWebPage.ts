import { useRef } from "react";
import { CustomerService } from "../../account/CustomerService";
import { useAPI } from "../../api/useAPI";
import { CatalogService } from "../../catalog/CatalogService";
import { isWebAddress } from "../addresses";

export type WebPageSource = { uri: string; headers?: Record<string, string> } | { html: string };

/** Where a page comes from; the first of these that is given counts. */
export interface WebPageRequest {
  uri?: string;
  html?: string;
  /** A catalog path whose answer holds the page's text. */
  unstructured?: string;
  /** The wallet's web app, which signs the customer in by a token. */
  zarnPay?: { pwaUrl?: string };
}

async function findSource({
  uri,
  html,
  unstructured,
  zarnPay,
}: WebPageRequest): Promise<WebPageSource | false> {
  if (uri) return isWebAddress(uri) && { uri };
  if (html) return { html };
  if (unstructured) {
    const { data } = await CatalogService.getDynamicLoaderData(unstructured);
    return Boolean(data?.html) && typeof data.html === "string" && { html: data.html };
  }
  if (!zarnPay?.pwaUrl) return false;
  const { data } = await CustomerService.getZarnPayToken({ redirect_url: zarnPay.pwaUrl });
  return (
    isWebAddress(data.pwa_auth_url) && {
      uri: data.pwa_auth_url,
      headers: { Authorization: `Bearer ${data.token}`, _wvnonce: data._wvnonce },
    }
  );
}

async function findPage(request: WebPageRequest): Promise<{ data: WebPageSource }> {
  const data = await findSource(request);
  if (!data) throw new Error("There is no page to show");
  return { data };
}

/** The page that the screen was opened with. */
export function useWebPage(request: WebPageRequest) {
  const opened = useRef(request);
  const [source, status, , , load] = useAPI(findPage, opened.current);
  return { source, status, load };
}
