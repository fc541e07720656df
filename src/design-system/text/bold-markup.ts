/** The capture makes `split` alternate between plain text and the content of a span. */
const BOLD_SPAN = /\*\*([^*]+)\*\*/;

interface TextRun {
  text: string;
  bold: boolean;
}

/** Cuts a text at its **bold** spans. Asterisks that form no span stay as they are. */
export const boldRuns = (text: string): TextRun[] =>
  text
    .split(BOLD_SPAN)
    .map((run, index) => ({ text: run, bold: index % 2 === 1 }))
    .filter((run) => run.text !== '');
