/** Runs inside the app, where no row with this amount can then be rendered. */
export function breakAmount(amount: number) {
  const { isSafeInteger } = Number;
  Number.isSafeInteger = (value) => {
    if (value === amount) throw new TypeError(`No row for ${amount}`);
    return isSafeInteger(value);
  };
}
