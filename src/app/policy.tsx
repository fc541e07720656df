export { PolicyPage as default } from '@/features/public/policy/policy-page';
