using Engine;

namespace ZarnGame.Battle;

/// <summary>A card of a list in a battle: the slot deck, or the cards of which one must go.</summary>
public class BattleCard : MovingBattleCard
{
    [Part] public GeneralCard generalCard = null!;

    public override void SetData(PlayerBase? player, AbstractZarnCardBase? card, EBattleCard1Type runtimeType, bool useSecretCardBack = false)
    {
        base.SetData(player, card, runtimeType);
        SetRaycastTarget(player is not null && card is not null);
        if (player is null || card is not { cardBaseExcel: { } row }) return;
        generalCard.InitBasicImage(row, loadWhiteVerCardBack: true);
        var level = card.cardLevelExcel?.cardLevel ?? 1;
        if (runtimeType == EBattleCard1Type.SlotDeckTopCard)
            generalCard.InitDecoration_Free(row.id, level, showCardFuncTypeIcon: true, showName: true, showLevel: true);
        else
        {
            var showCost = runtimeType is EBattleCard1Type.Hand or EBattleCard1Type.Deck;
            generalCard.InitDecoration(row.id, level, showCardFuncTypeIcon: true, showName: true, showLevel: true, showCost);
        }
        if (controlIndexText != null) controlIndexText.Content = $"{card.controlIndex}";
        Trigger_Using(false);
    }

    public void SetGray(bool isGray) => generalCard.SetGray(isGray);

    /// <summary>Colours the cost by whether it can be paid.</summary>
    public void RefreshMana(int currentMana)
    {
        if (card?.cardLevelExcel is not { } level || generalCard.cardCostText is not { } cost) return;
        cost.Color = currentMana < level.manaCost ? BattleDisplayUtilities.BATTLECARD_MANA_NOTENOUGH : BattleDisplayUtilities.BATTLECARD_MANA_ENOUGH;
    }

    /// <summary>Unlike a card of the current hand, this one saves a world position.</summary>
    public override void ResetPosition()
    {
        base.ResetPosition();
        Transform.Position = _savedPos;
        Transform.LocalEulerAngles = _savedAng;
    }

    protected override void OnCreated()
    {
        base.OnCreated();
        InitOnAwake();
    }
}
