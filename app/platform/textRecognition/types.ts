/** Where a text lies on its picture, in pixels. */
export interface TextFrame {
  left: number;
  top: number;
  width: number;
  height: number;
}

interface Piece {
  text: string;
  frame?: TextFrame;
}

export interface TextBlock extends Piece {
  /** Their elements are the words. */
  lines: { elements: Piece[] }[];
}

export interface RecognizedText {
  /** The whole text of the photo. */
  text: string;
  blocks: TextBlock[];
}
