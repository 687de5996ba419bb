/*
 * Shows a news item in full: title, time and category, text, survey, pictures, videos, and the
 * foot with the rating. It holds no state, so a rating or a survey answer goes up through the
 * callbacks, and the owner has to pass in a changed item.
 */
import { StyleSheet, Text, View } from 'react-native';

import { ImageGallery } from '@/components/media/ImageGallery';
import { VideoGallery } from '@/components/media/VideoGallery';
import { LinkifiedText } from '@/components/texts/LinkifiedText';
import { AppColors, AppMetrics, AppTexts, font, scaleSize } from '@/theme';

import { NewsFoot } from './NewsFoot';
import { NewsLine, timeOf } from './NewsHeading';
import { NewsSurvey } from './NewsSurvey';
import type { NewsDetailItem, SurveyAnswer } from './types';

interface Props {
  data: NewsDetailItem;
  /**
   * Gets whatever the stars report; unlike the card of the list, this view doesn't compare it with
   * the current rating.
   */
  onChangeRate: (rate: number) => void;
  /**
   * Gets a boolean from a yes-or-no question, and otherwise option ids as text.
   */
  onAnswer: (answer: SurveyAnswer) => void;
}

/** A news item in full. */
export const NewsContent = ({ data, onChangeRate, onAnswer }: Props) => (
  <View style={styles.content}>
    <Text style={styles.title} role="heading">
      {data.tieuDe.toUpperCase()}
    </Text>
    <NewsLine time={timeOf(data.confirmTime)} group={`Loại tin: ${data.nhom}`} />
    <LinkifiedText style={styles.text}>{data.noiDung}</LinkifiedText>
    <NewsSurvey data={data} onAnswer={onAnswer} />
    <ImageGallery images={data.images} />
    <VideoGallery videos={data.videos} />
    <View style={styles.foot}>
      <NewsFoot item={data} onChangeRate={onChangeRate} />
    </View>
  </View>
);

/**
 * The content has no padding at the bottom, so that what follows starts right below the line that
 * closes the foot.
 */
const styles = StyleSheet.create({
  content: { padding: AppMetrics.padding, paddingBottom: 0 },
  title: { ...AppTexts.heading, textAlign: 'center' },
  text: font(16, 'regular', AppColors.black),
  foot: {
    borderBottomColor: AppColors.lightGray,
    borderBottomWidth: 0.5,
    marginTop: scaleSize(10),
  },
});
