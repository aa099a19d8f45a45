namespace ZarnGame;

/// <summary>Gives event battles their starting buffs, and opens the battle for input.</summary>
public class InitPlayerDA_AddStartingBuffAndCard : DisplayActionBase
{
    public List<SingleBattleStartingBuffDBEntity>? startBuffs;

    public InitPlayerDA_AddStartingBuffAndCard(List<SingleBattleStartingBuffDBEntity>? startBuffs)
    {
        this.startBuffs = startBuffs;
    }

    public override void PrepareSubActions(BattleModel model) => throw new NotImplementedException();

    public override void Execute(BattleModel model) => throw new NotImplementedException();

    public override List<BattleHistory> GetDAHistorys() => [new BattleHistory { isClear = true, DAname = GetType().Name }];

    public List<DisplayActionBase> PrepareStartGameBuff(BattleModel model) => throw new NotImplementedException();

    public List<VariableAbilityBuffBase> GetSeperateBuffsFromOne(SingleBattleStartingBuffDBEntity record) => throw new NotImplementedException();

    public List<DisplayActionBase> CreateAddBuffDasFromBuffsAndPlayer(
        List<VariableAbilityBuffBase> buffs, PlayerBase player, BattleModel model) => throw new NotImplementedException();
}
