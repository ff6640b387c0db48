export type DatePickerParams = {
  title?: string;
  initialDate?: Date;
  minDate?: Date;
  maxDate?: Date;
};

export type DatePickerAnswer = { date: Date };
