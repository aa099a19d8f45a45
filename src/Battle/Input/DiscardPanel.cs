using Engine;

namespace ZarnGame.Battle;

/// <summary>One card of the hand must go: the player taps it.</summary>
public class DiscardPanel : UIPopupBase
{
    /// <summary>Gets the chosen card's control index.</summary>
    [NotCopied] public Action<int>? Del_SelectPlayer;
    [Part] public Transform cards_parent = null!;

    /// <summary>The pattern: a card that is a button.</summary>
    [Part] public SceneObject card_pre = null!;
    [NotCopied] private WidgetPool<BattleCard>? deckCards;

    /// <summary>The battle waits for the choice.</summary>
    public override bool AutoHideByBlackBackground => false;

    public void SetData(IReadOnlyList<AbstractZarnCardBase> cards, PlayerBase currentPlayer, Action<int> onSelected)
    {
        deckCards ??= new(card_pre.GetComponent<BattleCard>()!, cards_parent);
        ForgetClicks();
        deckCards.Restart();
        foreach (var card in cards)
        {
            var (widget, index) = (deckCards.Next(), card.controlIndex);
            widget.SetData(currentPlayer, card, EBattleCard1Type.Discard);
            widget.GetComponent<ButtonAnimationComponent>()!.CallBackFunction.Add(() => OnClick_SelectCard(index));
        }
        deckCards.HideRest();
        Del_SelectPlayer = onSelected;
    }

    /// <summary>It comes up in the middle of the board, where players click while their hero walks.</summary>
    public override void OnShow()
    {
        base.OnShow();
        IgnorePressesUntilPause();
    }

    /// <summary>The first choice counts.</summary>
    public void OnClick_SelectCard(int idx)
    {
        ForgetClicks();
        Del_SelectPlayer?.Invoke(idx);
    }

    /// <summary>The back key can't refuse the choice.</summary>
    public override void OnPress_SmartphonePrev() { }

    private void ForgetClicks()
    {
        foreach (var widget in deckCards?.Shown ?? []) widget.GetComponent<ButtonAnimationComponent>()!.CallBackFunction.RemoveAll();
    }
}
