declare module '*.txt' {
  const asset: number;
  export default asset;
}
