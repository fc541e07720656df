export { CtrPerformanceScreen as default } from '@/features/center/performance/ctr-performance-screen';
