export { CtrPerformanceScreen as default } from '@/features/buying-point/performance/ctr-performance-screen';
