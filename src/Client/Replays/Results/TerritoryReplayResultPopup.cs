/*
 * Adds the stage and both sides' points to the replay result. While the numbers roll there is no
 * final model, so the stage counts as missing and the additions stay hidden; the call at the end
 * fills them.
 */
using Engine;

namespace ZarnGame.Client;

/// <summary>Closes the replay of a territory battle, with the points that both players have earned.</summary>
public class TerritoryReplayResultPopup : ReplayResultPopup
{
    [Part] public TerritoryStageLabel stageLabel = null!;
    /// <summary>By player index.</summary>
    [Part] public List<TerritoryBattleConclusionUI> sides = [];
    [Part] public SceneObject replayHintText = null!;

    protected override void ShowModeResult(ReplaySource played, BattleModel? finalModel)
    {
        var stage = finalModel is null ? null : played.territoryStage;
        stageLabel.SetStageUI(stage?.stageExcelID);
        replayHintText.Active = stage is not null;
        foreach (var (index, side) in sides.Index())
        {
            side.Object.Active = false;
            // A side also stays hidden if the record has no player at its index. Past this line
            // finalModel can't be null, since a stage is only taken together with one.
            if (stage is null || !played.completeReplay.players.TryGetValue(index, out var player)) continue;
            side.SetData(new() { earnScore = TerritoryConclusionData.PointsOf(finalModel!, index), unionData = new() { Name = player.unionName } });
        }
    }
}
