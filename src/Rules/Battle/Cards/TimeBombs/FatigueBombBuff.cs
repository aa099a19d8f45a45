/*
 * Takes its damage and radius from the card when it is made, and at the turn end turns them into
 * an explosion followed by its own removal. The explosion is computed around the slot where the
 * holder stands at that moment, not where the card was played.
 */
namespace ZarnGame;

/// <summary>Explodes around its holder at their next turn end, sparing their side.</summary>
public class FatigueBombBuff : AbilityBuffBase
{
    private readonly int bombDamage;
    private readonly DistanceStruct areaDistanceStruct;

    public FatigueBombBuff(AbstractZarnCardBase card, EBuffType buffType)
    {
        this.buffType = buffType;
        bombDamage = (int)card.cardLevelExcel!.param1;
        areaDistanceStruct = new DistanceStruct(EDistanceRule.RectangleDistance, (int)card.cardLevelExcel.param2);
        // OnTurnEnd explodes at 1 or less, so a fresh buff is due at the first turn end.
        roundCount = 1;
        utilityType = EBuffUtilityType.Positive;
    }

    public override List<DisplayActionBase>? OnTurnEnd(BattleModel battleModel) =>
        [.. roundCount <= 1 ? BombExplodeDA(battleModel) : [], .. OnRemoveSelf(battleModel)];

    /// <summary>
    /// The holder must stand on a slot. They count as the caster of the damage, and the explosion's
    /// actions come before those that ignite NPCs in the same area.
    /// </summary>
    public List<DisplayActionBase> BombExplodeDA(BattleModel model)
    {
        var holder = buffCarrier.ownerPlayer;
        var slot = holder.currentSlot!;
        var damage = new DamageData { damageType = EDamageType.NormalDamage, originValue = bombDamage, casterIndex = holder.playerIndex };
        return
        [
            new Bomb_GroupDA(slot.x, slot.y, ExplosionComputer.getExplosionDAList(
                model, slot, EDirection.Middle, areaDistanceStruct, damage, TriggerEvent.SmallBoom, holder.playerIndex, isDirectDamage: true)),
            .. ExplosionComputer.IgniteNPC(model, slot, areaDistanceStruct, holder.playerIndex, isIgnited: true),
        ];
    }
}
