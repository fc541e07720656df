export { SuspendedScreen as default } from '@/shell/status/suspended-screen';
