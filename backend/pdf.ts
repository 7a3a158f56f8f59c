/** A line of text, with what stands at its end. */
export type Row = [text?: string, end?: string];

/**
 * Parentheses and backslashes have a meaning inside a PDF string, so each gets a backslash: "a(b)"
 * becomes "a\(b\)".
 */
const escaped = (text: string) => text.replace(/[\\()]/g, "\\$&");

const write = (text: string, x: number, y: number, font = "/F1 11") =>
  `${font} Tf 1 0 0 1 ${x} ${y} Tm (${escaped(text)}) Tj`;

/** A PDF of one page with a title and rows of text, in letters that every reader has. */
export function pdf(title: string, rows: readonly Row[]): Buffer {
  const text = [
    "BT",
    write(title, 56, 770, "/F2 20"),
    ...rows.flatMap(([start = "", end = ""], index) => {
      // PDF measures y upwards from the bottom, so later rows get smaller values: row 0 stands at
      // 740, row 1 at 722.
      const y = 740 - 18 * index;
      return [write(start, 56, y), write(end, 460, y)];
    }),
    "ET",
  ].join("\n");
  // The order matters: an object's number is its index plus one, and references such as "6 0 R"
  // are written by hand.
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
    // Taken before the object is appended, so it points at the object's first byte; latin1 writes
    // one byte per character, which makes string length a byte offset.
    const place = file.length;
    file += `${index + 1} 0 obj\n${object}\nendobj\n`;
    // A cross-reference entry must be exactly 20 bytes, hence the padding and the space before the
    // line break.
    return `${String(place).padStart(10, "0")} 00000 n \n`;
  });
  const table = file.length;
  file += `xref\n0 ${objects.length + 1}\n0000000000 65535 f \n${places.join("")}`;
  file += `trailer\n<< /Size ${objects.length + 1} /Root 1 0 R >>\nstartxref\n${table}\n%%EOF\n`;
  return Buffer.from(file, "latin1");
}
