/*
 * Lets tests talk to the backend without a network: ask turns an address and options into a call
 * to handle and parses a JSON answer, and addsUp checks the sums on an invoice.
 */
import { handle } from ".";

export interface Asked {
  method?: string;
  headers?: Record<string, string>;
  body?: unknown;
  visitor?: string;
}

/** A test's request, as the app would send it. */
export async function ask(
  address: string,
  { method = "GET", headers = {}, body, visitor = "someone" }: Asked = {},
) {
  const { host, pathname, searchParams } = new URL(address, "https://api-app.zarn.example");
  // A string goes out untouched, so a test can send malformed JSON. Other values are encoded.
  const sent = typeof body === "string" ? body : body === undefined ? "" : JSON.stringify(body);
  const answer = await handle({
    host,
    method,
    path: pathname,
    query: searchParams,
    headers,
    body: Buffer.from(sent),
    visitor,
  });
  const isJson = answer.headers["content-type"]?.startsWith("application/json");
  return { status: answer.status, data: isJson ? JSON.parse(String(answer.body)) : answer.body };
}

/** Whether what an invoice lists comes to its total, which stands last. */
export function addsUp(invoice: unknown): boolean {
  // Finds amounts in the PDF's text commands and counts them in hundredths, so that sums compare
  // exactly: "(- AED 20.00) Tj" gives -2000.
  const sums = [...String(invoice).matchAll(/\((- )?[A-Z]{3} ([\d.,]+)\) Tj/g)].map(
    ([, minus, sum = ""]) => (minus ? -1 : 1) * Math.round(Number(sum.replaceAll(",", "")) * 100),
  );
  const total = sums.pop();
  // A total without any lines fails. Lines of 100.00 and - 20.00 with a total of 80.00 pass, as
  // 10000 - 2000 = 8000.
  return sums.length > 0 && sums.reduce((all, sum) => all + sum, 0) === total;
}
