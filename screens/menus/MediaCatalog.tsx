import { useEffect, useState } from 'react'
import { ampEvents } from '@/core/analytics/ampEvents'
import { amplitudeEvent } from '@/core/analytics/amplitude'
import { useAnswer } from '@/core/loading/useAnswer'
import { getMediaList, type MediaFile } from '@/core/requests/media'
import { SceneRouter } from '@/core/router'
import { useTexts } from '@/texts/useTexts'
import { List } from '@/ui/lists/List'
import { Page } from '@/ui/pages/Page'
import { UniversalRow } from '@/ui/rows/UniversalRow'
import { MediaCard } from './MediaCard'
import { sortFiles } from './sortFiles'

export interface MediaCatalogProps {
  /** The chosen one. */
  file?: MediaFile
  saveMedia: (file: MediaFile) => void
  /** None is chosen any more. */
  deleteSelected: () => void
}

/** The company's sound files, to choose one of them. */
export function MediaCatalog({ file, saveMedia, deleteSelected }: MediaCatalogProps) {
  const texts = useTexts()
  const [selected, select] = useState(file?.storageFileName)
  const { data = [] } = useAnswer(getMediaList({ type: 'messages' }))

  useEffect(() => {
    amplitudeEvent(ampEvents.MEDIA_CATALOG_LIST)
    return () => amplitudeEvent(ampEvents.MEDIA_CLOSE_LIST)
  }, [])

  function choose(next: MediaFile) {
    saveMedia(next)
    select(next.storageFileName)
  }

  function unselect() {
    deleteSelected()
    select(undefined)
  }

  function press(next: MediaFile) {
    if (next.storageFileName === selected) return unselect()
    amplitudeEvent(ampEvents.MEDIA_CHOOSE_FROM_LIST)
    choose(next)
  }

  function openCard(next: MediaFile) {
    const isSelect = next.storageFileName === selected
    amplitudeEvent(ampEvents.MEDIA_CARD_OPEN)
    SceneRouter.open('mediaCard', {
      name: next.fileName,
      content: (
        <MediaCard
          {...next}
          isSelect={isSelect}
          save={() => {
            amplitudeEvent(ampEvents.MEDIA_CHOOSE_FROM_CARD)
            choose(next)
            SceneRouter.jump('mediaCatalog')
          }}
          deleteMediaInCatalog={() => isSelect && unselect()}
        />
      ),
      cancelMethod: () => amplitudeEvent(ampEvents.MEDIA_CARD_CLOSE),
    })
  }

  return (
    <Page
      title={texts.CHOOSE_MEDIA_IN_CATALOG_TITLE}
      list={
        <List
          testID="media"
          data={sortFiles(data)}
          keyOf={({ storageFileName }) => storageFileName}
          extraData={selected}
          renderRow={row => (
            <UniversalRow
              testID={`media_${row.storageFileName}`}
              checked={row.storageFileName === selected}
              leftText={row.fileName}
              leftTextLineSettings={{ numberOfLines: 1 }}
              rightIcon={{ name: 'check', color: row.storageFileName === selected ? 'MAIN' : 'transparent' }}
              touchButton={{
                name: 'more',
                accessibilityLabel: row.fileName,
                testID: `more_${row.storageFileName}`,
                method: () => openCard(row),
              }}
              onPress={() => press(row)}
            />
          )}
        />
      }
    />
  )
}
