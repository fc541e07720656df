export * from './account-stickers';
export type { Sticker } from './canvas';
export { GlobeIllustration } from './globe';
export * from './place-stickers';
export * from './reading-stickers';
export * from './recycling-stickers';
export * from './trade-stickers';
