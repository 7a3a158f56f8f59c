/*
 * Turns an invoice token into a PDF that must not be cached.
 */
import { badRequest, type Routes, readFields } from "./http";
import { findInvoice } from "./invoices";
import { pdf } from "./pdf";

export const routes: Routes = {
  "POST /_svc/com-documents/invoice-token-json": (call) => {
    const { token } = readFields(call);
    // The token is also printed in the document, so its characters and length are limited first.
    if (typeof token !== "string" || !/^[\w-]{1,100}$/.test(token)) {
      throw badRequest("That document doesn't exist.", "هذا المستند غير موجود.");
    }
    // A well-formed token without an invoice still gets a document, which just names the token.
    const rows = findInvoice(token) ?? [[`Document ${token}`]];
    return {
      status: 200,
      headers: { "content-type": "application/pdf", "cache-control": "no-store" },
      body: pdf("Tax invoice", [...rows, [], ["Zarn General Trading"], ["Thank you for your order."]]),
    };
  },
};
