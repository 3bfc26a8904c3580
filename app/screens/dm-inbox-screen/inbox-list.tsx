import { OVERLAY_SPACE } from 'app/components/screen'
import { List } from 'app/design-system/components/atoms/list'
import { SwipeableCell, SwipeableCellContextModel } from 'app/design-system/components/molecules/swipeable-cell'
import type { DirectMessageContext } from 'app/models/direct-message-store/direct-message-context'
import { palette } from 'app/theme/design-system'
import { moderateScale } from 'app/theme/scale'
import { useState } from 'react'
import { DMCell, DMCellSeparator } from './dm-cell'
import { DMCellBackground } from './dm-cell-background'

/** Rows that a swipe to the left opens, one at a time. */
export const InboxList = ({ contexts }: { contexts: readonly DirectMessageContext[] }) => {
  const [swipes] = useState(() => SwipeableCellContextModel.create())
  return (
    <List
      data={contexts}
      keyExtractor={({ id }) => id}
      renderItem={({ item, index }) => (
        <SwipeableCell
          index={index}
          swipeableCellContext={swipes}
          foregroundBgColor={palette.white}
          rightHiddenItem={<DMCellBackground dmContext={item} />}
          closeCellOnTap
        >
          <DMCell dmContext={item} />
        </SwipeableCell>
      )}
      ItemSeparatorComponent={DMCellSeparator}
      onScrollBeginDrag={() => swipes.setActiveIndex(null)}
      showsVerticalScrollIndicator={false}
      keyboardShouldPersistTaps="handled"
      contentContainerStyle={{ paddingTop: moderateScale(4), paddingBottom: OVERLAY_SPACE }}
    />
  )
}
