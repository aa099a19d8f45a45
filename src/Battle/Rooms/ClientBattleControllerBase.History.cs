using Engine;

namespace ZarnGame.Battle;

// What has happened, as the history popup tells it.
public partial class ClientBattleControllerBase
{
    /// <summary>By turn, then by the player whose turn it was.</summary>
    public readonly SortedDictionary<int, SortedDictionary<int, List<DisplayActionBase>>> recordBattleDADic = [];

    public void ClearBattleDA() => recordBattleDADic.Clear();

    public override void RecordBattleDA(DisplayActionBase da)
    {
        if (!recordBattleDADic.TryGetValue(dataModel.turnCount, out var turn)) recordBattleDADic[dataModel.turnCount] = turn = [];
        if (!turn.TryGetValue(dataModel.currentPlayerIndex, out var actions)) turn[dataModel.currentPlayerIndex] = actions = [];
        actions.Add(da);
    }

    public override void FinishDA(DisplayActionBase da)
    {
        // A display action can end after its battle was removed from the scene; the battle must not go on then.
        if (hasLeft) return;
        base.FinishDA(da);
        CallAddBattleHistroy();
    }

    public override void CallAddBattleHistroy()
    {
        foreach (var input in playerInputs.Values)
        {
            try { input.AddHistory(); }
            catch (Exception fault) { Log.Error("The battle's history couldn't be shown", fault); }
        }
    }
}
