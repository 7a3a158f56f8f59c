import { badRequest, type Routes, readFields } from "./http";

const escaped = (text: string) => text.replace(/[\\()]/g, "\\$&");

/** A PDF of one page with a title and lines of text, in letters that every reader has. */
export function pdf(title: string, lines: string[]): Buffer {
  const text = [
    "BT /F2 20 Tf 56 770 Td",
    `(${escaped(title)}) Tj`,
    "/F1 11 Tf 0 -12 Td 18 TL",
    ...lines.map((line) => `T* (${escaped(line)}) Tj`),
    "ET",
  ].join("\n");
  const objects = [
    "<< /Type /Catalog /Pages 2 0 R >>",
    "<< /Type /Pages /Kids [3 0 R] /Count 1 >>",
    "<< /Type /Page /Parent 2 0 R /MediaBox [0 0 595 842] /Contents 6 0 R " +
      "/Resources << /Font << /F1 4 0 R /F2 5 0 R >> >> >>",
    "<< /Type /Font /Subtype /Type1 /BaseFont /Helvetica >>",
    "<< /Type /Font /Subtype /Type1 /BaseFont /Helvetica-Bold >>",
    `<< /Length ${text.length} >>\nstream\n${text}\nendstream`,
  ];
  let file = "%PDF-1.4\n";
  const places = objects.map((object, index) => {
    const place = file.length;
    file += `${index + 1} 0 obj\n${object}\nendobj\n`;
    return `${String(place).padStart(10, "0")} 00000 n \n`;
  });
  const table = file.length;
  file += `xref\n0 ${objects.length + 1}\n0000000000 65535 f \n${places.join("")}`;
  file += `trailer\n<< /Size ${objects.length + 1} /Root 1 0 R >>\nstartxref\n${table}\n%%EOF\n`;
  return Buffer.from(file, "latin1");
}

export const routes: Routes = {
  "POST /_svc/com-documents/invoice-token-json": (call) => {
    const { token } = readFields(call);
    if (typeof token !== "string" || !/^[\w-]{1,100}$/.test(token)) {
      throw badRequest("That document doesn't exist.", "هذا المستند غير موجود.");
    }
    const lines = [`Document ${token}`, "", "Zarn General Trading", "Thank you for your order."];
    return {
      status: 200,
      headers: { "content-type": "application/pdf", "cache-control": "no-store" },
      body: pdf("Tax invoice", lines),
    };
  },
};
