/*
 * Runs the closing yes-or-no question, or just holds the view open for a command that asks
 * nothing. HandleCommand picks the case by the command's type, sets up the display, then waits in
 * the base class for a button. A UICardDiceCommand is also a UICardConfirmCommand, so it takes the
 * same path but shows the chosen player and number instead of text.
 */
using Engine;

namespace ZarnGame.Battle;

/// <summary>The last question before a card is used.</summary>
public class UIBattleCardConfirmCommand : UIBattleCardCommandBase
{
    [Part] public UITaskButton _confirmButton = null!;
    [Part] public UITaskButton _cancelButton = null!;

    /// <summary>The question in words.</summary>
    [Part] public SceneObject _confirmRoot = null!;
    [Part] public Text _confirmText = null!;

    /// <summary>What was chosen, where there was something to choose.</summary>
    [Part] public SceneObject _diceRoot = null!;
    [Part] public UIDiceIcon _dicetIcon = null!;
    [Part] public UIPlayerIcon _playerIcon = null!;
    [Part] public UICharFrameSetter _playerFrame = null!;
    public string _normalConfirmCategory = "UICardCommand";
    public string _normalConfirmId = "UseCardTitle";
    public string _alertConfirmCategory = "UICardCommand";
    public string _alertConfirmId = "AlertCardTitle";

    public override async Task<bool> HandleCommand(CancellationToken token, IUICardCommand command)
    {
        if (token.IsCancellationRequested) return false;
        switch (command)
        {
            case UIDisplayInfoOnly:
                await WaitCancel();
                return false;
            case UICardConfirmCommand question:
                SetConfirmText(question);
                // Cross, Escape and closing give null, which is not the confirm button, so they
                // count as a refusal. The result is true even then: the refusal is found in
                // IsConfirm, which callers read through IsCommandFine.
                question.IsConfirm = ReferenceEquals(await Ask([_confirmButton, _cancelButton]), _confirmButton);
                return true;
            default:
                throw new ArgumentException("[UIBattleCardConfirmCommand.HandleCommand] cardInfo.CardCommand wrong type");
        }
    }

    private void SetConfirmText(UICardConfirmCommand question)
    {
        // Both start hidden, so nothing from the previous question remains beside the new one.
        _diceRoot.Active = _confirmRoot.Active = false;
        if (question is UICardDiceCommand dice)
        {
            _diceRoot.Active = true;
            ShowChoice(dice);
            return;
        }
        var (category, id) = question.IsNeedAlert ? (_alertConfirmCategory, _alertConfirmId) : (_normalConfirmCategory, _normalConfirmId);
        // Takes the first text found; with none, the words stay hidden but the buttons still ask.
        if (Localizer.GetLocalizationStartingWith(category, id) is not [var text, ..]) return;
        _confirmText.Content = string.Format(text, question.CardName);
        _confirmRoot.Active = true;
    }

    private void ShowChoice(UICardDiceCommand dice)
    {
        _playerFrame.SetFrame(dice.IsSelf);
        if (dice.Number is { } number) _dicetIcon.SetIcon(number).Forget();
        if (dice.AvaliblePlayers.Find(player => player.playerIndex == dice.PlayerIndex) is { } player) _playerIcon.SetUp(player);
    }
}
