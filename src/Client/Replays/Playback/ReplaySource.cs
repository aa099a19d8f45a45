using Engine;

namespace ZarnGame.Client;

/// <summary>A record, and what its game mode needs besides to be played.</summary>
/// <param name="simpleReplay">The record's list entry, for likes and shares.</param>
public sealed record ReplaySource(
    CompleteBattleReplay completeReplay,
    SimpleBattleReplay simpleReplay,
    SingleBattleMainDBEntity? singleEvent = null,
    UnionBossFightStageDBEntity? unionBossFightData = null,
    TerritoryStageDBEntity? territoryStage = null)
{
    /// <summary>A new setting with each call, because a battle writes into its own.</summary>
    public BattleSetting MakeSetting()
    {
        var setting = completeReplay.getFullBattleSetting();
        setting.nowSingleBattleEvent = singleEvent;
        setting.guildBossFightData = unionBossFightData;
        setting.unionTerritoryStageDBEntity = territoryStage;
        if (singleEvent is not null) setting.overrideMapID = singleEvent.mapID;
        if (unionBossFightData is not null && UnionBossFightExcelManager.Instance.GetDataByID(unionBossFightData.stageExcelID) is { } stage)
            setting.overrideMapID = stage.mapId;
        return setting;
    }

    /// <summary>Runs the whole record without a screen.</summary>
    /// <returns>The battle at its end; <c>null</c> if the record is damaged.</returns>
    public BattleModel? QuickToEnd()
    {
        try
        {
            var (setting, isBroken) = (MakeSetting(), false);
            if (!completeReplay.IsValid() || setting.playerInfoList.Count != completeReplay.players.Count) return null;
            BattleBridgeController.CheckToReplaceAIName(setting);
            setting.initAsClient();
            BattleController battle = new() { OnBrokenStep = (_, _) => isBroken = true };
            battle.SetData(setting);
            battle.SetInputs(setting.playerInfoList.Index().ToDictionary(static seat => seat.Index, static _ => new BattleInputExecutorBase()));
            battle.SetCampaignData(setting.targetCampaignId);
            battle.Init();
            battle.StartGame();
            foreach (var input in completeReplay.GetPIAList().TakeWhile(_ => !isBroken)) battle.EnqueuePlayerInputAction(input);
            return !isBroken && battle.dataModel.modelState == EBattleModelState.Finish ? battle.dataModel : null;
        }
        catch (Exception fault)
        {
            Log.Warning($"Replay {completeReplay.recordBase.key} can't be played: {fault.Message}");
            return null;
        }
    }
}
