export { Welcome as default } from '@/features/public/intro/welcome';
