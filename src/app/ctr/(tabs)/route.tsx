export { CtrRoutePlanner as default } from '@/features/buying-point/route-planner/ctr-route-planner';
