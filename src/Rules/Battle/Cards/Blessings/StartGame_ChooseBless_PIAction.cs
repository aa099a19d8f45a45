/*
 * Takes one player's choice of blessing and, once enough players have chosen, puts all the
 * blessings into effect. ExecuteAction lets Grant check the wish against the start rule and stores
 * the result in the controller's startGamePlayerSelection. The last choice makes CloseSelection
 * add the closing actions to the same list, so they follow that player's announcement. The record
 * keeps both the granted and the wished id.
 */
using ProtoBuf;

namespace ZarnGame;

[ProtoContract]
public class StartGame_ChooseBless_PIAction : PlayerInputActionBase
{
    /// <summary>
    /// Hides the base class's member of this name, so code holding a base reference sees that other
    /// one.
    /// </summary>
    [ProtoMember(5)] public new int playerIndex;
    [ProtoMember(10)] public string targetBless = "";
    public string inputBless = "";

    public StartGame_ChooseBless_PIAction() { }

    public StartGame_ChooseBless_PIAction(int playerIndex, string targetBless)
    {
        this.playerIndex = playerIndex;
        this.targetBless = targetBless;
    }

    public override bool getNextWhenReplay => true;

    public override EBattleModelState AllowBreakState => EBattleModelState.ChooseBless;

    public override GameOPResultCode ExecuteAction(BattleController controller)
    {
        var result = base.ExecuteAction(controller);
        if (!result.IsGeneralSuccsess()) return result;
        // The wish must be saved before targetBless is overwritten, because Grant reads
        // inputBless.
        inputBless = targetBless;
        targetBless = Grant(controller.battleSetting.startRule);
        // Keyed by player, so a repeated choice replaces the earlier one and doesn't raise the
        // count.
        controller.startGamePlayerSelection[playerIndex] = targetBless;
        var actions = new List<DisplayActionBase> { new StartGame_BlessSelectByPlayer_DA(playerIndex, targetBless) };
        if (controller.startGamePlayerSelection.Count >= controller.playerInputs.Count) actions.AddRange(CloseSelection(controller));
        controller.EnqueueDisplayActionList(actions);
        return GameOPResultCode.Success;
    }

    /// <summary>A blessing that wasn't offered is replaced by the first offered one instead of being refused.</summary>
    private string Grant(BattleSetting_StartRule? rule)
    {
        if (rule?.byPlayersParams.GetValueOrDefault(playerIndex) is not { Count: > 0 } offered) return GameDefinitions.Instance.EMPTY_BLESS_NAME;
        // With A, B and C offered and 2 allowed, B is granted, while C (place 2) and an unknown id
        // (place -1) give A. A missing allowance counts as 0 and gives A too.
        var place = offered.IndexOf(inputBless);
        return place >= 0 && place < rule.byPlayerAllowCount.GetValueOrDefault(playerIndex) ? inputBless : offered[0];
    }

    private static List<DisplayActionBase> CloseSelection(BattleController controller)
    {
        var actions = new List<DisplayActionBase> { new StartGame_FinishBlessSelectionBefore_DA() };
        foreach (var (player, id) in controller.startGamePlayerSelection)
        {
            if (BlessFactory.CreateBless(id) is not { } bless) continue;
            actions.Add(new ApplyBlessDA(player, id, bless));
            // ApplyBlessDA sets the owner only when it is executed, but GetDAs runs now and gives
            // no mana while the owner is -1.
            bless.SetOwner(player);
            actions.AddRange(bless.GetDAs(controller));
        }
        actions.Add(new StartGame_FinishBlessSelectionAfter_DA());
        return actions;
    }

    public override BattleRecordPIADBEntity getRecord()
    {
        var row = base.getRecord();
        row.intParam1 = playerIndex;
        row.otherParam1 = targetBless;
        row.otherParam2 = inputBless;
        return row;
    }

    /// <summary>
    /// Only the granted id is read back. Under the same start rule Grant returns it unchanged.
    /// </summary>
    public override void AbsorbRecord(BattleRecordPIADBEntity row)
    {
        base.AbsorbRecord(row);
        playerIndex = row.intParam1;
        targetBless = row.otherParam1;
    }

    public override string GetPIALog() => base.GetPIALog() + "====================== Choose BUFF =====================";
}
