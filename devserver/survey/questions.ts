/** Questions of the demo's surveys, and the options for writing new ones. */

export const ONE = 1;
export const SEVERAL = 2;
export const FREE = 3;

/**
 * The IDs are the values that typeQuestion holds in a saved question.
 */
export const questionTypes = [
  { id: ONE, name: 'Chọn 1 đáp án' },
  { id: SEVERAL, name: 'Chọn nhiều đáp án' },
  { id: FREE, name: 'Nhập đáp án' },
];

export const kinds = [
  { id: 1, tenLoai: 'Ý kiến người lao động', tenVietTat: 'YKNLD' },
  { id: 2, tenLoai: 'Đào tạo', tenVietTat: 'DT' },
  { id: 3, tenLoai: 'Bữa ăn ca', tenVietTat: 'MEAL' },
];

/** A question as it is saved with a survey. */
export interface Asked {
  cauHoi: string;
  typeQuestion: number;
  isRequire: boolean;
  /**
   * Filled even for a free-text question, which gets a single prompt as its answer.
   */
  answers: { answer: string; selected_DapAnPhu: boolean }[];
}

/**
 * A question mark at the end of an answer is a marker and not part of the text: "Khó hiểu?" is
 * saved as "Khó hiểu" with selected_DapAnPhu true. Only single-choice questions are required.
 */
const asked = (typeQuestion: number, cauHoi: string, ...answers: string[]): Asked => ({
  cauHoi,
  typeQuestion,
  isRequire: typeQuestion === ONE,
  answers: (answers.length ? answers : ['Nhập câu trả lời']).map(answer => ({
    answer: answer.replace('?', ''),
    // True if the answer asks for a reason.
    selected_DapAnPhu: answer.endsWith('?'),
  })),
});

export const aboutWork = [
  asked(ONE, 'Bạn có hài lòng với môi trường làm việc không?', 'Hài lòng', 'Bình thường', 'Chưa hài lòng?'),
  asked(
    SEVERAL,
    'Xưởng cần cải thiện những gì?',
    'Quạt và ánh sáng',
    'Chỗ để xe',
    'Nhà vệ sinh',
    'Điều khác?',
  ),
  asked(FREE, 'Bạn muốn nói thêm điều gì với công ty?'),
];

/**
 * The second question passes no answers, so it gets the default prompt.
 */
export const aboutTraining = [
  asked(ONE, 'Buổi đào tạo có dễ hiểu không?', 'Dễ hiểu', 'Khó hiểu?'),
  asked(FREE, 'Bạn muốn học thêm nội dung nào?'),
];

/**
 * The dishes carry no marker, so choosing one asks for no reason, and the question may be skipped.
 */
export const aboutMeals = [
  asked(ONE, 'Bữa ăn ca hôm nay thế nào?', 'Ngon', 'Vừa miệng', 'Không ngon?'),
  asked(SEVERAL, 'Tuần sau bạn muốn ăn món nào?', 'Cá kho', 'Thịt luộc', 'Gà xào sả ớt', 'Canh chua'),
];
