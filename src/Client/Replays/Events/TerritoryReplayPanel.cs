using SkiaSharp;

namespace ZarnGame.Client;

/// <summary>A replay of the territory war, with both sides' scores in place of the outcome.</summary>
public class TerritoryReplayPanel : NewSingleReplayPanel
{
    private long[]? scores;

    /// <param name="scores">Left, then right; a missing or negative one shows as a dash.</param>
    public void SetData(SimpleBattleReplay entry, Action<NewSingleReplayPanel> onWatch, long[]? scores)
    {
        this.scores = scores;
        SetData(entry, onWatch, EReplayListType.None);
    }

    protected override void Show(SimpleBattleReplay entry)
    {
        base.Show(entry);
        newObj.Active = false;
        playerList.SetData(entry, showsOutcome: true);
        foreach (var (player, score) in playerList.Shown.Zip(scores is { Length: >= 2 } ? scores : [-1, -1]))
            player.SetResult(score < 0 ? "-" : $"{score}", SKColors.White);
    }
}
