import { HistoryScreen } from '@/features/settlement/history/history-screen';

export default function CtrHistory() {
  return <HistoryScreen role="ctr" />;
}
