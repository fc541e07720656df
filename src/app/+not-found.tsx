export { NotFoundScreen as default } from '@/shell/status/not-found-screen';
