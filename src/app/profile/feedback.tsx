export { FeedbackPage as default } from '@/features/public/feedback/feedback-page';
