export { DisputeQueue as default } from '@/admin/operations/disputes/dispute-queue';
