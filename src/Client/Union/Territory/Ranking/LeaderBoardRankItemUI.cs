using Engine;

namespace ZarnGame.Client;

/// <summary>A row of a board: rank, picture, name, title and score.</summary>
[NeedsRect]
public class LeaderBoardRankItemUI : Component
{
    private const int PlacesOnPodium = 3;

    [Part] public Image portraitImage = null!;
    [Part] public Image rankImage = null!;
    [Part] public Text rankText = null!;
    [Part] public Text nameText = null!;
    [Part] public Text scoreText = null!;
    [Part] public SceneObject selfBackground = null!;
    [Part] public SceneObject otherBackground = null!;

    public Text? unionTitleText;
    /// <summary>How much larger the medal of the first three places is.</summary>
    public float first3Scale = 1.15f;

    /// <summary>A score below 1 counts as not ranked.</summary>
    public void SetData(string leaderBoardId, int rank, long score, string name, string title, bool isSelf)
    {
        var shownRank = score < 1 ? 0 : rank;
        selfBackground.Active = isSelf;
        otherBackground.Active = !isSelf;
        nameText.Content = name;
        scoreText.Content = score < 1 ? "-" : $"{score}";
        rankImage.Sprite = BoardStyles.RankIconOf(ActivityViews.RangeOf(leaderBoardId, shownRank));
        rankText.Content = ActivityViews.RankText(shownRank);
        rankImage.Transform.LocalScale = new(shownRank is >= 1 and <= PlacesOnPodium ? first3Scale : 1);
        if (unionTitleText != null) unionTitleText.Content = title;
    }

    public virtual void SetPortrait(Sprite sprite) => portraitImage.Sprite = sprite;
}
