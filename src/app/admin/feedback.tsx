export { FeedbackAdmin as default } from '@/admin/operations/feedback/feedback-admin';
