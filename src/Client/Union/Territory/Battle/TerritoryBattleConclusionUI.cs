/*
 * Shows a union's badge, name and points, then counts the total up in a routine. SetData can be
 * called again: it stops the running count before it starts another, so two routines never write
 * to the same text.
 */
using System.Collections;
using Engine;
using SkiaSharp;

namespace ZarnGame.Client;

/// <summary>A player's union after a territory battle. Its score counts up by the points that the player has earned.</summary>
[NeedsRect]
public class TerritoryBattleConclusionUI : Component
{
    private const float SecondsBeforeCounting = 1;
    private const float SecondsPerPoint = 0.03f;
    private const float ScaleWhileCounting = 1.1f;

    [Part] public Image unionBadge = null!;
    [Part] public Text unionName = null!;
    [Part] public Text gainScoreText = null!;
    [Part] public Text totalScoreText = null!;

    public SKColor highlightTextColor;

    public void SetData(TerritoryConclusionData conclusion)
    {
        Object.Active = true;
        var union = conclusion.unionData;
        // Hidden without a union or without an icon name. The next line relies on this when it
        // treats the union as not null.
        unionBadge.Object.Active = union is { IconName: not "" };
        if (unionBadge.Object.Active) unionBadge.Sprite = StaticDataGetter.LoadUnionBadge(union!.IconName);
        unionName.Content = UnionTexts.Read(union?.Name);
        gainScoreText.Content = $"+{conclusion.earnScore}";
        totalScoreText.Content = $"{conclusion.unionScore}";
        totalScoreText.Color = SKColors.White;
        StopAllRoutines();
        // The given score is the start of the count, not its end: 500 with 3 earned runs from 500
        // to 503, after a pause of one second.
        if (Object.ActiveInHierarchy) StartRoutine(AddScore(conclusion.unionScore, conclusion.unionScore + conclusion.earnScore));
    }

    private IEnumerator AddScore(long totalScore, long finalScore)
    {
        yield return Wait.Seconds(SecondsBeforeCounting);
        while (totalScore < finalScore)
        {
            totalScoreText.Content = $"{++totalScore}";
            totalScoreText.Color = highlightTextColor;
            totalScoreText.Transform.LocalScale = new(ScaleWhileCounting);
            yield return Wait.Seconds(SecondsPerPoint);
        }

        // Only the size goes back; the highlight colour stays until the next SetData.
        totalScoreText.Transform.LocalScale = new(1);
    }
}
