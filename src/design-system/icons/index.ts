export { IconCoins } from './coins-icon';
export { Icon, type IconComponent, type IconProps } from './icon';
export * from './line-icons';
export { Logo, LogoEmblem } from './logo';
export { IconRecycle } from './recycle-icon';
export { IconFacebook, IconInstagram, IconYoutube } from './social-icons';
