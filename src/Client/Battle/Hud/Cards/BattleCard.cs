/*
 * Fills a card widget from a player and a card, with the list's type deciding which decorations it
 * gets. SetData may be called again for another card; it also decides whether the widget takes
 * hits.
 */
using System.Numerics;
using Engine;

namespace ZarnGame;

/// <summary>A card of a list in a battle: the slot deck, or the cards of which one must go.</summary>
public class BattleCard : BattleCardBehaviourBase
{
    [Part] public GeneralCard generalCard = null!;
    [Part] public Graphic raycastTarget = null!;

    public override void SetData(PlayerBase? player, AbstractZarnCardBase? card, EBattleCard1Type runtimeType, bool useSecretCardBack = false)
    {
        base.SetData(player, card, runtimeType);
        SetRaycastTarget(player is not null && card is not null);
        // Without a player or a card row the widget keeps its former picture, but SetRaycastTarget
        // may already have made it deaf to hits.
        if (player is null || card is not { cardBaseExcel: { } row }) return;
        generalCard.InitBasicImage(row, loadWhiteVerCardBack: true);
        // A card without a level row is shown as level 1.
        var level = card.cardLevelExcel?.cardLevel ?? 1;
        if (runtimeType == EBattleCard1Type.SlotDeckTopCard) generalCard.InitDecoration_Free(row.id, level, showCardFuncTypeIcon: true, showName: true, showLevel: true);
        else
        {
            // The cost is shown just for cards of the hand and the deck.
            var showCost = runtimeType is EBattleCard1Type.Hand or EBattleCard1Type.Deck;
            generalCard.InitDecoration(row.id, level, showCardFuncTypeIcon: true, showName: true, showLevel: true, showCost);
        }
        Trigger_Using(false);
    }

    public override void SetRaycastTarget(bool takesHits) => raycastTarget.TakesHits = takesHits;

    protected override void OnCreated()
    {
        base.OnCreated();
        InitOnAwake();
    }
}
