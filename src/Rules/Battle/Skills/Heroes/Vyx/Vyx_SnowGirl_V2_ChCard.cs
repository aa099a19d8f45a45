/*
 * Asks the target's awake cards first and lets their answer replace the skill or precede it.
 * HitAndFreeze joins the inherited Hit with the freeze, for which param2 goes to FreezeBuff and no
 * longer counts dice buffs.
 */
namespace ZarnGame;

/// <summary>Hits a player and freezes them, unless an awake secret of theirs answers.</summary>
public class Vyx_SnowGirl_V2_ChCard : Vyx_SnowGirl_ChCard
{
    protected override List<DisplayActionBase> GetEffects(BattleModel model, UsingCardInput input)
    {
        var target = model.players[input.targetPlayerIndex];
        // The answer is returned in both cases; only when nothing took place do the performance,
        // hit and freeze follow it.
        return target.CheckAwakeCardTakePlace(input.casterIndex, model, out var answer)
            ? answer
            : [.. answer, new PerformanceDA(TriggerEvent.Vyx_SnowGirl_Ult), .. HitAndFreeze(target, model, input)];
    }

    protected List<DisplayActionBase> HitAndFreeze(PlayerBase target, BattleModel model, UsingCardInput input) =>
    [
        .. Hit(target, input),
        .. FreezeBuff.Seize(target, (int)cardLevelExcel!.param2, model),
    ];
}
