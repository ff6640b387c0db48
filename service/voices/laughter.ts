import { anywhere, wholeWords } from './phrases';

const laugh = '(lo+l|lmf?ao+|rofl|(ha){2,}h?|哈{2,}|[ㅋㅎ]{2,}|[wｗ]+|笑+|草+|[😂🤣💀])';

const dying = [
  anywhere([
    '((아|나|진짜|너무) )*(배가? (너무 )?아[파프]다?( 죽(겠다|을 [것거] 같아))?|죽(겠[다네어]|어|는다|음|을 [것거] 같[아다]))',
    '((もう|まじで?|マジで?|ほんと|やばい?|笑い)、?)*(死(ぬ|んだ)|しぬ)|お?腹が?痛い',
    '(我[真都快]*)?(要?死了?)+|笑[到得][我都快要想]*死了?|我?肚子[好都]?[疼痛]',
  ]),
  wholeWords([
    '((omg|help|ok) )*(i’m (so |literally |actually )?)?(dying|dead|deceased)|i can’t breathe',
  ]),
].join('|');

const besideLaughter = new RegExp(
  `(?<=(^|[.,!?…~、。，！]|${laugh}) ?)(${dying})(?=\\P{L}*${laugh})|(?<=${laugh}[.,!?…~、。，！]? ?)(${dying})(?=\\P{L}*$)`,
  'giu',
);

/** “lmao I’m dying” is only a laugh, and becomes one. Takes and returns a simplified text. */
export const withoutDyingOfLaughter = (said: string): string =>
  said.replace(besideLaughter, 'haha ');
