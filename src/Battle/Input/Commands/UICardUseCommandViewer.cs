using Engine;

namespace ZarnGame.Battle;

/// <summary>The card that is about to be used, with the last questions about it. The board stays in sight.</summary>
public class UICardUseCommandViewer : UISingleton<UICardUseCommandViewer>
{
    public enum UICommandState
    {
        Hide = 0,
        Show = 1,
    }

    [Part] public UIShowTweener _tweener = null!;
    [Part] public CardInfoDisplay _confirmCardInfo = null!;
    [Part] public Text _cardNameText = null!;
    [Part] public Text _cardInfoText = null!;
    [Part] public ClickableText _clickableText = null!;
    [Part] public UICardDisplayIcon _displayIcon = null!;
    [Part] public BattleCardCommandDisplayer _displayer = null!;

    /// <summary>Says that what happens on the board is not real yet.</summary>
    [Part] public SceneObject _previewTag = null!;
    [NotCopied] private UICommandState _currentState;

    /// <summary>Returns the instance, creating it on first use.</summary>
    public static Task<UICardUseCommandViewer?> GetInstance() => GetInstanceOn(UITransformReference.PopupCanvas);

    public async Task SetConfirmCardDisplay(CardInfoBattle info)
    {
        if (info is not { Card: { cardBaseExcel: { } row } card }) throw new ArgumentException("The card isn't in a battle", nameof(info));
        _cardNameText.Content = row.cardName;
        _clickableText.UICamera = OverlapUIManager.Instance.myCanvas.Camera;
        _cardInfoText.Content = CardWords.Of(card, info.Player, complicated: false);
        await _confirmCardInfo.SetUpDisplay(info);
        _displayIcon.SetUp(row.CardDisplayType);
    }

    /// <returns>Whether the player went through all questions.</returns>
    public Task<bool> HandleCommand(IUICardCommand command) => _displayer.HandleCommand(command);

    /// <returns>Ends when it has come or gone.</returns>
    public Task SetState(UICommandState state)
    {
        if (state == _currentState) return Task.CompletedTask;
        _currentState = state;
        if (state is UICommandState.Hide)
        {
            // Drop the pending callback without calling it.
            _displayer.Object.Active = _previewTag.Active = false;
            _displayer.Object.Active = true;
            return _tweener.Hide(CancellationToken.None);
        }
        Transform.SetAsLastSibling();
        return _tweener.Play(CancellationToken.None);
    }
}
