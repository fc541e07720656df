export { VehiclesScreen as default } from '@/features/center/vehicles/vehicles-screen';
