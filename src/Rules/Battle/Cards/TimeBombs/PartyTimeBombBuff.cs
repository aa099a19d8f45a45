/*
 * Keeps a bomb's damage, caster and blast area, and hands the pass count and the jump range to the
 * base class. PassEffect supplies the flight shown for a jump, and WhenCountToZero builds the
 * explosion around the player it is given. GetDamage feeds the blast, the AI's value and the
 * description alike, so a change to it reaches all three.
 */
namespace ZarnGame;

/// <summary>Jumps to the nearest player at every turn end, and goes off where its last jump leads.</summary>
public class PartyTimeBombBuff : AutoPassBuffBase
{
    private const int CardId = 87;

    private readonly int damageValue;
    private readonly int caster;
    private readonly DistanceStruct explodeArea;

    public PartyTimeBombBuff(int caster, int damageValue, int passCount, DistanceStruct passArea, DistanceStruct explodeArea)
        : base(passCount, passArea)
    {
        this.caster = caster;
        this.damageValue = damageValue;
        this.explodeArea = explodeArea;
        buffType = EBuffType.PartyTimeBomb;
    }

    public DamageData GetDamage() =>
        new(EDamageSourceType.TimeBomb) { damageType = EDamageType.NormalDamage, originValue = damageValue, casterIndex = caster };

    /// <summary>
    /// No flight is shown when the target already holds the bomb, as it would start and end at the
    /// same player.
    /// </summary>
    public override List<DisplayActionBase> PassEffect(BattleModel model, PlayerBase targetPlayer) =>
        targetPlayer.playerIndex == buffCarrier.ownerPlayer.playerIndex
            ? []
            : [new PassTimeBombBulletPerformanceDA("TimeBombBullet", targetPlayer.currentSlot!.GetCoordinate(), roundCount)];

    public override List<DisplayActionBase> WhenCountToZero(BattleModel model, PlayerBase targetPlayer)
    {
        // The blast is centred on the target's slot, not on the carrier's, so the two may differ.
        var slot = targetPlayer.currentSlot!;
        return
        [
            new TriggerBuffDA(targetPlayer.playerIndex, this, CardId, isPositive: true),
            new Bomb_GroupDA(slot.x, slot.y,
            [
                .. ExplosionComputer.getExplosionDAList(
                    model, slot, EDirection.Middle, explodeArea, GetDamage(), TriggerEvent.SmallBoom, caster, isDirectDamage: false),
                .. ExplosionComputer.ExplodeNPC(model, slot, EDirection.Middle, explodeArea),
            ]),
        ];
    }

    public override bool GrowsWithItsNumbers => true;

    /// <summary>Between two players its way is sure; among more, anybody may be the last.</summary>
    public override float GetBuffPoint(BattleModel battleModel, PlayerBase player)
    {
        var damage = GetDamage();
        damage.receiverIndex = player.playerIndex;
        var cost = BuffDescDisplayer.ShownValue(damage, battleModel) * GameDefinitions.Instance.VALUE_HEALTH_RATIO;
        // With one other player alive the bomb changes sides at each jump, so the parity of
        // roundCount decides: even counts against the holder, odd in their favour. Otherwise a
        // cost of 30 with three others gives 30 * 2 / 4 = 15, and with no others -30.
        var others = battleModel.alivePlayers.Count - 1;
        return others != 1 ? cost * (others - 1) / (others + 1) : roundCount % 2 == 0 ? -cost : cost;
    }

    public override string GetRealDesc(PlayerBase? player, BattleModel? dataModel)
    {
        var damage = GetDamage();
        if (player != null) damage.receiverIndex = player.playerIndex;
        return RowText(roundCount, BuffDescDisplayer.ShownValue(damage, dataModel));
    }
}
