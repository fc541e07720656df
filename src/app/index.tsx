/** The start page, which the root gate leaves at once. Until then the splash covers it. */
export default function StartPage() {
  return null;
}
