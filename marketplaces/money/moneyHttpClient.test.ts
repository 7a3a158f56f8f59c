/*
 * Checks where Money's requests go and which headers they carry, without a network: an adapter
 * records each request and answers with an empty list. The environment lives in a config object
 * that other code shares, so it is put back after each test.
 */
import type { InternalAxiosRequestConfig } from "axios";
import { afterEach, expect, test } from "vitest";
import config from "../../src/api/altConfig";
import { Marketplace } from "../../src/marketplace/Marketplace";
import { MoneyService } from "./MoneyServices";
import { moneyHttpClient } from "./moneyHttpClient";

afterEach(() => {
  config.env = "production";
});

test("Money's service is asked at its own address, in Money's name, whatever is selected", async () => {
  const sent: InternalAxiosRequestConfig[] = [];
  moneyHttpClient.defaults.adapter = async (request) => {
    sent.push(request);
    return { data: [], status: 200, statusText: "", headers: {}, config: request };
  };
  // Another marketplace is selected on purpose: neither address nor headers may follow it.
  Marketplace._selectedMarketplace = "food";
  await MoneyService.getRecents(6);
  config.env = "staging";
  await MoneyService.getFaqs();
  expect(sent.map((request) => moneyHttpClient.getUri(request))).toEqual([
    "https://api-app-st.zarn.example/_svc/mp-payment-api-comcredit/transfer/recent?count=6",
    "https://api-app-st.zarn-staging.example/_svc/mp-payment-api-comcredit/p2p/faq",
  ]);
  expect(["x-experience", "X-Mp"].map((name) => sent[0]?.headers.get(name))).toEqual(["money", "zarn"]);
});
