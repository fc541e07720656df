export { PendingScreen as default } from '@/features/membership/pending/pending-screen';
