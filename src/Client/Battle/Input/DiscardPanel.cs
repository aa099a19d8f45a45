using Engine;

namespace ZarnGame;

/// <summary>One card of the hand must go: the player taps it.</summary>
public class DiscardPanel : UIPopupBase
{
    /// <summary>Gets the chosen card's control index.</summary>
    [NotCopied] public Action<int>? Del_SelectPlayer;
    [Part] public Transform cards_parent = null!;

    /// <summary>The pattern: a card that is a button.</summary>
    [Part] public SceneObject card_pre = null!;
    [NotCopied] private readonly List<BattleCard> deckCards = [];

    /// <summary>The battle waits for the choice.</summary>
    public override bool AutoHideByBlackBackground => false;

    public void SetData(IReadOnlyList<AbstractZarnCardBase> cards, PlayerBase currentPlayer, Action<int> onSelected)
    {
        while (deckCards.Count < cards.Count) deckCards.Add(SceneObject.Instantiate(card_pre, cards_parent).GetComponent<BattleCard>()!);
        ForgetClicks();
        for (var i = 0; i < deckCards.Count; i++)
        {
            var widget = deckCards[i];
            widget.Object.Active = i < cards.Count;
            if (i >= cards.Count) continue;
            var index = cards[i].controlIndex;
            widget.SetData(currentPlayer, cards[i], EBattleCard1Type.Discard);
            widget.GetComponent<ButtonAnimationComponent>()!.CallBackFunction.Add(() => OnClick_SelectCard(index));
        }
        Del_SelectPlayer = onSelected;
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
        foreach (var widget in deckCards) widget.GetComponent<ButtonAnimationComponent>()!.CallBackFunction.RemoveAll();
    }
}
