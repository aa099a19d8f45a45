namespace ZarnGame;

/// <summary>Parameters: a mana buff's name and its numbers.</summary>
public class ManaOffsetBless : BlessBase
{
    public override List<DisplayActionBase> GetDAs(BattleController controller)
    {
        var actions = base.GetDAs(controller);
        if (GetExcel is not { } row || controller.dataModel.getPlayer(owner) is not { } player) return actions;
        // The buff id is consumed even if no buff is added: stored replays depend on this numbering.
        var buffId = player.buffCarrier.GetNextCounter();
        var (first, second) = (row.intBlessParams[1], row.intBlessParams[2]);
        AbilityBuffBase? buff = row.BlessParams[0] switch
        {
            "FixedManaGainBuff" => new FixedManaGainBuff(first),
            "FixedManaLostBuff" => new FixedManaLossBuff(first),
            "DynamicManaGainBuff" => new DynamicManaGainBuff(first, second),
            "DynamicManaLossBuff" => new DynamicManaLossBuff(first, second),
            "TargetTurnManaBuff" => new TargetTurnManaBuff(first, second),
            _ => null,
        };
        if (buff != null) actions.Add(new AddBuffDA(owner, buffId, buff, showAnimation: true));
        return actions;
    }
}
