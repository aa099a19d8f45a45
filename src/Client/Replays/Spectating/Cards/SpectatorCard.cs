using Engine;

namespace ZarnGame.Client;

/// <summary>A small card of a player who is watched. It can only be held for its explanation.</summary>
public abstract class SpectatorCard : BattleCardBehaviourBase
{
    /// <summary>All that tells which card it is.</summary>
    [Part] public SceneObject face = null!;
    /// <summary>Larger than the card's own name would be at this size.</summary>
    [Part] public Text nameText = null!;
    [Part] public GeneralCard generalCard = null!;
    [Part] public Image raycastTarget = null!;

    /// <summary>Whether the card's cost counts: found cards are free.</summary>
    protected bool IsFromDeck => runtimeType is EBattleCard1Type.Hand or EBattleCard1Type.Deck;

    /// <summary>Without a card the widget is hidden.</summary>
    public override void SetData(PlayerBase? player, AbstractZarnCardBase? card, EBattleCard1Type runtimeType, bool useSecretCardBack = false)
    {
        this.player = player;
        this.card = card;
        this.runtimeType = runtimeType;
        if (player is null || card is not { cardBaseExcel: { } row })
        {
            HideCard();
            return;
        }
        ShowCard();
        var (level, offset) = (card.cardLevelExcel?.cardLevel ?? 1, IsFromDeck ? (int)card.ManaOffset : 0);
        generalCard.InitBasicImage(row);
        generalCard.InitDecoration(row.id, level, showCardFuncTypeIcon: true, showName: false, showLevel: false, IsFromDeck, offset);
        nameText.Content = row.cardName;
        generalCard.cardCostText!.Color = player.currentMana < offset + card.cardLevelExcel?.manaCost
            ? BattleDisplayUtilities.BATTLECARD_MANA_NOTENOUGH
            : BattleDisplayUtilities.BATTLECARD_MANA_ENOUGH;
    }

    public override void SetRaycastTarget(bool takesHits) => raycastTarget.TakesHits = takesHits;
}
