export { CtrPerformanceScreen as default } from '@/features/buying-point/performance/performance-screen';
