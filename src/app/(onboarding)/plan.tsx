export { PlanScreen as default } from '@/features/membership/plan/plan-screen';
