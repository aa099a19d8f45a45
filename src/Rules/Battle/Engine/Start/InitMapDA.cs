/*
 * Gives a model its board and the NPCs that stand on it from the beginning. Execute makes a board
 * from the template, installs it and resets the turn count, then places each NPC of the board's
 * list. Bad data, such as an unknown NPC or a missing slot, throws and leaves the model partly
 * built.
 */
namespace ZarnGame;

/// <summary>Builds a model's board from the template that the setting loaded.</summary>
public class InitMapDA : DisplayActionBase
{
    public FullMapData mapData;
    /// <summary>
    /// Filled by Execute and keyed by start position, so it is empty until then.
    /// </summary>
    public Dictionary<(int x, int y), NPCBase> newNpcs = [];

    public InitMapDA(FullMapData mapData) => this.mapData = mapData;

    public override void Execute(BattleModel model)
    {
        var board = mapData.MakeBoard();
        board.modelType = model.modelType;
        // The board has to be in the model before the loop, because PlaceNPC looks up slots and
        // adds NPCs through the model.
        model.mapData = board;
        model.turnCount = 0;
        foreach (var start in board.originNPCs) newNpcs[(start.x, start.y)] = PlaceNPC(start, model);
    }

    private NPCBase PlaceNPC(StartNPCData start, BattleModel model)
    {
        var row = NPCExcelManager.Instance.GetDataByID(start.npcName) ?? throw new DAExecuteExcetion(this, "NPC Exce; is null");
        if (model.mapData.getSlot(start.x, start.y) == null) throw new DAExecuteExcetion(this, "OriginSlot is null");
        var npc = NPCClasses.Make(row.npcClassName, row.cardID, start.npcLv) ?? throw new DAExecuteExcetion(this, "No Such Type");
        // The level is set before init, so that init can rely on it.
        npc.level = start.npcLv;
        npc.init();
        var result = model.AddNewNPC(start.x, start.y, npc);
        return result.IsGeneralSuccsess() ? npc : throw new DAExecuteExcetion(this, $"ResultCode = {result}");
    }

    public override DisplayActionBase SelfCopy() => ShallowCopy();

    public override string GetDALog() => base.GetDALog() + $"[MapData = {mapData}]";

    public override List<BattleHistory> GetDAHistorys() => [new BattleHistory { isClear = true, DAname = GetType().Name }];
}
