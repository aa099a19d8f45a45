using Engine;

namespace ZarnGame.Client;

/// <summary>A union's points on a stage, and optionally its rank.</summary>
[NeedsRect]
public class ButtonPrefabScoreUI : Component
{
    [Part] public Text scoreText = null!;

    public Text? rankText;

    public void SetData(int rank, long score)
    {
        scoreText.Content = $"{score}";
        if (rankText != null) rankText.Content = $"{rank}";
    }
}
