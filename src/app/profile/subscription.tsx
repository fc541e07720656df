export { SubscriptionScreen as default } from '@/features/membership/subscription/subscription-screen';
