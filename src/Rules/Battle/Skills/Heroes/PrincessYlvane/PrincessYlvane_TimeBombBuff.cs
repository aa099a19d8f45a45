namespace ZarnGame;

/// <summary>Is never passed on: it explodes on the player that its holder meets and hurts nobody else.</summary>
public class PrincessYlvane_TimeBombBuff(int stepCount, int bombDamage, int casterIndex, DistanceStruct area)
    : TimeBombBuff(stepCount, bombDamage, casterIndex, area, cardID: -1)
{
    public override List<DisplayActionBase> CheckDeliverBombDA(BattleModel model, bool activelyPassed, PlayerBase player) =>
        BombPassAndExplodeDA(model, player);

    public List<DisplayActionBase> BombPassAndExplodeDA(BattleModel model, PlayerBase player)
    {
        var holder = buffCarrier.ownerPlayer;
        var slot = holder.currentSlot!;
        return
        [
            new TriggerBuffDA(holder.playerIndex, this, cardID, isPositive: true),
            // It mostly comes from the player who is met, and they haven't hurt themselves.
            new ReceiveDamageDA(player.playerIndex, GetDamageData(holder.playerIndex)),
            new Bomb_GroupDA(slot.x, slot.y, [new CreateSmokeDA(slot.x, slot.y, TriggerEvent.SmallBoom, triggerInMiddle: true)]),
            .. ExplodeNPCsAround(slot, model),
            .. OnRemoveSelf(model),
        ];
    }
}
