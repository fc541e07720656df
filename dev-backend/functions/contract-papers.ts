const escapeXml = (text: string) => text.replace(/[<>&]/g, (char) => `&#${char.charCodeAt(0)};`);

/** The signer's name over a flourish. */
export function signatureSvg(name: string): string {
  return `<svg xmlns="http://www.w3.org/2000/svg" width="480" height="160" viewBox="0 0 480 160">
<text x="240" y="84" font-family="serif" font-style="italic" font-size="36" text-anchor="middle" fill="#2A2F72">${escapeXml(name)}</text>
<path d="M70 116C150 92 190 134 260 110S380 104 414 96" fill="none" stroke="#2A2F72" stroke-width="2.5" stroke-linecap="round"/>
</svg>`;
}

/** A one-page PDF. It embeds no font, so whatever is not plain ASCII shows as "?". */
export function onePagePdf(lines: readonly string[]): string {
  const literal = (line: string) => line.replace(/[^ -~]/g, '?').replace(/[()\\]/g, '\\$&');
  const text = `BT /F1 13 Tf 22 TL 64 780 Td ${lines.map((line) => `(${literal(line)}) '`).join(' ')} ET`;
  const objects = [
    '<< /Type /Catalog /Pages 2 0 R >>',
    '<< /Type /Pages /Kids [3 0 R] /Count 1 >>',
    '<< /Type /Page /Parent 2 0 R /MediaBox [0 0 595 842] /Contents 4 0 R /Resources << /Font << /F1 5 0 R >> >> >>',
    `<< /Length ${text.length} >>\nstream\n${text}\nendstream`,
    '<< /Type /Font /Subtype /Type1 /BaseFont /Helvetica >>',
  ];

  let body = '%PDF-1.4\n';
  let offsets = '0000000000 65535 f \n';
  objects.forEach((object, index) => {
    offsets += `${String(body.length).padStart(10, '0')} 00000 n \n`;
    body += `${index + 1} 0 obj\n${object}\nendobj\n`;
  });
  const size = objects.length + 1;
  return `${body}xref\n0 ${size}\n${offsets}trailer\n<< /Size ${size} /Root 1 0 R >>\nstartxref\n${body.length}\n%%EOF\n`;
}
