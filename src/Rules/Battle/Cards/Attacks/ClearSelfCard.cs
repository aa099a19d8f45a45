namespace ZarnGame;

public class ClearSelfCard : BuffTakingCard
{
    /// <summary>The buff types that make this card worth playing for the AI.</summary>
    private static readonly EBuffType[] Weighty =
    [
        EBuffType.SpiritCard, EBuffType.TacticCenter, EBuffType.ControlRelated, EBuffType.SleepWalk, EBuffType.Corvin, EBuffType.Freeze,
    ];

    protected override List<DisplayActionBase> GetEffects(BattleModel model, UsingCardInput input)
    {
        if (model.getPlayer(input.targetPlayerIndex) is not { } target) return [];
        var caster = GetCaster(model, input);
        var buffs = target.buffCarrier;
        if (!target.IsAllyOf(caster)) return buffs.RemoveUtilityTypeBuff(Removed(target, caster), model);
        // Ice comes with a throw of zero, which would hold the thawed player as well.
        return
        [
            .. buffs.RemoveUtilityTypeBuff([.. Removed(target, caster), EBuffUtilityType.NegativeFreeze], model),
            .. target.diceBuffQueue.Count > 0 ? [new RemoveDiceBuffDA(target.playerIndex)] : Array.Empty<DisplayActionBase>(),
        ];
    }

    public override bool IsEffectiveAt(BattleModel model, UsingCardInput input) => FindsAny(model, input)
        || model.getPlayer(input.targetPlayerIndex) is { } target && target.IsAllyOf(GetCaster(model, input))
            && (target.diceBuffQueue.Count > 0 || target.buffCarrier.GetSomeTypeBuffCount([EBuffUtilityType.NegativeFreeze]) > 0);

    public override void PreExecuteAtModel(BattleModel model, UsingCardInput input)
    {
        base.PreExecuteAtModel(model, input);
        var (target, utility) = Aim(model, input);
        foreach (var type in Weighty) target.AI_RemoveCertainTypeBuff(type, utility);
    }

    public override List<UsingCardInput> GetAllPossibleInput(BattleModel model, UsingCardInput input)
    {
        var (target, utility) = Aim(model, input);
        return Weighty.Any(type => target.AI_CountCertainTypeBuff(type, utility) > 0) ? [input] : [];
    }

    private static (BuffCarrier target, EBuffUtilityType utility) Aim(BattleModel model, UsingCardInput input)
    {
        var target = model.players[input.targetPlayerIndex];
        return (target.buffCarrier, target.IsAllyOf(GetCaster(model, input)) ? EBuffUtilityType.Negative : EBuffUtilityType.Positive);
    }
}
