export { SubscriptionsAdmin as default } from '@/admin/operations/subscriptions/subscriptions-admin';
