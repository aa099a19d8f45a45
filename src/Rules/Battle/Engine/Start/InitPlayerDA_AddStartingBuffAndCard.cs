/*
 * Finishes the setup of a battle. Preparing the sub-actions turns each starting buff record into
 * buffs for the players it is meant for, so the model must hold its players by then. Execute
 * itself only switches the model to accepting input, and does so even without any buffs.
 */
namespace ZarnGame;

/// <summary>Gives event battles their starting buffs, and opens the battle for input.</summary>
public class InitPlayerDA_AddStartingBuffAndCard : DisplayActionBase
{
    public List<SingleBattleStartingBuffDBEntity>? startBuffs;

    public InitPlayerDA_AddStartingBuffAndCard(List<SingleBattleStartingBuffDBEntity>? startBuffs)
    {
        this.startBuffs = startBuffs;
    }

    public override void PrepareSubActions(BattleModel model)
    {
        base.PrepareSubActions(model);
        AddSubActions(PrepareStartGameBuff(model));
    }

    public override void Execute(BattleModel model) => model.modelState = EBattleModelState.AcceptInputAction;

    public override List<BattleHistory> GetDAHistorys() => [new BattleHistory { isClear = true, DAname = GetType().Name }];

    public List<DisplayActionBase> PrepareStartGameBuff(BattleModel model)
    {
        var actions = new List<DisplayActionBase>();
        // Records come first and players second, so a record reaches all its players before the
        // next begins. The buffs are requested again for each player.
        foreach (var record in startBuffs ?? [])
            foreach (var player in model.players)
                if (IsMeant(player, record.buffOwner)) actions.AddRange(CreateAddBuffDasFromBuffsAndPlayer(GetSeperateBuffsFromOne(record), player, model));
        return actions;
    }

    /// <summary>
    /// Any owner other than All and AI selects the human players: for them the right side is false,
    /// which matches isAI being false.
    /// </summary>
    private static bool IsMeant(PlayerBase player, OwnerOfBuff_SingleBattle owner) =>
        owner == OwnerOfBuff_SingleBattle.All || player.info.isAI == (owner == OwnerOfBuff_SingleBattle.AI);

    /// <summary>One buff for each number of the record.</summary>
    public List<VariableAbilityBuffBase> GetSeperateBuffsFromOne(SingleBattleStartingBuffDBEntity record)
    {
        var buffs = new List<VariableAbilityBuffBase>();
        var row = SpecialGeneralBuffExcelManager.Instance.GetDataByID(record.specialGeneralBuffId);
        // A row barred from battle is skipped silently, whereas a missing row goes on to the loop
        // and is logged there.
        if (row is { bringToBattle: false }) return buffs;
        // A record with the numbers 3 and 5 asks for two buffs, at index 0 and 1; one without
        // numbers gives none. A failure at one index is logged and doesn't stop the others.
        for (var i = 0; i < record.intParamList.Count; i++)
        {
            if (row != null && CardDataParser.Instance.GetVariableBuffClassByName(row.buffClass, record, i) is { } buff) buffs.Add(buff);
            else MorviaLogger.m_errorLogger($"Starting buff {record.specialGeneralBuffId}: no such row, or no class {row?.buffClass}");
        }
        return buffs;
    }

    /// <summary>
    /// The int.MinValue as caster can't be any player's index, so these buffs count as nobody's.
    /// </summary>
    public List<DisplayActionBase> CreateAddBuffDasFromBuffsAndPlayer(
        List<VariableAbilityBuffBase> buffs, PlayerBase player, BattleModel model) =>
        [.. buffs.SelectMany(buff => player.buffCarrier.AddBuff(buff, model, casterIndex: int.MinValue, shouldExclusive: false))];
}
