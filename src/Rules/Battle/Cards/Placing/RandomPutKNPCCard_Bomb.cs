/*
 * Scatters bombs through the base class's draw, each with scaled param2 as damage and a cross of
 * distance 1, with effects at the caster and at each landing slot.
 */
namespace ZarnGame;

public class RandomPutKNPCCard_Bomb : RandomPutKNPCCard
{
    /// <summary>
    /// Stands here and not in the level table, so it is the same at each card level.
    /// </summary>
    private const int TurnsToLive = 3;

    protected override NPCBase GetTargetNPC(BattleModel model, UsingCardInput input) => new BasicBombNPC(
        Damage(EDamageSourceType.Bomb, Scaled(cardLevelExcel!.param2), input), new DistanceStruct(EDistanceRule.Cross, 1), TurnsToLive);

    protected override List<DisplayActionBase> GetCastesrEffect(BattleModel model, PlayerBase caster) => [caster.currentSlot!.ShowEffect("BombBurst")];

    protected override List<DisplayActionBase> GetPutNPCEffect(BattleModel model, MapGridSlot slot) => [slot.ShowEffect("BombLanding")];
}
