import type { RefObject } from 'react';
import type { ScrollView, StyleProp, ViewStyle } from 'react-native';

import { FrameScroll } from '@/widgets/frames/frame-scroll';

import { AdminFrame, BODY_STYLE, type AdminFrameProps } from './admin-frame';

interface AdminScreenProps extends AdminFrameProps {
  contentStyle?: StyleProp<ViewStyle>;
  scrollRef?: RefObject<ScrollView | null>;
}

/** A console page whose body is one scrolling column. Long lists take `AdminListScreen`. */
export function AdminScreen({ children, contentStyle, scrollRef, ...frame }: AdminScreenProps) {
  return (
    <AdminFrame {...frame}>
      <FrameScroll ref={scrollRef} contentStyle={[BODY_STYLE, contentStyle]}>
        {children}
      </FrameScroll>
    </AdminFrame>
  );
}
