export { CtrRoutePlanner as default } from '@/features/center/route-planner/ctr-route-planner';
