/*
 * Shows a result text and hands the confirm press to the caller's callback. SetData turns a state
 * into localized text and passes it to SetString, which also takes any ready-made text.
 */
using Engine;

namespace ZarnGame.Battle;

/// <summary>
/// The member names double as localization ids under "BattleScreen": Victory looks up "Victory", so
/// renaming one breaks its text.
/// </summary>
public enum EWinOrLoseState
{
    Victory,
    Lose,
    Tie,
}

/// <summary>A battle's result in one word, with one button. The caller closes it.</summary>
public class BattleGameoverPopup : UIPopupBase
{
    [Part] public Text txtWinOrLose = null!;
    [NotCopied] private Action? onClickConfirmDelegate;

    public override bool AutoHideByBlackBackground => false;

    public void SetData(EWinOrLoseState winLoseState, Action? onConfirm) => SetString(Localizer.GetLocalization("BattleScreen", $"{winLoseState}"), onConfirm);

    public void SetString(string text, Action? onConfirm)
    {
        txtWinOrLose.Content = text;
        onClickConfirmDelegate = onConfirm;
    }

    public void OnClick_Confirm() => onClickConfirmDelegate?.Invoke();

    public override void OnPress_SmartphonePrev() => OnClick_Confirm();
}
