export { AccessRestricted as default } from '@/shell/status/access-restricted';
