/*
 * Puts the target to sleepwalking unless an awake secret steps in. GetForecast adds the buff
 * without consulting that secret.
 */
namespace ZarnGame;

public class SleepWalkCard : AbstractZarnCardBase
{
    protected override List<DisplayActionBase> GetEffects(BattleModel model, UsingCardInput input)
    {
        var target = model.players[input.targetPlayerIndex];
        // The secret's reaction replaces both the animation and the buff.
        if (target.buffCarrier.CheckAwakeTakePlace(input.casterIndex, model, out var answer)) return answer;
        return
        [
            new PerformanceDA(target.characterCard.cardId, target.playerIndex, CharacterEvent.SleepWalk, effectName: null),
            .. target.buffCarrier.AddBuff(NewBuff(), model),
        ];
    }

    protected override List<DisplayActionBase> GetForecast(BattleModel model, UsingCardInput input) =>
        model.players[input.targetPlayerIndex].buffCarrier.AddBuffAIUse(NewBuff(), model, shouldExclusive: true);

    /// <summary>
    /// A target who is wide awake or already sleepwalking makes the card pointless.
    /// </summary>
    public override bool IsEffectiveAt(BattleModel model, UsingCardInput input) =>
        model.players[input.targetPlayerIndex].buffCarrier is { IsWideAwake: false } buffs && !buffs.CheckHasThisBuff(EBuffType.SleepWalk);

    private SleepWalkBuff NewBuff() => new((int)cardLevelExcel!.param1);
}
