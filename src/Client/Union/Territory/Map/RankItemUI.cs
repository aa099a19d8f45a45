using Engine;

namespace ZarnGame.Client;

/// <summary>A rank on the medal of its reward range.</summary>
[NeedsRect]
public class RankItemUI : Component
{
    [Part] public Image RankImage = null!;
    [Part] public Text RankText = null!;

    public void SetData(string? leaderboardID, int rank)
    {
        RankImage.Sprite = BoardStyles.RankIconOf(ActivityViews.RangeOf(leaderboardID, rank));
        RankText.Content = rank < 1 ? "-" : $"{rank}";
    }
}
