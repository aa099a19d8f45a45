using Engine;

namespace ZarnGame.Client;

/// <summary>Marks the player's place on the bar of a reward track.</summary>
[NeedsRect]
public class NowProgressPanelInInvitationPanel : Component
{
    [Part] private Text progressText = null!;

    /// <param name="x">From the bar's left end.</param>
    public void UpdatePlace(float x, int progress) => Place(x, $"{progress}");

    public void UpdatePlaceForSingleModeProgress(float x, long progress) =>
        Place(x, FriendTexts.Get("UISingleModePreBattle", "pointRequirePanelText", progress));

    private void Place(float x, string text)
    {
        Object.Rect.AnchoredPosition = Object.Rect.AnchoredPosition with { X = x };
        progressText.Content = text;
    }
}
